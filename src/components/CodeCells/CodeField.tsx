import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { errorColour } from '#/components/FieldFrame/errorColour';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { keepFocus } from '#/platform/keepFocus';

const Label = ({ isError = false, style, ...rest }: TypographyProps & { isError?: boolean }) => (
  <Typography {...rest} style={[styles.label, isError && styles.invalid, style]} />
);

export const Container = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.container, style]} />;

/** Always rendered, so that an error does not shift the layout. */
const ErrorLine = ({ style, ...rest }: TypographyProps) => (
  <Typography aria-live="polite" {...rest} style={[styles.error, styles.invalid, style]} />
);

export type CodeFieldProps = {
  label?: string;
  helper?: string;
  error?: string;
  /** A tap anywhere on the field. */
  onPress?: () => void;
  children: ReactNode;
};

/** Label, helper text and error line around a code input. */
export const CodeField = ({ label, helper, error, onPress, children }: CodeFieldProps) => (
  // Screen reader and keyboard focus belong to the inner input.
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
  invalid: { color: errorColour },
});
