import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialog } from '#/components/Dialog';
import { BaseSpacer } from '#/components/Spacer';
import { Typography } from '#/components/Typography';
import { withAlpha } from '#/components/theme/contrast';
import { primaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';

export type ProgressModalProps = {
  visible?: boolean;
  title?: string;
  statusText?: string;
  /** 0 to 100. */
  progressPercentage?: number | null;
  /** Replaces the progress bar and percentage. */
  content?: ReactNode;
  description?: string;
};

/** Progress overlay. Covers only its own screen; only the parent closes it. */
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
          <View
            role="progressbar"
            aria-label={title}
            aria-valuemin={0}
            aria-valuemax={100}
            aria-valuenow={known ? progressPercentage : undefined}
            style={styles.track}
          >
            <View style={[styles.bar, { width: `${known ? progressPercentage : 0}%` }]} />
          </View>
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
  track: {
    height: 4,
    marginTop: Metrics.smallMargin,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: withAlpha(primaryMark, 0.24),
  },
  bar: { height: 4, borderRadius: 2, backgroundColor: primaryMark },
  description: { fontSize: 12, lineHeight: 16, textAlign: 'center' },
});
