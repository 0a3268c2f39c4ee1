import { StyleSheet } from 'react-native';
import { DEVICE_STATUS_BUTTON_WIDTH, DeviceStatusSwitch } from '#/components/DeviceStatusSwitch';
import { Menu } from '#/components/Menu';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useDeviceCommand } from '#/homes/devices/useDeviceCommand';
import { useDevice } from '#/homes/hooks';
import { DeviceDetails } from '../shared/DeviceDetails';

const texts = 'screens.deviceDetails.extensionCord';
const USB_OUTLET = 5;
const outlets = [1, 2, 3, 4, USB_OUTLET];

function Outlet({ id, outletNumber, online }: { id: string; outletNumber: number; online?: boolean }) {
  const t = useTexts();
  const { stored, busy, send } = useDeviceCommand<boolean>(id, { feature: `outlet${outletNumber}`, action: 'onoff' });
  const label = t(`${texts}.${outletNumber === USB_OUTLET ? 'outletUsb' : 'outletStandard'}`, { outletNumber });
  return (
    <Menu.Item
      testID={`Outlet${outletNumber}`}
      label={label}
      loading={busy}
      rightIconComponent={
        <DeviceStatusSwitch subject={label} value={stored} disabled={!online || busy} onChange={send} />
      }
    />
  );
}

export function ExtensionCord({ route }: ScreenProps<'ExtensionCord'>) {
  const t = useTexts();
  const { id } = route.params;
  const device = useDevice(id);
  const times = outlets.map((outlet) => device?.features?.[`outlet${outlet}`]?.states.onoff?.lastUpdated);

  return (
    <DeviceDetails id={id} lastUpdated={times}>
      <Menu>
        <Menu.Section
          title={t(`${texts}.titleOutlet`)}
          rightComponent={<Typography style={styles.heading}>{t(`${texts}.titleOnfOff`)}</Typography>}
        >
          {outlets.map((outlet) => (
            <Outlet key={outlet} id={id} outletNumber={outlet} online={device?.online} />
          ))}
        </Menu.Section>
      </Menu>
    </DeviceDetails>
  );
}

const styles = StyleSheet.create({
  heading: { width: 2 * DEVICE_STATUS_BUTTON_WIDTH + Metrics.smallMargin, textAlign: 'center', fontWeight: '500' },
});
