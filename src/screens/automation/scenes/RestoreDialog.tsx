import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { Button } from '#/components/Button';
import { Dialog } from '#/components/Dialog';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useRequest } from '#/core/store/area/useRequest';
import type { RootState } from '#/core/store/rootState';
import { triggerScene } from '#/homes/automation';
import type { DeviceGroupScene } from '#/homes/records';
import { DialogHeading } from './DialogHeading';
import { waitForScene } from './restore';
import type { Track } from './useCommandTracker';

const texts = 'screens.automation.sceneConfiguration';

type Props = { scene: DeviceGroupScene; visible: boolean; onClose: () => void; track: Track };

/** Saving records the devices as they are, so a scene must be run before it is edited. */
export function RestoreDialog({ scene: { id, groupId }, visible, onClose, track }: Props) {
  const t = useTexts();
  const store = useStore<RootState>();
  const run = useRequest();
  const [started, setStarted] = useState(false);
  const isRestoring = started && visible;
  const close = useEffectEvent(onClose);
  useEffect(() => (isRestoring ? waitForScene(store, id, () => close()) : undefined), [isRestoring, store, id]);

  function restore() {
    setStarted(true);
    track(run.sendAsync(triggerScene({ groupId, sceneId: id }), { onError: onClose }));
  }
  function cancel() {
    onClose();
    NavigationService.navigate('Automation');
  }

  const title = t(`${texts}.restoreToEditDialogTitle`);
  return (
    <Dialog
      visible={visible}
      dismissable={false}
      onDismiss={cancel}
      label={title}
      actions={
        <View style={styles.buttons}>
          <Button mode="outlined" loading={isRestoring} disabled={isRestoring} onPress={restore}>
            {t(`${texts}.restoreSceneButtonLabel`)}
          </Button>
          <Button mode="contained" onPress={cancel}>
            {t('cancel')}
          </Button>
        </View>
      }
    >
      <DialogHeading icon={<FontelloIcon name="play-circle" size={28} color={Colors.primaryIcon} />} title={title} />
      <Typography>{t(`${texts}.restoreToEditDialogDescription`)}</Typography>
    </Dialog>
  );
}

const styles = StyleSheet.create({ buttons: { gap: Metrics.smallMargin, marginLeft: Metrics.baseMargin } });
