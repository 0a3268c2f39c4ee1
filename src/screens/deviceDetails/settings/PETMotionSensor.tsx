import { FullScreen } from '#/components/FullScreen';
import { InfoSection } from '#/components/InfoSection';
import { Menu } from '#/components/Menu';
import { SaveButton } from '#/components/SaveButton';
import { SectionInfo } from '#/components/SectionInfo';
import { EditionConfig } from '#/core/config';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { deviceErrors, homeErrors } from '#/homes/errorSources';
import { useDevice } from '#/homes/hooks';
import { AlarmReactionSection } from './AlarmReactionSection';
import { motionChanges, motionSettingsOf } from './sensorSettings';

const texts = 'screens.deviceDetails.petMotion';
const sensitivityLevels = [1, 2, 3, 4].map((value) => ({ value, label: String(value) }));

/** Reactions, sensitivity and LEDs of a pet-immune motion sensor. Each is saved by its own request. */
export function PETMotionSensor({ route }: ScreenProps<'Advanced'>) {
  const t = useTexts();
  const device = useDevice(route.params!.id);
  const form = useForm({
    values: motionSettingsOf(device),
    save: (values, changed) => device && motionChanges(device, values, changed),
  });
  const snackbar = useSnackbar([homeErrors, deviceErrors]);

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Body noPadding>
        {EditionConfig.alarmEnabled && <AlarmReactionSection field={form.field} />}
        <Menu.Section
          title={t(`${texts}.petSensitivity.title`)}
          rightComponent={
            <SectionInfo title={t(`${texts}.petSensitivity.informationDialog.title`)}>
              <InfoSection description={t(`${texts}.petSensitivity.informationDialog.description`)} />
            </SectionInfo>
          }
        >
          <Menu.PickerItem
            {...form.field('sensitivityLevel')}
            label={t(`${texts}.petSensitivity.label`)}
            data={sensitivityLevels}
          />
        </Menu.Section>
        <Menu.Section title={t(`${texts}.ledIndicators.title`)}>
          <Menu.SwitchItem {...form.field('activityLedEnabled')} label={t(`${texts}.ledIndicators.activityLed`)} />
          <Menu.SwitchItem {...form.field('faultLedEnabled')} label={t(`${texts}.ledIndicators.faultLed`)} />
        </Menu.Section>
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton testID="SaveButton" form={form} disabled={!device} />
      </FullScreen.Footer>
    </FullScreen>
  );
}
