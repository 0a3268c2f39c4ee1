import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { wrongColour } from '#/components/FieldFrame/wrongColour';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { keepFocus } from '#/platform/keepFocus';

export const Label = ({ isError = false, style, ...rest }: TypographyProps & { isError?: boolean }) => (
  <Typography {...rest} style={[styles.label, isError && styles.wrong, style]} />
);

/** The row that the cells stand in. */
export const Container = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.container, style]} />;

/** Always there, so that a message moves nothing. */
const ErrorLine = ({ style, ...rest }: TypographyProps) => (
  <Typography aria-live="polite" {...rest} style={[styles.error, styles.wrong, style]} />
);

export { ErrorLine as Error };

export type CodeFieldProps = {
  label?: string;
  helper?: string;
  error?: string;
  /** A tap anywhere on the field. */
  onPress?: () => void;
  children: ReactNode;
};

/** What stands around a code: its title above, a message below. */
export const CodeField = ({ label, helper, error, onPress, children }: CodeFieldProps) => (
  // The screen reader and the keyboard go to the input inside.
  <Pressable accessible={false} tabIndex={-1} onPress={onPress} {...keepFocus} style={styles.field}>
    {label ? (
      <Label aria-hidden isError={Boolean(error)}>
        {label}
      </Label>
    ) : null}
    {helper ? (
      <Typography colorVariant="secondaryText" style={styles.helper}>
        {helper}
      </Typography>
    ) : null}
    {children}
    <ErrorLine>{error}</ErrorLine>
  </Pressable>
);

const styles = StyleSheet.create({
  field: { cursor: 'auto' },
  label: { fontSize: 14, lineHeight: 24, textAlign: 'center' },
  helper: { fontSize: 12, lineHeight: 16, textAlign: 'center', marginTop: Metrics.tinyMargin },
  container: { height: 52, alignItems: 'center', justifyContent: 'center' },
  error: { minHeight: 16, fontSize: 12, lineHeight: 16, textAlign: 'center' },
  wrong: { color: wrongColour },
});
