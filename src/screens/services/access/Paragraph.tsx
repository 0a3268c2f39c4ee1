import { StyleSheet } from 'react-native';
import { Typography, type TypographyProps } from '#/components/Typography';

/** Explanatory text of a screen or dialog. */
export const Paragraph = ({ style, ...rest }: TypographyProps) => (
  <Typography colorVariant="secondaryText" {...rest} style={[styles.text, style]} />
);

const styles = StyleSheet.create({ text: { lineHeight: 20 } });
