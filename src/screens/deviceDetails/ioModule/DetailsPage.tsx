import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { Divider } from '#/components/Divider';
import { FullScreen } from '#/components/FullScreen';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { DeviceModel, deviceCatalog, showsVendor } from '#/Devices/catalog';
import { radioLinkOf } from '#/Devices/openDevice';
import { deviceErrors } from '#/homes/errorSources';
import { useDevice } from '#/homes/hooks';
import { privateDoorErrors } from '#/screens/keychain/state';
import { DetailsInfoHeader, ModelPicture } from '../shared/DetailsInfoHeader';
import { DeviceHeader } from '../shared/DeviceHeader';
import { IconContainer, IconTextRow, PaddedContainer } from '../shared/styles';
import { OutputController } from './OutputController';

const texts = 'screens.deviceDetails.ioModule';
/** Stands for all variants of the module. */
const modelId = DeviceModel.DIOZB110_IO_MODULE_DEVELCO;

function TableRow({ input, label, open }: { input: number; label?: string; open: boolean }) {
  const t = useTexts();
  const title = t(`${texts}.tableRow.input`, { input });
  return (
    <>
      <View accessible style={styles.row}>
        <Typography style={styles.input}>{title}</Typography>
        <Typography verbatim numberOfLines={2} style={styles.label}>
          {label || title}
        </Typography>
        <Typography colorVariant={open ? 'primaryText' : 'secondaryText'}>
          {t(`${texts}.tableRow.${open ? 'open' : 'closed'}`)}
        </Typography>
      </View>
      <Divider />
    </>
  );
}

/** An IO module's outputs and inputs. From the keychain, only the first output is offered. */
export function DetailsPage({ route }: ScreenProps<'IOModule'>) {
  const t = useTexts();
  const { id, dashboardType } = route.params;
  const keychain = dashboardType === 'keychain';
  const device = useDevice(id);
  // A failed command from the keychain is stored in both slices.
  const snackbar = useSnackbar([deviceErrors, privateDoorErrors]);
  const features = device?.features;
  const settings = device?.settings?.iomodule;

  const openSettings = () =>
    NavigationService.navigate('IOModuleSettings', {
      id,
      modelId,
      serialNumber: device?.serialNumber,
      ...radioLinkOf(features),
    });

  return (
    <FullScreen {...snackbar}>
      <DeviceHeader device={device} onSettingsPress={openSettings} />
      <FullScreen.Body noPadding>
        {device && (
          <DetailsInfoHeader
            image={<ModelPicture model={modelId} />}
            primaryText={deviceCatalog[modelId]?.getDisplayName(t)}
            secondaryText={showsVendor(device.modelVendor) ? device.modelVendor : undefined}
          />
        )}
        {features?.power?.states.usb?.value ? (
          <IconTextRow style={styles.usb}>
            <IconContainer>
              <MaterialCommunityIcons aria-hidden name="power-plug" size={24} color={Colors.primaryIcon} />
            </IconContainer>
            <Typography style={styles.label}>{t(`${texts}.usbPowerPresent`)}</Typography>
          </IconTextRow>
        ) : null}
        <PaddedContainer style={styles.outputs}>
          <OutputController id={id} output="1" settings={settings} dashboardType={keychain ? 'keychain' : undefined} />
          {!keychain && <OutputController id={id} output="2" settings={settings} />}
        </PaddedContainer>
        <Divider />
        {([1, 2, 3, 4] as const).map((input) => (
          <TableRow
            key={input}
            input={input}
            label={settings?.[`inputName${input}`]}
            open={Boolean(features?.[`input${input}`]?.states.input?.value)}
          />
        ))}
      </FullScreen.Body>
    </FullScreen>
  );
}

const { baseMargin, largeMargin, doubleBaseMargin } = Metrics;
const styles = StyleSheet.create({
  usb: { paddingHorizontal: baseMargin },
  outputs: { flexDirection: 'row', justifyContent: 'center', gap: largeMargin, paddingBottom: doubleBaseMargin },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: baseMargin, paddingHorizontal: baseMargin },
  input: { minWidth: 72, fontWeight: '500' },
  label: { flex: 1 },
});
