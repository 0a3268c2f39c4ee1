import { expect, test } from 'vitest';
import { type TabContext, visibleTabs } from './visibleTabs';

const home = { isKeychainDashboard: false, hasHousingUnits: true };
const keychain = { isKeychainDashboard: true, hasHousingUnits: false };
const units = { ...keychain, hasHousingUnits: true };

test.each<[TabContext, object, string]>([
  [{ ...home, role: 'USER' }, {}, 'Dashboard Devices Automation Services Settings'],
  [home, { automationEnabled: false }, 'Dashboard Devices Services Settings'],
  [{ ...home, role: 'APARTMENT_OWNER' }, { dorrantEnabled: true }, 'Dashboard Settings'],
  [{ ...home, role: 'APARTMENT_RESIDENT' }, {}, 'Dashboard Settings'],
  [keychain, {}, 'Dashboard Settings'],
  [keychain, { dorrantEnabled: true }, 'Dashboard Services Settings'],
  [units, {}, 'Dashboard UserManagement Settings'],
  [units, { dorrantEnabled: true }, 'Dashboard Services UserManagement Settings'],
])('%j in an edition with %j', (context, edition, tabs) => {
  expect(visibleTabs(context, { automationEnabled: true, dorrantEnabled: false, ...edition }).join(' ')).toBe(tabs);
});
