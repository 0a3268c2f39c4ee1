import { StyleSheet } from 'react-native';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { errorColour } from './errorColour';

/** Width of the box of an icon beside a field's text. */
export const ICON_CONTAINER_WIDTH = 32;
/** Where the text begins in a field with an icon before it. */
export const INDENT = Metrics.baseMargin + ICON_CONTAINER_WIDTH + Metrics.baseMargin;

export type AssistiveTexts = {
  error?: string;
  /** An error message that does not colour the field. */
  softError?: string;
  success?: string;
  helper?: string;
};
type Variant = 'error' | 'success' | 'helper';

/** Picks the message below a field: error, else success, else helper. */
export function assistiveText({ error, softError, success, helper }: AssistiveTexts) {
  const errorText = error || softError;
  const variant: Variant = errorText ? 'error' : success ? 'success' : 'helper';
  return { variant, text: errorText || success || helper };
}

const colours: Record<Variant, string> = {
  error: errorColour,
  success: Colors.success,
  helper: Colors.secondaryText,
};

export type AssistiveTextProps = TypographyProps & { variant?: Variant; dark?: boolean; leftIconIndent?: boolean };

/** The message below a field. Always rendered, so that a message does not shift the layout. */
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
