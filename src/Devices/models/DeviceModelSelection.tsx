import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Divider } from '#/components/Divider';
import { FullScreen } from '#/components/FullScreen';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme';
import { WizardStep } from '#/components/Wizard';
import { type TextKey, useLanguage } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { pairByOpenScan } from '../addDevice';
import { DeviceVendor, deviceCatalog } from '../catalog';
import { resetAddDeviceState, setModelId } from '../state/device';
import { type GuideKind, modelChoices } from './choices';
import { ListItem } from './ListItem';

type Mode = { header: TextKey; title: TextKey; guide?: GuideKind; open: (modelId: string) => void };

const modes = {
  SelectDeviceType: {
    header: 'screens.devices.addDevicesStack.headerTitle',
    title: 'screens.devices.selectDeviceType.screenTitle',
    open: (modelId) =>
      deviceCatalog[modelId]?.hasQRCode
        ? NavigationService.navigate('ScanDeviceQR', { modelId })
        : pairByOpenScan(modelId),
  },
  InstallationGuideDeviceSelection: {
    header: 'screens.devices.installationGuideStack.headerTitle',
    title: 'screens.devices.installationGuideStack.screenTitle',
    guide: 'installationGuide',
    open: (device) => NavigationService.navigate('InstallationGuide', { device, index: 0 }),
  },
  PairingInstructionDeviceSelection: {
    header: 'screens.devices.pairingInstructionStack.headerTitle',
    title: 'screens.devices.selectDeviceType.screenTitle',
    guide: 'pairingInstruction',
    open: (device) => NavigationService.navigate('PairingInstruction', { device, index: 0 }),
  },
} satisfies Record<string, Mode>;

/** The model list: the first screen of the add-device stack and of both guide stacks. */
export function DeviceModelSelection({ route }: ScreenProps<keyof typeof modes>) {
  const language = useLanguage();
  const dispatch = useDispatch();
  const { header, title, guide, open }: Mode = modes[route.name];
  useEffect(() => void dispatch(resetAddDeviceState()), [dispatch]);

  function select(modelId: string) {
    dispatch(setModelId(modelId));
    open(modelId);
  }
  return (
    <WizardStep title={language.t(header)} icon="arrow-left">
      <FullScreen.Body noPadding>
        <Typography role="heading" style={styles.title}>
          {language.t(title)}
        </Typography>
        <Divider />
        {modelChoices(language, guide, route.params?.vendor).map((modelId, index) => (
          <ListItem
            key={modelId}
            itemKey={modelId}
            model={modelId}
            isFirst={index === 0}
            insetDivider
            listItemImageStyles={deviceCatalog[modelId]?.vendor === DeviceVendor.TESSVOLD && styles.tallImage}
            onSelect={select}
          />
        ))}
      </FullScreen.Body>
    </WizardStep>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 18, lineHeight: 24, textAlign: 'center', margin: Metrics.baseMargin },
  tallImage: { marginVertical: Metrics.tinyMargin },
});
