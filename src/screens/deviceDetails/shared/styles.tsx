// Layout and text pieces that the details screens share.
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';

const { smallMargin, baseMargin, largeMargin } = Metrics;

const styles = StyleSheet.create({
  padded: { padding: baseMargin },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 24, alignItems: 'center', justifyContent: 'center', marginRight: smallMargin },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingVertical: largeMargin,
    paddingHorizontal: baseMargin,
  },
  title: { fontSize: 16, lineHeight: 32, marginBottom: smallMargin },
  center: { textAlign: 'center' },
  status: { fontSize: 16, lineHeight: 32, fontWeight: '500' },
});

const box = (base: ViewStyle) =>
  function Box({ style, ...rest }: ViewProps) {
    return <View {...rest} style={[base, style]} />;
  };

export const PaddedContainer = box(styles.padded);
export const IconTextRow = box(styles.row);
export const IconContainer = box(styles.icon);
/** A centred row of round buttons. */
export const ButtonsContainer = box(styles.buttons);

export const SectionTitle = ({ center = false, style, ...rest }: TypographyProps & { center?: boolean }) => (
  <Typography role="heading" {...rest} style={[styles.title, center && styles.center, style]} />
);

/** A state that needs attention, such as "Offline". */
export const Status = ({ style, ...rest }: TypographyProps) => (
  <Typography colorVariant="negative" {...rest} style={[styles.status, style]} />
);
