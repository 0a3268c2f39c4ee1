import { FullScreen } from '#/components/FullScreen';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { InfoSection } from '#/components/InfoSection';
import { Menu } from '#/components/Menu';
import { SectionInfo } from '#/components/SectionInfo';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { useDeviceCommand } from '#/homes/devices/useDeviceCommand';
import { deviceErrors } from '#/homes/errorSources';
import { useDevice } from '#/homes/hooks';
import { ElkoThermostatDeviceAction } from '../shared/elkoThermostat';

const texts = 'screens.deviceDetails.elko.settings';

const functions = [
  { action: ElkoThermostatDeviceAction.NIGHT, text: 'night', glyph: 'elko-profile-night' },
  { action: ElkoThermostatDeviceAction.FROST_GUARD, text: 'frostGuard', glyph: 'elko-profile-frost-guard' },
  { action: ElkoThermostatDeviceAction.CHILD_LOCK, text: 'childLock', glyph: 'elko-profile-child-lock' },
] as const;

function FunctionSwitch({
  id,
  online,
  action,
  text,
  glyph,
}: { id: string; online: boolean } & (typeof functions)[number]) {
  const t = useTexts();
  const command = useDeviceCommand<boolean>(id, { feature: 'thermostat', action });
  return (
    <Menu.SwitchItem
      label={t(`${texts}.${text}Label`)}
      iconComponent={<FontelloIcon name={glyph} size={Metrics.icons.small} color={Colors.primaryIcon} />}
      value={command.value}
      disabled={!online || command.busy}
      onChange={command.send}
    />
  );
}

export function ElkoThermostatAdvancedSettings({ route }: ScreenProps<'Advanced'>) {
  const t = useTexts();
  const { id } = route.params!;
  const device = useDevice(id);
  const snackbar = useSnackbar([deviceErrors]);

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Body noPadding>
        <Menu.Section
          rightComponent={
            <SectionInfo>
              {functions.map(({ text }) => (
                <InfoSection
                  key={text}
                  title={t(`${texts}.informationDialog.${text}Label`)}
                  description={t(`${texts}.informationDialog.${text}Description`)}
                />
              ))}
            </SectionInfo>
          }
        >
          {functions.map((entry) => (
            <FunctionSwitch key={entry.action} id={id} online={Boolean(device?.online)} {...entry} />
          ))}
        </Menu.Section>
      </FullScreen.Body>
    </FullScreen>
  );
}
