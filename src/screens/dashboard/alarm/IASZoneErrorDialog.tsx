import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Dialog } from '#/components/Dialog';
import { DialogButtons } from '#/components/DialogButtons';
import { Divider } from '#/components/Divider';
import { NotificationSubjectItem, SUBJECT_IMAGE_SIZE } from '#/components/NotificationSubjectItem';
import { Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import type { AlarmErrorDetails, ArmAlarmPayload } from '#/core/api/requests';
import { useTexts } from '#/core/i18n';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useShallowEqualSelector } from '#/core/utils/hooks/effects';
import { pictureOf } from '#/Devices/catalog/pictures';
import { type DeviceRecord, type IasZoneError, selectDevice } from '#/homes';
import { useDevice, useLocation } from '#/homes/hooks';
import { scaledText } from '../widgets/metrics';
import { alarmTexts } from './presentation';

const texts = `${alarmTexts}.iASZoneErrorDialog`;

function textsFor({ hasDevicesWithAlarmState, gatewayWithTroubleFault }: AlarmErrorDetails) {
  if (hasDevicesWithAlarmState) return ['activeZonesErrorTitle', 'activeZonesErrorMessage'] as const;
  return ['title', gatewayWithTroubleFault ? 'gatewayWithTroubleFaultMessage' : 'message'] as const;
}

/** Whether a device reports what keeps the alarm from arming: an open or moving zone, or sabotage. */
const isZoneOpen = (device: DeviceRecord | undefined) =>
  Object.values(device?.features ?? {}).some(
    ({ states }) => states.alarm?.value === true || states.tamper?.value === true,
  );

function Zone({ id }: { id: string }) {
  const device = useDevice(id);
  const tree = useLocation((home) => home.location);
  const { floorName, roomName } = useFormats().getDeviceLocation(tree, device);
  const picture = pictureOf(device?.modelId ?? '');
  return (
    <NotificationSubjectItem
      imageBackground
      leftImageComponent={picture && <Image source={picture} resizeMode="contain" style={styles.picture} />}
      primaryText={device?.displayName}
      secondaryText={floorName}
      additionalText={roomName}
    />
  );
}

type Props = {
  open: boolean;
  refusal: IasZoneError;
  /** The refusal's devices that the home knows. */
  zoneIds: string[];
  onBypass: (body: Omit<ArmAlarmPayload, 'locationId' | 'pin'>) => void;
  onDismiss: () => void;
};

/** Explains a refused arming, and offers to repeat it without the zones that are open or tampered with. */
export function IASZoneErrorDialog({ open, refusal, zoneIds, onBypass, onDismiss }: Props) {
  const t = useTexts();
  const openIds = useShallowEqualSelector((root) => zoneIds.filter((id) => isZoneOpen(selectDevice(root, id))));
  // The refusal may arrive before the zone's own report.
  const [seenOpen, setSeenOpen] = useState(openIds);
  if (openIds.some((id) => !seenOpen.includes(id))) setSeenOpen([...seenOpen, ...openIds]);
  // The message asks to close them: a window that has been closed since must not be left out of the alarm.
  const remaining = zoneIds.filter((id) => openIds.includes(id) || !seenOpen.includes(id));
  const details: AlarmErrorDetails = refusal.details;
  const [title, message] = textsFor(details);
  const allowArmingWhenFault = Boolean(details.gatewayWithTroubleFault);
  const bypassing = remaining.length > 0 || allowArmingWhenFault;
  const arm = () =>
    onBypass({ alarmProfile: refusal.requestData.alarmProfile, deviceIdsToBypass: remaining, allowArmingWhenFault });
  return (
    <Dialog
      visible={open}
      title={t(`${texts}.${title}`)}
      onDismiss={onDismiss}
      style={styles.card}
      actions={
        <DialogButtons onCancel={onDismiss} cancelProps={{ mode: 'outlined' }} onPress={arm}>
          {t(bypassing ? `${texts}.bypassAndArmButtonLabel` : `${alarmTexts}.armingDialog.armButtonLabel`)}
        </DialogButtons>
      }
    >
      <Divider style={styles.divider} />
      <Typography colorVariant="secondaryText" style={styles.message}>
        {t(`${texts}.${message}`)}
      </Typography>
      {remaining.length > 0 && (
        <View style={styles.zones}>
          {remaining.map((id) => (
            <Zone key={id} id={id} />
          ))}
        </View>
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  // A short phone needs its whole height, or the user would bypass zones without seeing which.
  card: { maxHeight: Math.max(0.7 * Metrics.screenHeight, 560) },
  divider: { marginTop: Metrics.smallMargin, marginBottom: Metrics.baseMargin },
  // Smaller on a narrow phone, where it would push the zones out of view.
  message: scaledText(16),
  zones: { marginTop: Metrics.baseMargin, marginHorizontal: -Metrics.largeMargin, backgroundColor: Colors.background },
  picture: { width: SUBJECT_IMAGE_SIZE - 4, height: SUBJECT_IMAGE_SIZE - 4 },
});
