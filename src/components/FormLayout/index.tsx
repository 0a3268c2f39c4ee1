import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { Divider } from '#/components/Divider';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';

const { baseMargin, halfLargeMargin, smallMargin } = Metrics;

const styles = StyleSheet.create({
  field: { marginTop: halfLargeMargin, marginHorizontal: baseMargin },
  first: { marginTop: baseMargin },
  row: { flexDirection: 'row' },
  divider: { marginLeft: baseMargin },
  description: { fontSize: 16, lineHeight: 22, fontWeight: '500' },
  paragraph: { fontSize: 14, lineHeight: 20 },
});

/** Creates a `View` with a base style. */
export const styledView = (base: ViewStyle) =>
  function StyledView({ style, ...rest }: ViewProps) {
    return <View {...rest} style={[base, style]} />;
  };

export type FieldSpacing = {
  /** The form's first field has a larger top margin. */
  first?: boolean;
  /** For a body or dialog that has its own padding. */
  noMargin?: boolean;
};

/** Margins around one text or select field, in a body with `noPadding`. */
export const TextFieldContainer = ({ first, noMargin, style, ...rest }: ViewProps & FieldSpacing) => (
  <View {...rest} style={[!noMargin && [styles.field, first && styles.first], style]} />
);

/** Row for a prefix picker and a phone field. `PhoneRow` is the assembled row. */
export const PhoneFieldContainer = ({ style, ...rest }: ViewProps & FieldSpacing) => (
  <TextFieldContainer {...rest} style={[styles.row, style]} />
);
export const PhoneWrapper = styledView({ flex: 1 });

/** Right-aligned row of buttons. */
export const ButtonsContainer = styledView({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'flex-end',
  gap: smallMargin,
  margin: baseMargin,
});

export const DividerStyled = () => <Divider style={styles.divider} />;

export const DescriptionContainer = styledView({ padding: baseMargin });
export const DescriptionText = ({ style, ...rest }: TypographyProps) => (
  <Typography {...rest} style={[styles.description, style]} />
);

/** Running text that explains a screen or a field. */
export const Paragraph = ({ style, ...rest }: TypographyProps) => (
  <Typography colorVariant="secondaryText" {...rest} style={[styles.paragraph, style]} />
);
