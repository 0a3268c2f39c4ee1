import type { RouteMap } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';
import type { InstallationFlowParams } from '#/core/navigation/routes';
import type { InstallationAddress } from './state/areas';

export type PartnerParams = { installationCountry?: string; partnerNumberCode?: number };
/** With `organizationId`, an existing organization is shown instead of the installation step. */
export type OwnerOrganizationParams = PartnerParams & {
  organizationId?: string;
  readOnly?: boolean;
  noHeader?: boolean;
};

declare module '#/core/navigation/routes' {
  interface Routes {
    PartnerCode: undefined;
    InstallationCountry: undefined;
    SelectLocationType: PartnerParams | undefined;
    OwnerOrganizationData: OwnerOrganizationParams | undefined;
    LocationMap: undefined;
    AddressDetails: { address?: Partial<InstallationAddress> } | undefined;
    GatewayInstructions: InstallationFlowParams | undefined;
    ScanGatewayQRCode: InstallationFlowParams | undefined;
    GatewaySerialNumber: InstallationFlowParams | undefined;
    GatewayInstallationMode: (InstallationFlowParams & { supportCertifiedMode?: boolean }) | undefined;
    InstallationComplete: undefined;
  }
}

/** Also the "OwnerInfo" tab of a community location's details. */
export const OwnerOrganizationData = onDemand(
  () => import('./organization/OwnerOrganizationData'),
  'OwnerOrganizationData',
);

/** Merged into the signed-in, technician and dashboard-type-choice stacks. */
export const InstallationScreens = {
  PartnerCode: onDemand(() => import('./partner/PartnerCode'), 'PartnerCode'),
  SelectLocationType: onDemand(() => import('./location/SelectLocationType'), 'SelectLocationType'),
  LocationMap: onDemand(() => import('./location/LocationMap'), 'LocationMap'),
  AddressDetails: onDemand(() => import('./location/AddressDetails'), 'AddressDetails'),
  LocationHolderData: onDemand(() => import('./LocationHolderData'), 'LocationHolderData'),
  GatewayInstructions: onDemand(() => import('./gateway/GatewayInstructions'), 'GatewayInstructions'),
  ScanGatewayQRCode: onDemand(() => import('./gateway/ScanGatewayQRCode'), 'ScanGatewayQRCode'),
  GatewaySerialNumber: onDemand(() => import('./gateway/GatewaySerialNumber'), 'GatewaySerialNumber'),
  GatewayInstallationMode: onDemand(() => import('./gateway/GatewayInstallationMode'), 'GatewayInstallationMode'),
  OwnerOrganizationData,
  InstallationCountry: onDemand(() => import('./partner/InstallationCountry'), 'InstallationCountry'),
  InstallationComplete: onDemand(() => import('./InstallationComplete'), 'InstallationComplete'),
} satisfies RouteMap;
