import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import type { OrientedViewProps } from './OrientedView';

export function OrientedView({ landscape, style, ...rest }: OrientedViewProps) {
  const { width, height } = useWindowDimensions();
  const rotated: ViewStyle = {
    position: 'absolute',
    width: height,
    height: width,
    left: (width - height) / 2,
    top: (height - width) / 2,
    transform: [{ rotate: '90deg' }],
  };
  return <View {...rest} style={[landscape && height > width ? rotated : StyleSheet.absoluteFill, style]} />;
}
