import { accountCreated } from './accountCreated';
import { addressDetails } from './addressDetails';
import { alarmTagScanner } from './alarmTagScanner';
import { createCustomer } from './createCustomer';
import { customerPassword } from './customerPassword';
import { dashboardTypeChoice } from './dashboardTypeChoice';
import { deviceDetails } from './deviceDetails';
import { doorlockDetailsRedirectDialog } from './doorlockDetailsRedirectDialog';
import { dovralSettings } from './dovralSettings';
import { guestUsersList } from './guestUsersList';
import { installation } from './installation';
import { installationGuide } from './installationGuide';
import { instruction } from './instruction';
import { invitationCode } from './invitationCode';
import { keychain } from './keychain';
import { login } from './login';
import { mapView } from './mapView';
import { pairingInstruction } from './pairingInstruction';
import { registrationChoice } from './registrationChoice';
import { resetPassword } from './resetPassword';
import { scanInvitationQRCode } from './scanInvitationQRCode';
import { selectCustomer } from './selectCustomer';
import { settings } from './settings';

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
  settings,
  deviceDetails,
  installationGuide,
  mapView,
  pairingInstruction,
  dovralSettings,
  alarmTagScanner,
  guestUsersList,
  instruction,
  doorlockDetailsRedirectDialog,
  keychain,
  dashboardTypeChoice,
};
