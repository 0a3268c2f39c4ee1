import type { RouteMap } from '#/core/navigation/navigators';
import { placeholder } from '#/screens/placeholder';
import type { InstallationAddress } from './state';

/** For screens that serve both as installation steps and on their own. */
export type InstallationFlowParams = {
  /** Opened as a step: the header's close icon cancels the installation. */
  isInstallationFlow?: boolean;
  /** Finishes the selected home instead of creating one. */
  isInstallationResumed?: boolean;
};
type PartnerParams = { installationCountry?: string; partnerNumberCode?: number };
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
export const OwnerOrganizationData = placeholder('OwnerOrganizationData');

/** Merged into the signed-in, technician and dashboard-type-choice stacks. */
export const InstallationScreens = {
  PartnerCode: placeholder('PartnerCode'),
  SelectLocationType: placeholder('SelectLocationType'),
  LocationMap: placeholder('LocationMap'),
  AddressDetails: placeholder('AddressDetails'),
  LocationHolderData: placeholder('LocationHolderData'),
  GatewayInstructions: placeholder('GatewayInstructions'),
  ScanGatewayQRCode: placeholder('ScanGatewayQRCode'),
  GatewaySerialNumber: placeholder('GatewaySerialNumber'),
  GatewayInstallationMode: placeholder('GatewayInstallationMode'),
  OwnerOrganizationData,
  InstallationCountry: placeholder('InstallationCountry'),
  InstallationComplete: placeholder('InstallationComplete'),
} satisfies RouteMap;
