import type { Tour } from '#/testing/tour';
import type { InstallationScreens } from './routes';

const address = { street: 'Storgata', number: '12', zipCode: '0155', city: 'Oslo', countryCode: 'NO' };
const holder = { firstName: 'Kari', lastName: 'Nordmann', email: 'kari@example.com', phone: '40000001' };

export const tour: Tour<typeof InstallationScreens> = {
  PartnerCode: [{}, { variant: 'five digits', edition: 'hiverd' }],
  SelectLocationType: { as: 'tech', edition: 'grovant' },
  LocationMap: [{}, { variant: 'hybrid', steps: [{ press: { text: 'accessibility.mapLayers' } }] }],
  AddressDetails: [{ params: { address } }, { variant: 'empty' }],
  LocationHolderData: [
    { as: 'tech', edition: 'grovant', params: { isAdmin: true } },
    { variant: 'invitation', params: { userId: 'harbour-invitation-1', initialValues: holder } },
  ],
  GatewayInstructions: {},
  ScanGatewayQRCode: {},
  GatewaySerialNumber: {},
  GatewayInstallationMode: [
    {},
    { variant: 'confirmation', params: { supportCertifiedMode: true }, steps: [{ press: { text: 'next' } }] },
  ],
  OwnerOrganizationData: [
    { as: 'tech', edition: 'grovant' },
    { variant: 'view', params: { organizationId: 'organization-demo' } },
  ],
  InstallationCountry: { as: 'tech', edition: 'grovant' },
  InstallationComplete: [{}, { variant: 'with devices', edition: 'hiverd' }],
};
