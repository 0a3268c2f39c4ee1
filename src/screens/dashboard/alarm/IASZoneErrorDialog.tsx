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
import { pictureOf } from '#/Devices/catalog/pictures';
import type { IasZoneError } from '#/homes';
import { useDevice, useLocation } from '#/homes/hooks';
import { scaledText } from '../widgets/metrics';
import { alarmTexts } from './presentation';

const texts = `${alarmTexts}.iASZoneErrorDialog`;

function textsFor({ hasDevicesWithAlarmState, gatewayWithTroubleFault }: AlarmErrorDetails) {
  if (hasDevicesWithAlarmState) return ['activeZonesErrorTitle', 'activeZonesErrorMessage'] as const;
  return ['title', gatewayWithTroubleFault ? 'gatewayWithTroubleFaultMessage' : 'message'] as const;
}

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
  const details: AlarmErrorDetails = refusal.details;
  const [title, message] = textsFor(details);
  const bypass = () =>
    onBypass({
      alarmProfile: refusal.requestData.alarmProfile,
      deviceIdsToBypass: zoneIds,
      allowArmingWhenFault: Boolean(details.gatewayWithTroubleFault),
    });
  return (
    <Dialog
      visible={open}
      title={t(`${texts}.${title}`)}
      onDismiss={onDismiss}
      style={styles.card}
      actions={
        <DialogButtons onCancel={onDismiss} cancelProps={{ mode: 'outlined' }} onPress={bypass}>
          {t(`${texts}.bypassAndArmButtonLabel`)}
        </DialogButtons>
      }
    >
      <Divider style={styles.divider} />
      <Typography colorVariant="secondaryText" style={styles.message}>
        {t(`${texts}.${message}`)}
      </Typography>
      {zoneIds.length > 0 && (
        <View style={styles.zones}>
          {zoneIds.map((id) => (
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
