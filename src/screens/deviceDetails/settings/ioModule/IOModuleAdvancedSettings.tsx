import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet } from 'react-native';
import { FullScreen } from '#/components/FullScreen';
import { InfoSection } from '#/components/InfoSection';
import { Menu } from '#/components/Menu';
import { SectionInfo } from '#/components/SectionInfo';
import { Colors } from '#/components/theme/colors';
import { primaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { IomoduleInputIasActivation } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { stateValue } from '#/core/utils/devices';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { useDevice } from '#/homes/hooks';
import { Warning } from './Warning';

const texts = 'screens.ioModule.advancedSettings';

function Information() {
  const t = useTexts();
  const section = (name: 'inputs' | 'alarmZone' | 'outputs') => ({
    title: t(`${texts}.information.${name}.title`),
    description: t(`${texts}.information.${name}.message`),
  });
  const icon = { 'aria-hidden': true, name: 'input', size: 24, color: primaryMark } as const;
  return (
    <SectionInfo title={t(`${texts}.information.headerTitle`)}>
      <InfoSection description={t(`${texts}.information.description`)} />
      <InfoSection {...section('inputs')} iconComponent={<MaterialIcons {...icon} style={styles.icon} />} />
      <InfoSection {...section('alarmZone')} icon="alarm-tag" />
      <InfoSection
        {...section('outputs')}
        iconComponent={<MaterialIcons {...icon} style={[styles.icon, styles.turned]} />}
      />
    </SectionInfo>
  );
}

/** The module's four inputs and two outputs. */
export function IOModuleAdvancedSettings({ route }: ScreenProps<'Advanced'>) {
  const t = useTexts();
  const { id } = route.params!;
  const device = useDevice(id);
  const snackbar = useSnackbar();
  const names = device?.settings?.iomodule;
  const offline = !device?.online;
  const bell = stateValue(device, 'input4', 'iasactivation') !== IomoduleInputIasActivation.Disabled && (
    <MaterialCommunityIcons
      aria-hidden
      testID="AlarmZoneBell"
      name="bell"
      size={16}
      color={offline ? Colors.disabledText : Colors.primaryIcon}
      style={styles.bell}
    />
  );

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Body noPadding>
        <Menu.Section title={t(`${texts}.inputs`)} rightComponent={<Information />}>
          {([1, 2, 3, 4] as const).map((input) => (
            <Menu.Item
              key={input}
              withArrow
              label={t(`${texts}.input`, { input })}
              labelSupportiveIcon={input === 4 && bell}
              value={names?.[`inputName${input}`]}
              disabled={offline}
              onPress={() => NavigationService.navigate('InputDefinition', { id, input })}
            />
          ))}
        </Menu.Section>
        <Menu.Section title={t(`${texts}.outputs`)}>
          {([1, 2] as const).map((output) => (
            <Menu.Item
              key={output}
              withArrow
              label={t(`${texts}.output`, { output })}
              value={names?.[`outputName${output}`]}
              disabled={offline}
              onPress={() => NavigationService.navigate('OutputDefinition', { id, output })}
            />
          ))}
        </Menu.Section>
        {offline && <Warning color={Colors.offline}>{t(`${texts}.deviceOffline`)}</Warning>}
      </FullScreen.Body>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  icon: { width: 40, marginRight: Metrics.baseMargin, textAlign: 'center' },
  turned: { transform: [{ rotate: '180deg' }] },
  bell: { marginLeft: Metrics.smallMargin },
});
