import { StyleSheet } from 'react-native';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';

/** A paragraph in a body with `noPadding`. */
export const Description = (props: TypographyProps) => <Typography {...props} style={styles.text} />;

const styles = StyleSheet.create({
  text: { marginTop: Metrics.baseMargin, marginHorizontal: Metrics.baseMargin, lineHeight: 20 },
});
