import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '#/components/theme/colors';

type DividerProps = {
  /** It lies on the lower edge of what stands above, which keeps its height. */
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
