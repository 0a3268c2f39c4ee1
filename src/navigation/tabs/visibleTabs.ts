import { EditionConfig } from '#/core/config';
import type { UserLocationRole } from '#/core/enums';
import { isApartmentRole } from '#/homes/locations/widgets';

export type TabName = 'Dashboard' | 'Devices' | 'Automation' | 'Services' | 'UserManagement' | 'Settings';

export type TabContext = {
  isKeychainDashboard: boolean;
  /** The keychain has housing units whose members the user manages. */
  hasHousingUnits: boolean;
  /** At the selected home. */
  role?: UserLocationRole;
};
type Edition = Pick<EditionConfig, 'automationEnabled' | 'dorrantEnabled'>;

/** The tabs that the bar shows, in order. */
export function visibleTabs(
  { isKeychainDashboard: keychain, hasHousingUnits, role }: TabContext,
  edition: Edition = EditionConfig,
) {
  const wholeHome = !keychain && !(role && isApartmentRole(role));
  const visible: Record<TabName, boolean> = {
    Dashboard: true,
    Devices: wholeHome,
    Automation: wholeHome && edition.automationEnabled,
    Services: keychain ? edition.dorrantEnabled : wholeHome,
    UserManagement: keychain && hasHousingUnits,
    Settings: true,
  };
  return (Object.keys(visible) as TabName[]).filter((name) => visible[name]);
}
