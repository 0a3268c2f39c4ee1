import { StyleSheet, View } from 'react-native';
import { DualStateRoundButton } from '#/components/DualStateRoundButton';
import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { BaseSpacer } from '#/components/Spacer';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { useCountryName } from '#/core/countries';
import type { BarrierType } from '#/core/enums';
import { type TextKey, useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { tidyAddress } from '#/core/utils/formatters/places';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import type { AMSDeviceParams } from './routes';
import { commonDoorErrors } from './state';
import { addressParts } from './units';
import { useDoorCommand } from './useDoorCommand';

const texts = 'screens.deviceDetails.keychain.AMSDevice';

const barrierTexts: Partial<Record<BarrierType, TextKey>> = {
  DOOR: `${texts}.barrierType.door`,
  GATE: `${texts}.barrierType.gate`,
};

/** Never shown as active: the app does not learn the state of a common door. */
function CommandButton({ door, lock }: { door: AMSDeviceParams; lock: boolean }) {
  const t = useTexts();
  const send = useDoorCommand(door.externalDeviceId, { lock, accessPointId: door.accessPointId });
  return (
    <DualStateRoundButton
      accessibilityHint={door.name}
      config={{ color: Colors.primary, iconName: lock ? 'lock' : 'lock-open' }}
      onPress={send}
    >
      {t(lock ? 'lock' : 'unlock')}
    </DualStateRoundButton>
  );
}

/** A door of the building's access management system. */
export function AMSDevice({ route: { params: door } }: ScreenProps<'AMSDevice'>) {
  const t = useTexts();
  const { formatRoomName } = useFormats();
  const countryName = useCountryName();
  const snackbar = useSnackbar([commonDoorErrors]);

  const { name, barrierType, address } = door;
  const barrierText = barrierType && barrierTexts[barrierType];
  const country = countryName(address?.countryCode ?? '') ?? '';
  const rows = [
    ['deviceName', name],
    ['barrierTypeLabel', barrierText && t(barrierText)],
    ['organizationProfileName', door.organizationProfileName],
    ['floor', address?.floor],
    ['room', formatRoomName(door.locationRoomName)],
    ['address', address && tidyAddress(t(`${texts}.addressTemplate`, { ...addressParts(address), country }))],
  ] as const;
  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={name} />
      <FullScreen.Body noPadding>
        <View style={styles.buttons}>
          <CommandButton door={door} lock={false} />
          <CommandButton door={door} lock />
        </View>
        <Menu.Section title={t(`${texts}.title`)}>
          {rows.map(([label, value]) => (
            <Menu.Item key={label} label={t(`${texts}.${label}`)} value={value} />
          ))}
        </Menu.Section>
        <BaseSpacer />
      </FullScreen.Body>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: Metrics.doubleBaseMargin,
    marginTop: Metrics.doubleBaseMargin,
    marginBottom: Metrics.baseMargin,
  },
});
