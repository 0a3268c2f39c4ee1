import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { SaveButton } from '#/components/SaveButton';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { stateValue } from '#/core/utils/devices';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { makeDeviceAction } from '#/homes/devices/commands';
import { deviceErrors } from '#/homes/errorSources';
import { useDevice } from '#/homes/hooks';

const texts = 'screens.deviceDetails.advancedSirenSettings';

const SirenVolumeLevel = { LOW: 0, MEDIUM: 1, HIGH: 2, VERY_HIGH: 3 } as const;
const levels = [
  [SirenVolumeLevel.LOW, 'lowLabel'],
  [SirenVolumeLevel.MEDIUM, 'mediumLabel'],
  [SirenVolumeLevel.HIGH, 'highLabel'],
  [SirenVolumeLevel.VERY_HIGH, 'veryHighLabel'],
] as const;

/** A siren's exit/entry volume. */
export function AdvancedSirenSettings({ route }: ScreenProps<'Advanced'>) {
  const t = useTexts();
  const { id } = route.params!;
  const device = useDevice(id);
  const form = useForm({
    values: { volume: stateValue(device, 'siren', 'conflevel') as number | undefined },
    refill: 'never',
    save: ({ volume }) => makeDeviceAction(id, { feature: 'siren', action: 'conflevel', params: { value: volume } }),
  });
  const snackbar = useSnackbar([deviceErrors]);

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Body noPadding>
        <Menu.Section title={t(`${texts}.title`)}>
          <Menu.PickerItem
            {...form.field('volume')}
            label={t(`${texts}.label`)}
            data={levels.map(([value, label]) => ({ value, label: t(`${texts}.${label}`) }))}
          />
        </Menu.Section>
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton testID="SaveButton" form={form} disabled={!device} />
      </FullScreen.Footer>
    </FullScreen>
  );
}
