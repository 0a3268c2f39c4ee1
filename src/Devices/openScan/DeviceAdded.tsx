import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { FullScreen } from '#/components/FullScreen';
import { Colors } from '#/components/theme';
import { WizardButtons } from '#/components/Wizard';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { Body, Gradient, ICON, SearchAnimation, UpperMessage } from './look';

const texts = 'screens.devices.deviceAdded';

/** Confirms an added device, or the devices that the open scan found. */
export function DeviceAdded({ route }: ScreenProps<'DeviceAdded'>) {
  const t = useTexts();
  const { message, deviceName = t('devices.unknown.displayName') } = route.params;
  return (
    <FullScreen>
      <Gradient />
      <Body>
        <UpperMessage>{message ?? t(`${texts}.successfullyAdded`, { deviceName })}</UpperMessage>
        <SearchAnimation>
          <MaterialCommunityIcons name="check" size={ICON} color={Colors.openScanDeviceCheckIconColor} />
        </SearchAnimation>
      </Body>
      <FullScreen.Footer>
        <WizardButtons
          back={{
            mode: 'contained',
            children: t(`${texts}.dashboard`),
            onPress: () => NavigationService.navigate('Dashboard'),
          }}
          onPress={() => NavigationService.navigate('Devices')}
        >
          {t(`${texts}.addDevices`)}
        </WizardButtons>
      </FullScreen.Footer>
    </FullScreen>
  );
}
