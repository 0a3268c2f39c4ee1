import { StyleSheet } from 'react-native';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { textColour } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';

/** A control's accessibility label, and the same without blanks as its test id. */
export const labelled = (accessibilityLabel: string) => ({
  accessibilityLabel,
  testID: accessibilityLabel.replaceAll(' ', ''),
});

/** Explanation above or below a form's fields. `information` gives it the hint colour. */
export const DescriptionText = ({ information, style, ...rest }: TypographyProps & { information?: boolean }) => (
  <Typography colorVariant="secondaryText" {...rest} style={[styles.text, information && styles.hint, style]} />
);

const styles = StyleSheet.create({
  text: { margin: Metrics.baseMargin, fontSize: 14, lineHeight: 20, textAlign: 'center' },
  hint: { color: textColour(Colors.background, Colors.arcHintText, Colors.secondaryText) },
});
