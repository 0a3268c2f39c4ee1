import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/Checkbox';
import { errorColour } from '#/components/FieldFrame/errorColour';
import { TextField } from '#/components/FormFields';
import { FormikCheckbox } from '#/components/FormikCheckbox';
import { FullScreen } from '#/components/FullScreen';
import { SubmitButton } from '#/components/SaveButton';
import { Metrics } from '#/components/theme/metrics';
import { DeviceAccessMethodType, UserLocationRole } from '#/core/enums';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { selectCurrentUserId } from '#/core/store/user';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { commandErrors } from '#/homes/errorSources';
import { useHeldLock, useLockModel } from '../hooks';
import { createUserAccess, isGuest, selectDoorLockUser, updateUserAccess } from '../state';
import { codeLimitsOf, DoorCodeFields } from './DoorCodeFields';
import { doorCodeSchema } from './doorCodeForm';
import { texts } from './texts';

export function CreateDoorCode({ route }: ScreenProps<'CreateDoorCode'>) {
  const t = useTexts();
  const { id, userId, rootLocationId, editMode } = route.params;
  useHeldLock(id, { fetchUsers: true });
  const user = useAppSelector((root) => selectDoorLockUser(root, userId));
  const isCurrentUser = useAppSelector(selectCurrentUserId) === userId;
  const limits = codeLimitsOf(useLockModel(id));

  const save = useRequest();
  const form = useForm({
    values: { code: '', confirmCode: '', sendEmailNotification: false, notificationEmail: user?.email ?? '' },
    schema: doorCodeSchema(limits.length),
    onSubmit: ({ code, sendEmailNotification, notificationEmail }) => {
      const request = {
        userId,
        rootLocationId,
        type: DeviceAccessMethodType.PIN,
        value: code,
        sendEmailNotification,
        ...(sendEmailNotification && { notificationEmail }),
      };
      // The screen below waits for the lock's confirmation.
      save.send(editMode ? updateUserAccess(request) : createUserAccess(request), {
        onAccepted: NavigationService.pop,
      });
    },
  });
  const snackbar = useSnackbar([commandErrors]);

  const guest = user !== undefined && isGuest(user);
  // Only a guest's address can be changed here, so only a guest has a field that shows the error.
  const emailError = !guest && form.values.sendEmailNotification && form.field('notificationEmail').error;
  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(editMode ? `${texts}.editDoorCode` : `${texts}.createDoorCode`)} />
      <FullScreen.Body>
        <View style={styles.fields}>
          <DoorCodeFields
            autoFocus
            form={form}
            limits={limits}
            label={t(`${texts}.doorCodeLabel`)}
            confirmLabel={t(`${texts}.confirmDoorCodeLabel`)}
          />
          {!isCurrentUser && user?.role !== UserLocationRole.Owner && (
            <FormikCheckbox {...form.field('sendEmailNotification')}>
              <Checkbox.Label>{t(`${texts}.sendEmailInvitationLabel`)}</Checkbox.Label>
              <Checkbox.Description>
                {t(guest ? `${texts}.guestUserEmailDescription` : `${texts}.emailInvitationDoorCodeDescription`)}
              </Checkbox.Description>
              {emailError && <Checkbox.Description style={styles.error}>{emailError}</Checkbox.Description>}
            </FormikCheckbox>
          )}
          {guest && (
            <TextField
              {...form.field('notificationEmail')}
              autoTrim
              label={t(`${texts}.emailFieldLabel`)}
              keyboardType="email-address"
              autoCapitalize="none"
              autoCorrect={false}
            />
          )}
        </View>
      </FullScreen.Body>
      <FullScreen.Footer>
        <SubmitButton form={form} loading={save.busy} disabled={save.busy}>
          {t('save')}
        </SubmitButton>
      </FullScreen.Footer>
    </FullScreen>
  );
}

const styles = StyleSheet.create({ fields: { gap: Metrics.baseMargin }, error: { color: errorColour } });
