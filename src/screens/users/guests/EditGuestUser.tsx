import { Button } from '#/components/Button';
import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { BaseSpacer } from '#/components/Spacer';
import { Colors } from '#/components/theme/colors';
import { EditionConfig } from '#/core/config';
import { formatMessage, useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useBackGuard } from '#/core/navigation/useLeaveGuard';
import { silently } from '#/core/store/area';
import { useRequest } from '#/core/store/area/useRequest';
import { confirmAction } from '#/core/utils/dialogs';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showSnackbar } from '#/core/utils/snackbar';
import { deleteGuestUser, fetchGuestUsers } from '#/homes/guests';
import { confirmRemoval } from '../dialogs';
import { errorText, InsetParagraph } from '../paragraphs';
import { checkGatewayOnline, guestErrors, hasUpdateTrouble, texts, useGuest } from './guest';
import { DetailsSection, DoorAccessSection } from './guestSections';
import { TimezoneItem } from './PeriodFields';
import { useDoorAccesses } from './useDoorAccesses';

const confirmLeavingWithoutAccess = () =>
  confirmAction({
    title: formatMessage(`${texts}.noAccessAssignedConfirmationDialog.title`),
    message: formatMessage(`${texts}.noAccessAssignedConfirmationDialog.message`),
    confirmLabel: 'unsavedChangesAlert.leave',
    cancelLabel: 'unsavedChangesAlert.stay',
    destructive: false,
  });

export function EditGuestUser({ route }: ScreenProps<'EditGuestUser'>) {
  const t = useTexts();
  const { formatDate } = useFormats();
  const { id, rootLocationId, previousRouteName, doorLockId } = route.params;
  const { guest, locationId } = useGuest(id, rootLocationId);
  // No event reports a change of the period, and an edit sends both of its ends.
  useLoadOnFocus(locationId && silently(fetchGuestUsers(locationId)), { onError: () => true });
  const { hasDoorAccess, checking, checkLocksOnline } = useDoorAccesses(guest, locationId);
  const hasAlarmAccess = EditionConfig.alarmEnabled && (guest?.hasAlarmPin || guest?.hasAlarmTag);
  const deletion = useRequest();
  const snackbar = useSnackbar([guestErrors]);
  useBackGuard(guest !== undefined && !hasAlarmAccess && !hasDoorAccess, { ask: confirmLeavingWithoutAccess });

  async function editPeriod() {
    if (!guest || !(await checkLocksOnline())) return;
    const { validFrom, validTo } = guest;
    NavigationService.navigate('EditAvailabilityTime', { id, locationId, validFrom, validTo });
  }

  function leaveDeleted() {
    const message = t(`${texts}.userDeletedSuccessMessage`);
    if (previousRouteName) return NavigationService.navigate(previousRouteName, { message });
    NavigationService.pop();
    showSnackbar(message);
  }
  async function askToDelete() {
    if (!checkGatewayOnline(locationId) || !(await checkLocksOnline())) return;
    const question = `${texts}.deleteGuestUserConfirmationDialog`;
    if (await confirmRemoval(`${question}.title`, `${question}.message`))
      deletion.send(deleteGuestUser(locationId, id), leaveDeleted);
  }

  const trouble = hasUpdateTrouble(guest);
  const section = { id, guest, locationId };
  return (
    <FullScreen {...snackbar} loading={deletion.busy}>
      <FullScreen.Header title={t(`${texts}.editUserHeaderTitle`)} />
      <FullScreen.Body noPadding>
        <InsetParagraph>{t(`${texts}.userAccessInfo`)}</InsetParagraph>
        <DetailsSection {...section} />
        <Menu.Section title={t(`${texts}.availabilityTimeSectionTitle`)} titleStyle={trouble && errorText}>
          <Menu.Item
            label={t(`${texts}.availableFromSectionTitle`)}
            value={guest && formatDate(guest.validFrom, 'll LT')}
          />
          <Menu.Item
            label={t(`${texts}.availableToSectionTitle`)}
            value={guest && formatDate(guest.validTo, 'll LT')}
          />
          <TimezoneItem />
          <Menu.Separator />
          <Menu.Item
            withArrow
            label={`${t(`${texts}.editAvailabilityTimeItemLabel`)}${trouble ? ' (!)' : ''}`}
            labelStyle={trouble && errorText}
            disabled={!guest}
            loading={checking}
            onPress={editPeriod}
          />
        </Menu.Section>
        <DoorAccessSection {...section} doorLockId={doorLockId} />
        {EditionConfig.alarmEnabled && (
          <Menu.Section title={t(`${texts}.alarmSystemAccessSectionTitle`)}>
            <Menu.Item
              withArrow
              label={t(`${texts}.${hasAlarmAccess ? 'edit' : 'create'}AlarmSystemAccessItemLabel`)}
              disabled={!guest}
              onPress={() => NavigationService.navigate('GuestUserAlarmAccess', { id, locationId })}
            />
          </Menu.Section>
        )}
        <BaseSpacer />
      </FullScreen.Body>
      <FullScreen.Footer>
        <Button mode="outlined" backgroundColor={Colors.negative} disabled={!guest || checking} onPress={askToDelete}>
          {t(`${texts}.deleteGuestUserButtonLabel`)}
        </Button>
      </FullScreen.Footer>
    </FullScreen>
  );
}
