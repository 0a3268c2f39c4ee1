import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';

/** A dialog's title with an icon before it. */
export const DialogHeading = ({ icon, title }: { icon?: ReactNode; title?: string }) => (
  <View style={styles.row}>
    {icon}
    <Typography verbatim role="heading" style={styles.title}>
      {title}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfLargeMargin, marginBottom: Metrics.baseMargin },
  title: { flex: 1, fontSize: 20, lineHeight: 24, fontWeight: 'bold' },
});
