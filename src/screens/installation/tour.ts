import type { Tour } from '#/testing/tour';
import type { InstallationScreens } from './routes';

export const tour: Tour<typeof InstallationScreens> = {
  PartnerCode: {},
  SelectLocationType: {},
  LocationMap: {},
  AddressDetails: {},
  LocationHolderData: {},
  GatewayInstructions: {},
  ScanGatewayQRCode: {},
  GatewaySerialNumber: {},
  GatewayInstallationMode: {},
  OwnerOrganizationData: {},
  InstallationCountry: {},
  InstallationComplete: {},
};
