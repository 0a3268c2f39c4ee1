/*
 * Gathers the Spanish tables of the individual screens into one object, so that the rest of the
 * program can reach them through a single import. Each table comes from a sibling module and is
 * listed once in the object under its imported name. Adding a screen therefore takes two edits, an
 * import and an entry; with the import alone, its texts would not be reachable through screens.
 */
import { accountCreated } from './accountCreated';
import { addressDetails } from './addressDetails';
import { alarmSettings } from './alarmSettings';
import { alarmTagScanner } from './alarmTagScanner';
import { aubrel } from './aubrel';
import { automation } from './automation';
import { createCustomer } from './createCustomer';
import { customerPassword } from './customerPassword';
import { dashboard } from './dashboard';
import { dashboardTypeChoice } from './dashboardTypeChoice';
import { deviceDetails } from './deviceDetails';
import { devices } from './devices';
import { doorlockDetailsRedirectDialog } from './doorlockDetailsRedirectDialog';
import { dorrant } from './dorrant';
import { dorrantProfile } from './dorrantProfile';
import { dovralSettings } from './dovralSettings';
import { gatewayDetails } from './gatewayDetails';
import { gatewayInstallationMode } from './gatewayInstallationMode';
import { guestUsersList } from './guestUsersList';
import { installation } from './installation';
import { installationGuide } from './installationGuide';
import { instruction } from './instruction';
import { invitationCode } from './invitationCode';
import { ioModule } from './ioModule';
import { keychain } from './keychain';
import { login } from './login';
import { mapView } from './mapView';
import { marketplace } from './marketplace';
import { organizationOwnerData } from './organizationOwnerData';
import { ownerData } from './ownerData';
import { pairingInstruction } from './pairingInstruction';
import { registrationChoice } from './registrationChoice';
import { resetPassword } from './resetPassword';
import { ruleDetails } from './ruleDetails';
import { scanInvitationQRCode } from './scanInvitationQRCode';
import { selectCustomer } from './selectCustomer';
import { services } from './services';
import { settings } from './settings';

/**
 * Shorthand entries make the import name the first key of a text's path, so renaming an import
 * also changes that path: the title of the device list is devices.devicesList.title below this
 * object. There is no type annotation here, so the type is inferred from the members, and the
 * comparison with English happens in the tables that declare it. The entries refer to the imported
 * objects themselves, not to copies. Their order differs from the alphabetical imports, which has
 * no effect on lookup by key. pairingInstruction here is separate from the group of the same name
 * inside devices.
 */
export const screens = {
  login,
  registrationChoice,
  customerPassword,
  scanInvitationQRCode,
  invitationCode,
  resetPassword,
  createCustomer,
  selectCustomer,
  addressDetails,
  accountCreated,
  installation,
  dashboard,
  devices,
  services,
  settings,
  deviceDetails,
  installationGuide,
  mapView,
  ownerData,
  automation,
  pairingInstruction,
  marketplace,
  ruleDetails,
  dovralSettings,
  alarmTagScanner,
  guestUsersList,
  ioModule,
  gatewayInstallationMode,
  gatewayDetails,
  instruction,
  organizationOwnerData,
  doorlockDetailsRedirectDialog,
  keychain,
  dashboardTypeChoice,
  aubrel,
  dorrant,
  dorrantProfile,
  alarmSettings,
};
