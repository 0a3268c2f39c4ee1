import { StyleSheet, View } from 'react-native';
import { DescriptionText } from '#/components/FormLayout';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { readable } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';

/** A paragraph in a body with `noPadding`. */
export const Paragraph = ({ style, ...rest }: TypographyProps) => (
  <Typography colorVariant="secondaryText" {...rest} style={[styles.paragraph, style]} />
);

export const ErrorParagraph = (props: TypographyProps) => <Paragraph role="alert" {...props} style={errorText} />;

export const Introduction = ({ title, description }: { title: string; description: string }) => (
  <View>
    <DescriptionText role="heading" style={styles.title}>
      {title}
    </DescriptionText>
    <Paragraph style={styles.description}>{description}</Paragraph>
  </View>
);

const styles = StyleSheet.create({
  paragraph: { fontSize: 14, lineHeight: 22, margin: Metrics.baseMargin, marginBottom: Metrics.smallMargin },
  title: { marginTop: Metrics.baseMargin, marginHorizontal: Metrics.baseMargin },
  description: { marginTop: Metrics.tinyMargin },
  error: { color: readable(Colors.error) },
});
export const errorText = styles.error;
