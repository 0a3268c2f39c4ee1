/*
 * Lets the user switch push notifications for alarms and door locks on and off. The preferences
 * are loaded when the screen gets focus, pass from the store into the form and go back through
 * `updateNotificationPreferences` on save. Which sections appear depends on the edition and on the
 * device catalogue, not on the devices a user has. Switches and save button stay disabled until
 * the load is done.
 */
import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { SaveButton } from '#/components/SaveButton';
import { EditionConfig } from '#/core/config';
import { useForm } from '#/core/forms/useForm';
import { type TextKey, useTexts } from '#/core/i18n';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { catalogEntries } from '#/Devices/catalog';
import {
  getNotificationPreferences,
  notificationPreferencesErrors,
  type Preferences,
  updateNotificationPreferences,
} from '../state/notificationPreferences';

const texts = 'screens.settings.configureNotifications';
/**
 * Evaluated once, when the module is loaded. One door lock model in the catalogue is enough; an
 * empty catalogue gives false and hides the section.
 */
const hasDoorLocks = catalogEntries().some(([, model]) => model.isDoorLockDevice);

export function ConfigureNotifications() {
  const t = useTexts();
  const preferences = useAppSelector((root) => root.notificationPreferences.preferences);
  const load = useLoadOnFocus(getNotificationPreferences(), { once: true });
  // The whole set of values is saved, including those whose section is hidden, so they must be the
  // loaded ones.
  const form = useForm({ values: preferences, save: (values) => updateNotificationPreferences(values) });
  const snackbar = useSnackbar([notificationPreferencesErrors]);
  // The guard follows `dirty`, so it is active just while the form holds unsaved changes.
  useLeaveGuard(form.dirty);

  // Until the load has succeeded the form may hold defaults, which a save would write over the user's choices.
  const row = (name: keyof Preferences, label: TextKey) => (
    <Menu.SwitchItem label={t(label)} disabled={!load.done} {...form.field(name)} />
  );

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.header`)} />
      <FullScreen.Body noPadding>
        {EditionConfig.alarmEnabled && (
          <Menu.Section>
            {row('push', `${texts}.pushNotifications`)}
            {row('technicalAlarmDevices', `${texts}.technicalAlarmsItemLabel`)}
          </Menu.Section>
        )}
        {hasDoorLocks && (
          <Menu.Section title={t(`${texts}.doorLockNotificationsSectionTitle`)}>
            {row('pushDoorLocked', `${texts}.doorLocked`)}
            {row('pushDoorUnlocked', `${texts}.doorUnlocked`)}
          </Menu.Section>
        )}
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton form={form} loading={load.busy} disabled={!load.done} />
      </FullScreen.Footer>
    </FullScreen>
  );
}
