import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '#/components/theme/colors';

type DividerProps = {
  /** Overlap the view above instead of adding height. */
  within?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const Divider = ({ within = false, style }: DividerProps) => (
  <View style={[styles.line, within && styles.within, style]} />
);

const styles = StyleSheet.create({
  line: { height: StyleSheet.hairlineWidth, backgroundColor: Colors.divider },
  within: { marginTop: -StyleSheet.hairlineWidth },
});
