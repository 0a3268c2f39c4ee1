import { type Ref, useImperativeHandle, useRef } from 'react';
import MapView from 'react-native-maps';

export type Region = { latitude: number; longitude: number; latitudeDelta: number; longitudeDelta: number };
export type PositionMapProps = {
  /** Read once, when the map appears. */
  initialRegion: Region;
  hybrid?: boolean;
  /** Told again and again while the map moves. */
  onChange?: (region: Region) => void;
  /** Told when the map has come to rest, the first time included. */
  onSettled?: (region: Region) => void;
  ref?: Ref<PositionMapHandle>;
};
export type PositionMapHandle = { moveTo: (latitude: number, longitude: number) => void };

/** A map under which one points at a place. It shows where the phone is. */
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
