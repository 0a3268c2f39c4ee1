import { StyleSheet } from 'react-native';
import { errorColour } from '#/components/FieldFrame/errorColour';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';

export type PasswordInformationProps = TypographyProps & { validationError?: boolean };

/** Hint that states the password requirements. */
export const PasswordInformation = ({ validationError = false, style, ...rest }: PasswordInformationProps) => (
  <Typography colorVariant="secondaryText" {...rest} style={[styles.text, validationError && styles.wrong, style]} />
);

const styles = StyleSheet.create({
  text: { margin: Metrics.baseMargin, fontSize: 14, lineHeight: 20 },
  wrong: { color: errorColour },
});
