/*
 * Renders a small text in the error colour as a polite live region, so that a screen reader can
 * announce a change without cutting off its current speech.
 */
import { StyleSheet } from 'react-native';
import { errorColour } from '#/components/FieldFrame/errorColour';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';

/** A warning under menu rows. */
export const WarningLine = ({ children }: { children: string }) => (
  <Typography aria-live="polite" style={styles.warning}>
    {children}
  </Typography>
);

const styles = StyleSheet.create({
  warning: {
    fontSize: 12,
    lineHeight: 16,
    marginTop: Metrics.smallMargin,
    marginHorizontal: Metrics.baseMargin,
    color: errorColour,
  },
});
