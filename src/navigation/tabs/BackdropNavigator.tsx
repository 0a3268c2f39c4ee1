import type { ActionButtonParams } from '#/components/ActionButton/params';
import { AdminPermissions } from '#/components/AdminPermissions';
import { EditionConfig } from '#/core/config';
import { type TabsLayoutProps, tabs } from '#/core/navigation/navigators';
import { focusedPath, type State } from '#/core/navigation/resolver';
import { DevicesTab } from '#/Devices/routes';
import { useDashboardType } from '#/homes/dashboardType';
import { AutomationTab } from '#/screens/automation/routes';
import { Dashboard, KeychainDashboard } from '#/screens/dashboard/routes';
import { UserManagementTab } from '#/screens/keychain/routes';
import { ServicesTab } from '#/screens/services/routes';
import { SettingsTab } from '#/screens/settings/routes';
import { Backdrop } from '../backLayer/Backdrop';
import { useHideSplash } from '../useHideSplash';
import { ActionButtonGroup } from './ActionButtonGroup';
import { TabBar } from './TabBar';

function DashboardTab() {
  const { isKeychainDashboard } = useDashboardType();
  useHideSplash(500);
  return isKeychainDashboard ? <KeychainDashboard /> : <Dashboard />;
}

function TabsFrame({ state, children }: TabsLayoutProps) {
  const route = focusedPath(state as State).at(-1);
  const params: ActionButtonParams = route?.params ?? {};
  const actionButton = params.isFABVisible && (
    <AdminPermissions>
      {/* The key folds the group when another screen gets the focus. */}
      <ActionButtonGroup key={route?.key} {...params} />
    </AdminPermissions>
  );
  return <Backdrop overlay={actionButton}>{children}</Backdrop>;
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
  { layout: (props) => <TabsFrame {...props} />, tabBar: (props) => <TabBar {...props} /> },
);
