import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { Colors, Metrics } from '#/components/theme';
import { EditionConfig } from '#/core/config';
import { type TextKey, useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { handleAddDevicesPress } from '#/Devices/addDevice';

type Item = { label: TextKey; icon: ComponentProps<typeof MaterialCommunityIcons>['name']; onPress: () => void };

const { navigate } = NavigationService;

const allSections: { title: TextKey; items: Item[]; hidden?: boolean }[] = [
  {
    title: 'quickActions.newDeviceSectionTitle',
    items: [
      { label: 'quickActions.devices.manual', icon: 'gesture-tap', onPress: handleAddDevicesPress },
      {
        label: 'quickActions.devices.qrCode',
        icon: 'data-matrix-scan',
        onPress: () => navigate('ScanDeviceQR', { screenToGoBack: 'QuickActions' }),
      },
      { label: 'quickActions.devices.openScan', icon: 'magnify', onPress: () => navigate('OpenScan') },
    ],
  },
  {
    title: 'quickActions.rulesSectionTitle',
    // Only the Automation tab lists rules, so without it a new one could not be found or deleted again.
    hidden: !EditionConfig.automationEnabled,
    items: [{ label: 'quickActions.rules.newRule', icon: 'tune', onPress: () => navigate('PredefinedRulesList') }],
  },
  {
    title: 'quickActions.usersSectionTitle',
    items: [
      { label: 'quickActions.users.newUser', icon: 'account', onPress: () => navigate('InviteUser') },
      { label: 'quickActions.users.newGuestUser', icon: 'account-clock', onPress: () => navigate('AddGuestUser') },
    ],
  },
];
const sections = allSections.filter(({ hidden }) => !hidden);

/** Shortcuts for adding a device, a rule or a user. */
export function QuickActions() {
  const t = useTexts();
  // For the messages of the screens that return here, such as a guest's deletion.
  const snackbar = useSnackbar();
  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t('quickActions.screenTitle')} />
      <FullScreen.Body noPadding>
        {sections.map(({ title, items }) => (
          <Menu.Section key={title} title={t(title)}>
            {items.map(({ label, icon, onPress }) => (
              <Menu.Item
                key={label}
                label={t(label)}
                iconComponent={
                  <MaterialCommunityIcons name={icon} size={Metrics.menuItemLeftIconSize} color={Colors.primaryIcon} />
                }
                withArrow
                onPress={onPress}
              />
            ))}
          </Menu.Section>
        ))}
      </FullScreen.Body>
    </FullScreen>
  );
}
