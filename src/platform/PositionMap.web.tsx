import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import Svg, { Circle, Defs, Path, Pattern, Rect } from 'react-native-svg';
import type { PositionMapProps, Region } from './PositionMap';
import { facts } from './phone.web';

/** Web stand-in: a draggable street grid that reports regions like the native map. */
export function PositionMap({ initialRegion, hybrid, onChange, onSettled, ref }: PositionMapProps) {
  const [region, setRegion] = useState(initialRegion);
  const [size, setSize] = useState({ width: 1, height: 1 });
  const grabbed = useRef({ region, x: 0, y: 0 });
  const settle = (to: Region) => {
    setRegion(to);
    onSettled?.(to);
  };
  const appeared = useEffectEvent(() => onSettled?.(region));
  useEffect(() => void appeared(), []);
  useImperativeHandle(ref, () => ({
    moveTo: (latitude, longitude) => settle({ ...region, latitude, longitude }),
  }));

  function dragged({ nativeEvent }: GestureResponderEvent) {
    const from = grabbed.current;
    return {
      ...from.region,
      longitude: from.region.longitude - ((nativeEvent.pageX - from.x) / size.width) * region.longitudeDelta,
      latitude: from.region.latitude + ((nativeEvent.pageY - from.y) / size.height) * region.latitudeDelta,
    };
  }
  const end = (event: GestureResponderEvent) => settle(dragged(event));
  const x = (longitude: number) => ((longitude - region.longitude) / region.longitudeDelta + 0.5) * size.width;
  const y = (latitude: number) => ((region.latitude - latitude) / region.latitudeDelta + 0.5) * size.height;
  return (
    <View
      testID="map"
      style={{ flex: 1 }}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      onStartShouldSetResponder={() => true}
      onResponderGrant={({ nativeEvent }) => {
        grabbed.current = { region, x: nativeEvent.pageX, y: nativeEvent.pageY };
      }}
      onResponderMove={(event) => {
        const to = dragged(event);
        setRegion(to);
        onChange?.(to);
      }}
      onResponderRelease={end}
      onResponderTerminate={end}
    >
      <Svg width="100%" height="100%">
        <Defs>
          <Pattern id="streets" width={80} height={60} patternUnits="userSpaceOnUse" x={x(0) % 80} y={y(0) % 60}>
            <Path d="M0 0H80M0 0V60M30 0V60" stroke={hybrid ? '#ddd' : '#bbb'} strokeWidth={4} />
          </Pattern>
        </Defs>
        <Rect width="100%" height="100%" fill={hybrid ? '#465' : '#eee'} />
        <Rect width="100%" height="100%" fill="url(#streets)" />
        <Circle
          cx={x(facts.position.longitude)}
          cy={y(facts.position.latitude)}
          r={7}
          fill="#1a73e8"
          stroke="#fff"
          strokeWidth={2}
        />
      </Svg>
    </View>
  );
}
