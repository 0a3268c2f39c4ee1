/*
 * Spreads the routes of every area module into one array, `areas`. Two modules contribute two
 * lists: accounts adds `signIn`, and partners adds `publicInfo`. A new area takes part only once
 * its export is imported and spread here as well.
 */
import { accessManagement } from './accessManagement';
import { accounts, signIn } from './accounts';
import { alarm } from './alarm';
import { alarmCentre } from './alarmCentre';
import { automation } from './automation';
import { care } from './care';
import { deliveries } from './deliveries';
import { devices } from './devices';
import { gateways } from './gateways';
import { homes } from './homes';
import { keychain } from './keychain';
import { partners, publicInfo } from './partners';
import { people } from './people';
import { reports } from './reports';
import { services } from './services';

export const areas = [
  ...signIn,
  ...publicInfo,
  ...reports,
  ...accounts,
  ...homes,
  ...people,
  ...alarm,
  ...devices,
  ...gateways,
  ...automation,
  ...services,
  ...accessManagement,
  ...alarmCentre,
  ...care,
  ...partners,
  ...keychain,
  ...deliveries,
];
