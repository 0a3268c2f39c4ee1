import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { useDialogForm } from '#/components/FormDialog';
import { FullScreen } from '#/components/FullScreen';
import { KeyboardInputDialog } from '#/components/KeyboardInputDialog';
import { Menu } from '#/components/Menu';
import { PinPair, pinPairRules } from '#/components/PinPair';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useRequest } from '#/core/store/area/useRequest';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { object } from '#/core/utils/validation';
import { guestUsersErrors } from '#/homes/errorSources';
import { createGuestUserAlarmPin, deleteGuestUserAlarmPin, deleteGuestUserAlarmTag } from '#/homes/guests';
import { AlarmTagScanner, alarmTagErrors } from '../AlarmTagScanner';
import { useHasTagKeypad } from '../devices';
import { confirmRemoval } from '../dialogs';
import { Introduction } from '../paragraphs';
import { createAlarmTag, usersManagementErrors } from '../state/usersManagement';
import { checkGatewayOnline, useGuest } from './guest';

const texts = 'screens.settings.guestUserDetails.alarmAccess';
const schema = object(pinPairRules);
const deletions = { Pin: deleteGuestUserAlarmPin, Tag: deleteGuestUserAlarmTag };

export function GuestUserAlarmAccess({ route }: ScreenProps<'GuestUserAlarmAccess'>) {
  const t = useTexts();
  const { id } = route.params;
  const { guest, locationId } = useGuest(id, route.params.locationId);
  const hasTagKeypad = useHasTagKeypad(locationId);
  const [enrolling, setEnrolling] = useState(false);
  const write = useRequest();
  const snackbar = useSnackbar([guestUsersErrors, { ...usersManagementErrors, blacklist: alarmTagErrors }]);

  const form = useDialogForm({
    values: { pin: '', confirmPin: '' },
    schema,
    chain: ['pin', 'confirmPin'],
    onSubmit: ({ pin }) => checkGatewayOnline(locationId) && write.send(createGuestUserAlarmPin(locationId, id, pin)),
  });
  // The dialog has no submit button: a complete confirmation submits.
  const changeConfirmation = (_: string, confirmPin: string) =>
    confirmPin ? form.submitWith({ confirmPin }) : form.setValues({ confirmPin });

  async function askToDelete(kind: keyof typeof deletions) {
    if (!checkGatewayOnline(locationId)) return;
    const question = `${texts}.deleteAlarm${kind}ConfirmationDialog` as const;
    const note = guest?.hasDoorlockAccessDisarmLocation && (`${texts}.accessDisarmsAdditionalDeletingInfo` as const);
    if (await confirmRemoval(`${question}.title`, `${question}.message`, note))
      write.send(deletions[kind](locationId, id));
  }

  const pinLabel = t(guest?.hasAlarmPin ? `${texts}.editAlarmPinLabel` : `${texts}.createAlarmPinLabel`);
  return (
    <FullScreen {...snackbar} loading={write.busy}>
      <FullScreen.Header title={t(`${texts}.headerTitle`)} />
      <FullScreen.Body noPadding>
        <Introduction title={t(`${texts}.screenTitle`)} description={t(`${texts}.screenDescription`)} />
        <Menu.Section title={t(`${texts}.alarmPinSectionTitle`)}>
          <Menu.Item withArrow label={pinLabel} disabled={!guest} onPress={form.open} />
          {guest?.hasAlarmPin && (
            <Menu.Item destructive label={t(`${texts}.deleteAlarmPinLabel`)} onPress={() => askToDelete('Pin')} />
          )}
        </Menu.Section>
        {hasTagKeypad && (
          <Menu.Section title={t(`${texts}.alarmTagSectionTitle`)}>
            {guest?.hasAlarmTag ? (
              <Menu.Item destructive label={t(`${texts}.deleteAlarmTagLabel`)} onPress={() => askToDelete('Tag')} />
            ) : (
              <Menu.Item
                withArrow
                label={t(`${texts}.createAlarmTagLabel`)}
                disabled={!guest}
                onPress={() => setEnrolling(true)}
              />
            )}
          </Menu.Section>
        )}
      </FullScreen.Body>
      <KeyboardInputDialog
        visible={form.visible}
        onDismiss={form.close}
        label={pinLabel}
        actions={
          <BottomButtonsContainer>
            <Button onPress={form.close}>{t('cancel')}</Button>
          </BottomButtonsContainer>
        }
      >
        <View style={styles.pins}>
          <PinPair
            form={form}
            pin={{ label: t(`${texts}.pinInputFieldLabel`), autoFocus: true }}
            confirmPin={{ label: t(`${texts}.confirmPinInputFieldLabel`), onChangeFieldValue: changeConfirmation }}
          />
        </View>
      </KeyboardInputDialog>
      <AlarmTagScanner
        active={enrolling}
        onStartScanning={() => checkGatewayOnline(locationId) && createAlarmTag({ locationId, userId: id })}
        onDismiss={() => setEnrolling(false)}
      />
    </FullScreen>
  );
}

const styles = StyleSheet.create({ pins: { gap: Metrics.baseMargin } });
