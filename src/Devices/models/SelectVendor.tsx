import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { useLanguage } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { vendorChoices } from './choices';

const guides = {
  SelectDeviceType: undefined,
  InstallationGuideStack: 'installationGuide',
  PairingInstructionStack: 'pairingInstruction',
} as const;

export function SelectVendor({ route }: ScreenProps<'SelectVendor'>) {
  const language = useLanguage();
  const { destination, isAddDeviceStack } = route.params;
  return (
    <FullScreen>
      <FullScreen.Header title={language.t('screens.devices.selectVendor.screenTitle')} />
      <FullScreen.Body noPadding>
        <Menu>
          <Menu.Section>
            {vendorChoices(language, guides[destination]).map(({ id, name }) => (
              <Menu.Item
                key={id}
                label={name}
                withArrow
                onPress={() => NavigationService.navigate(destination, { vendor: id, isAddDeviceStack })}
              />
            ))}
          </Menu.Section>
        </Menu>
      </FullScreen.Body>
    </FullScreen>
  );
}
