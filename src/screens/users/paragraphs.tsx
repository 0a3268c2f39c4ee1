import { StyleSheet, View } from 'react-native';
import { DescriptionText, Paragraph } from '#/components/FormLayout';
import type { TypographyProps } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { readable } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';

/** A paragraph in a body with `noPadding`. */
export const InsetParagraph = ({ style, ...rest }: TypographyProps) => (
  <Paragraph {...rest} style={[styles.paragraph, style]} />
);

export const ErrorParagraph = (props: TypographyProps) => <InsetParagraph role="alert" {...props} style={errorText} />;

export const Introduction = ({ title, description }: { title: string; description: string }) => (
  <View>
    <DescriptionText role="heading" style={styles.title}>
      {title}
    </DescriptionText>
    <InsetParagraph style={styles.description}>{description}</InsetParagraph>
  </View>
);

const styles = StyleSheet.create({
  paragraph: { fontSize: 14, lineHeight: 22, margin: Metrics.baseMargin, marginBottom: Metrics.smallMargin },
  title: { marginTop: Metrics.baseMargin, marginHorizontal: Metrics.baseMargin },
  description: { marginTop: Metrics.tinyMargin },
  error: { color: readable(Colors.error) },
});
export const errorText = styles.error;
