import { StyleSheet, View, type ViewProps } from 'react-native';

export type OrientedViewProps = ViewProps & { landscape: boolean };

/** Fills the screen while the orientation is locked. A phone rotates by itself; a browser needs the content rotated. */
export const OrientedView = ({ landscape: _, style, ...rest }: OrientedViewProps) => (
  <View {...rest} style={[StyleSheet.absoluteFill, style]} />
);
