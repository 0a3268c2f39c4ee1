import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { DoorlockLanguages, DoorlockVolumeValues } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { DeviceModel } from '#/Devices/catalog';
import { lockScreenErrors } from '../state';
import { doorLockSettingsByModel, type LockSetting } from './byModel';
import { LockRules } from './LockRules';
import { type SettingControl, useLockSettings } from './useLockSettings';

const texts = 'screens.deviceDetails.doorLock.settings';

const languages = [
  [DoorlockLanguages.English, 'EN'],
  [DoorlockLanguages.Norwegian, 'NO'],
  [DoorlockLanguages.Swedish, 'SE'],
  [DoorlockLanguages.Danish, 'DK'],
] as const;

/** In the order of the screen. A section shows if the model offers one of its settings. */
const sections = [
  { title: 'doorLockSettingsSectionTitle', keys: ['language', 'volume', 'hingemode'] },
  { title: 'autoLockTypeSectionTitle', keys: ['autolock', 'awayMode'] },
  { title: 'relockTypeSectionTitle', keys: ['autorelock'] },
  'rules',
  { title: 'unlockFromAppRequirementsSectionTitle', keys: ['pinRequiredUnlockRemote'] },
  { title: 'masterPinSectionTitle', keys: ['masterpinmode'] },
] as const;

const labels = {
  language: 'languageOptionLabel',
  volume: 'volume.label',
  hingemode: 'hingeDirection.label',
  autolock: 'autoLockWhenDoorClosedOptionLabel',
  awayMode: 'autoLockAwayModeOptionLabel',
  autorelock: 'relockOptionLabel',
  pinRequiredUnlockRemote: 'doorCodeRequiredSettingLabel',
  masterpinmode: 'masterPinSettingLabel',
} as const satisfies Record<LockSetting, string>;

type RowProps = SettingControl & { name: LockSetting; modelId: string };

function SettingRow({ name, modelId, value, busy, disabled, onChange }: RowProps) {
  const t = useTexts();
  const row = { label: t(`${texts}.${labels[name]}`), disabled, loading: busy };
  const picker = { ...row, value: value as string | undefined, onChange, changeOnDismiss: true };
  const toggle = { ...row, value: value === true, onChange };
  switch (name) {
    case 'language': {
      const data = languages.map(([value, label]) => ({ value, label, listLabel: t(`languages.${value}`) }));
      return <Menu.PickerItem {...picker} data={data} />;
    }
    case 'volume': {
      const high = modelId === DeviceModel.GROVANT_CODE_TOUCH ? 'normal' : 'high';
      const data = Object.values(DoorlockVolumeValues).map((value) => ({
        value,
        label: t(`${texts}.volume.${value === DoorlockVolumeValues.HIGH ? high : value}`),
      }));
      return <Menu.PickerItem {...picker} data={data} />;
    }
    case 'hingemode':
      return (
        <Menu.Item
          {...row}
          withArrow
          value={t(`${texts}.hingeDirection.${value === true ? 'left' : 'right'}`)}
          onPress={() => NavigationService.navigate('HingeDirectionSettings')}
        />
      );
    case 'autolock':
      return <Menu.SwitchItem {...toggle} pending={busy} />;
    case 'awayMode':
    case 'autorelock':
      return <Menu.SwitchItem {...toggle} />;
    default:
      return <Menu.SwitchItem {...toggle} loading={false} />;
  }
}

/** The "Advanced" tab of a lock's settings. */
export function AdvancedSettings({ route }: ScreenProps<'Advanced'>) {
  const t = useTexts();
  const { id, modelId } = route.params!;
  const { loading, setting } = useLockSettings(id);
  const snackbar = useSnackbar([lockScreenErrors]);
  const offered = doorLockSettingsByModel[modelId] ?? [];
  return (
    <FullScreen {...snackbar} loading={loading}>
      <FullScreen.Body noPadding>
        <Menu>
          {sections.map((section) => {
            if (section === 'rules') return <LockRules key={section} deviceId={id} />;
            const names = section.keys.filter((name) => offered.includes(name));
            if (names.length === 0) return null;
            return (
              <Menu.Section key={section.title} title={t(`${texts}.${section.title}`)}>
                {names.map((name) => (
                  <SettingRow key={name} name={name} modelId={modelId} {...setting(name)} />
                ))}
              </Menu.Section>
            );
          })}
        </Menu>
      </FullScreen.Body>
    </FullScreen>
  );
}
