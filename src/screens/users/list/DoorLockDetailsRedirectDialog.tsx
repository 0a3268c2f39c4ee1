import { Image, StyleSheet, View } from 'react-native';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { Dialog } from '#/components/Dialog';
import { NotificationSubjectItem, SUBJECT_IMAGE_SIZE } from '#/components/NotificationSubjectItem';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { pictureOf } from '#/Devices/catalog/pictures';
import { openDevice } from '#/Devices/openDevice';
import { useLocation } from '#/homes/hooks';
import type { useDevices } from '../devices';

const texts = 'screens.doorlockDetailsRedirectDialog';

type Props = {
  /** The dialog shows while there is one. */
  locks: ReturnType<typeof useDevices>;
  /** It was the signed-in user who tried to leave. */
  isCurrentUser: boolean;
  onDismiss: () => void;
};

/** Lists the locks that nobody else can open, which block a user's removal. */
export function DoorLockDetailsRedirectDialog({ locks, isCurrentUser, onDismiss }: Props) {
  const t = useTexts();
  const { getDeviceLocation } = useFormats();
  const tree = useLocation((home) => home.location);
  return (
    <Dialog
      visible={locks.length > 0}
      onDismiss={onDismiss}
      title={t(isCurrentUser ? `${texts}.currentUser.title` : `${texts}.title`)}
      style={styles.dialog}
      actions={
        <BottomButtonsContainer>
          <Button mode="contained" onPress={onDismiss}>
            {t('cancel')}
          </Button>
        </BottomButtonsContainer>
      }
    >
      <Typography verbatim colorVariant="secondaryText" style={styles.message}>
        {t(`${texts}.message`, { deviceName: locks[0]?.name ?? '' })}
      </Typography>
      <View style={styles.rows}>
        {locks.map((lock) => {
          const { floorName, roomName } = getDeviceLocation(tree, lock);
          return (
            <NotificationSubjectItem
              key={lock.id}
              imageBackground
              leftImageComponent={
                <Image source={pictureOf(lock.modelId)} resizeMode="contain" style={styles.picture} />
              }
              primaryText={lock.name}
              secondaryText={floorName}
              additionalText={roomName}
              onPress={() => {
                onDismiss();
                openDevice(lock);
              }}
            />
          );
        })}
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  dialog: { maxHeight: 0.7 * Metrics.screenHeight },
  message: { fontSize: 14, lineHeight: 20, marginBottom: Metrics.smallMargin },
  // The rows have their own side padding.
  rows: { marginHorizontal: -Metrics.largeMargin },
  picture: { width: SUBJECT_IMAGE_SIZE, height: SUBJECT_IMAGE_SIZE },
});
