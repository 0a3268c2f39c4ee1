import { EditionConfig } from '#/core/config';
import { tabs } from '#/core/navigation/navigators';
import { DevicesTab } from '#/Devices/routes';
import { useDashboardType } from '#/homes/dashboardType';
import { AutomationTab } from '#/screens/automation/routes';
import { Dashboard, KeychainDashboard } from '#/screens/dashboard/routes';
import { UserManagementTab } from '#/screens/keychain/routes';
import { ServicesTab } from '#/screens/services/routes';
import { SettingsTab } from '#/screens/settings/routes';
import { useHideSplash } from '../useHideSplash';
import { TabBar } from './TabBar';

function DashboardTab() {
  const { isKeychainDashboard } = useDashboardType();
  useHideSplash(500);
  return isKeychainDashboard ? <KeychainDashboard /> : <Dashboard />;
}

/** The bottom tabs, inside the back layer. */
export const BackdropNavigator = tabs(
  {
    Dashboard: DashboardTab,
    Devices: DevicesTab,
    ...(EditionConfig.automationEnabled && { Automation: AutomationTab }),
    Services: ServicesTab,
    UserManagement: UserManagementTab,
    Settings: SettingsTab,
  },
  { layout: ({ children }) => children, tabBar: (props) => <TabBar {...props} /> },
);
