import { type Ref, useImperativeHandle, useRef } from 'react';
import MapView from 'react-native-maps';

export type Region = { latitude: number; longitude: number; latitudeDelta: number; longitudeDelta: number };
export type PositionMapProps = {
  /** Read only on mount. */
  initialRegion: Region;
  hybrid?: boolean;
  /** Called continuously while the map moves. */
  onChange?: (region: Region) => void;
  /** Called when the map stops moving, and once initially. */
  onSettled?: (region: Region) => void;
  ref?: Ref<PositionMapHandle>;
};
export type PositionMapHandle = { moveTo: (latitude: number, longitude: number) => void };

/** A map for picking a position. Shows the user's location. */
export function PositionMap({ initialRegion, hybrid, onChange, onSettled, ref }: PositionMapProps) {
  const map = useRef<MapView>(null);
  useImperativeHandle(
    ref,
    () => ({ moveTo: (latitude, longitude) => map.current?.animateCamera({ center: { latitude, longitude } }) }),
    [],
  );
  return (
    <MapView
      ref={map}
      style={{ flex: 1 }}
      initialRegion={initialRegion}
      mapType={hybrid ? 'hybrid' : 'standard'}
      showsUserLocation
      showsMyLocationButton={false}
      pitchEnabled={false}
      rotateEnabled={false}
      onRegionChange={onChange}
      onRegionChangeComplete={onSettled}
    />
  );
}
