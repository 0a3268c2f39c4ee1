import { StyleSheet } from 'react-native';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { wrongColour } from './wrongColour';

/** Width of the box of an icon beside a field's text. */
export const ICON_CONTAINER_WIDTH = 32;
/** Where the text begins in a field with an icon before it. */
export const INDENT = Metrics.baseMargin + ICON_CONTAINER_WIDTH + Metrics.baseMargin;

export type AssistiveTexts = {
  error?: string;
  /** An error without the look of one. */
  softError?: string;
  success?: string;
  helper?: string;
};
type Variant = 'error' | 'success' | 'helper';

/** The one text that the line below a field shows. */
export function assistiveText({ error, softError, success, helper }: AssistiveTexts) {
  const wrong = error || softError;
  const variant: Variant = wrong ? 'error' : success ? 'success' : 'helper';
  return { variant, text: wrong || success || helper };
}

const colours: Record<Variant, string> = {
  error: wrongColour,
  success: Colors.success,
  helper: Colors.secondaryText,
};

export type AssistiveTextProps = TypographyProps & { variant?: Variant; dark?: boolean; leftIconIndent?: boolean };

/** The line below a field. It is always there, so that a message moves nothing. */
export const AssistiveText = ({
  variant = 'helper',
  dark = false,
  leftIconIndent = false,
  style,
  ...rest
}: AssistiveTextProps) => (
  <Typography
    aria-live="polite"
    {...rest}
    style={[styles.line, { color: dark ? '#fff' : colours[variant] }, leftIconIndent && styles.indented, style]}
  />
);

const styles = StyleSheet.create({
  line: { fontSize: 12, lineHeight: 16, minHeight: 16, marginTop: 4, marginHorizontal: Metrics.baseMargin },
  indented: { marginLeft: INDENT },
});
