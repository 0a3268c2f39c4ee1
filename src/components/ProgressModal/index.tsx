import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ProgressBar } from 'react-native-paper';
import { Dialog } from '#/components/Dialog';
import { BaseSpacer } from '#/components/Spacer';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';

export type ProgressModalProps = {
  visible?: boolean;
  title?: string;
  statusText?: string;
  /** 0 to 100. */
  progressPercentage?: number | null;
  /** In place of the bar and its number. */
  content?: ReactNode;
  description?: string;
};

/** How far something long has come. It lies over its screen, which can be left; only its owner closes it. */
export function ProgressModal({
  visible = false,
  title,
  statusText,
  progressPercentage,
  content,
  description,
}: ProgressModalProps) {
  const known = typeof progressPercentage === 'number' && !Number.isNaN(progressPercentage);
  return (
    <Dialog visible={visible} inScreen dismissable={false} label={title}>
      <Typography role="heading" style={styles.title}>
        {title}
      </Typography>
      {statusText && <Typography style={styles.status}>{statusText}</Typography>}
      {content ?? (
        <>
          <ProgressBar progress={known ? progressPercentage / 100 : 0} color={Colors.primary} style={styles.bar} />
          <Typography style={styles.status}>{`${known ? progressPercentage : ' - '}%`}</Typography>
          <BaseSpacer />
        </>
      )}
      <Typography colorVariant="secondaryText" style={styles.description}>
        {description}
      </Typography>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  title: {
    fontSize: 18,
    lineHeight: 24,
    fontWeight: '500',
    textAlign: 'center',
    marginBottom: Metrics.baseMargin,
  },
  status: { fontSize: 14, lineHeight: 20, textAlign: 'center', marginVertical: Metrics.smallMargin },
  bar: { height: 4, borderRadius: 2 },
  description: { fontSize: 12, lineHeight: 16, textAlign: 'center' },
});
