import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';

/** Empty state of a list. */
export function PlaceholderText({
  containerStyle,
  style,
  ...rest
}: TypographyProps & { containerStyle?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.container, containerStyle]}>
      <Typography colorVariant="secondaryText" {...rest} style={[styles.text, style]} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: Metrics.baseMargin + Metrics.largeMargin,
    padding: Metrics.baseMargin,
  },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
});
