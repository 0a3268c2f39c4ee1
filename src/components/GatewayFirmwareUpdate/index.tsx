import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Animation } from '#/components/Animation';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { loadingAnimation } from '#/components/LoaderOverlay/animations';
import { ProgressModal } from '#/components/ProgressModal';
import { secondaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { type TextKey, useTexts } from '#/core/i18n';
import { FirmwareUpdateStatus } from '#/Devices/catalog';
import { useReducedMotion } from '#/platform/motion';

const { PENDING, DOWNLOADING, VALIDATING, APPLYING, COMPLETE } = FirmwareUpdateStatus;

/** The statuses of a running update, in order. */
export const firmwareUpdateSteps: readonly FirmwareUpdateStatus[] = [
  PENDING,
  DOWNLOADING,
  VALIDATING,
  APPLYING,
  COMPLETE,
];

const statusTexts: Record<FirmwareUpdateStatus, TextKey> = {
  [FirmwareUpdateStatus.UNKNOWN]: 'gatewayFirmwareUpdate.unknown',
  [FirmwareUpdateStatus.UPDATE_REQUESTED]: 'gatewayFirmwareUpdate.updateRequested',
  [FirmwareUpdateStatus.UP_TO_DATE]: 'gatewayFirmwareUpdate.upToDate',
  [FirmwareUpdateStatus.CANNOT_START_MISSING_VERSION]: 'gatewayFirmwareUpdate.cannotStartMissingVersion',
  [FirmwareUpdateStatus.UPDATE_REQUEST_FAILED]: 'gatewayFirmwareUpdate.updateRequestFailed',
  [PENDING]: 'gatewayFirmwareUpdate.pending',
  [DOWNLOADING]: 'gatewayFirmwareUpdate.downloading',
  [APPLYING]: 'gatewayFirmwareUpdate.applying',
  [COMPLETE]: 'gatewayFirmwareUpdate.complete',
  [VALIDATING]: 'gatewayFirmwareUpdate.validating',
  [FirmwareUpdateStatus.FAILED]: 'gatewayFirmwareUpdate.failed',
};

const ring = loadingAnimation(secondaryMark, 132);

function Restarting() {
  const reduceMotion = useReducedMotion();
  return (
    <View aria-hidden style={styles.animation}>
      <Animation source={ring} playing={!reduceMotion} size={100} />
      <View style={[StyleSheet.absoluteFill, styles.centred]}>
        <FontelloIcon name="gateway" size={40} color={secondaryMark} />
      </View>
    </View>
  );
}

export type GatewayFirmwareUpdateProps = {
  visible: boolean;
  status?: FirmwareUpdateStatus;
  /** 0 to 100. */
  progressPercentage?: number;
};

/** Progress overlay for a gateway firmware update. */
export function GatewayFirmwareUpdate({ visible, status, progressPercentage }: GatewayFirmwareUpdateProps) {
  const t = useTexts();
  const complete = status === COMPLETE;
  const [lastProgress, setProgress] = useState(progressPercentage);
  // The gateway reports no progress between steps, so keep the last value, though not for the next update.
  const progress = complete ? 0 : progressPercentage || lastProgress;
  if (progress !== lastProgress) setProgress(progress);
  return (
    <ProgressModal
      visible={visible}
      title={t('gatewayFirmwareUpdate.title')}
      statusText={status && t(statusTexts[status])}
      progressPercentage={progress}
      content={complete ? <Restarting /> : undefined}
      description={t(complete ? 'gatewayFirmwareUpdate.gatewayRebootMessage' : 'gatewayFirmwareUpdate.updatingMessage')}
    />
  );
}

const styles = StyleSheet.create({
  animation: { alignSelf: 'center', width: 100, height: 100, marginBottom: Metrics.baseMargin },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
