import type { DeviceRecord } from '#/core/api/records';
import type { ArcContact } from '#/core/api/requests';
import { type RouteMap, stack, switchOf } from '#/core/navigation/navigators';
import type { InstallationFlowParams } from '#/screens/installation/routes';
import { placeholder, tabPlaceholder } from '#/screens/placeholder';

/** The confirmed partner, passed from screen to screen until the home stores it. */
type AmsPartnerParams = { amsOrganizationProfileId?: string; emsName?: string };
export type AmsAddress = Record<'street' | 'number' | 'zipCode' | 'city' | 'countryCode', string>;
export type AmsCoordinates = { latitude: number; longitude: number };

declare module '#/core/navigation/routes' {
  interface Routes {
    Services: undefined;

    ARC: InstallationFlowParams | undefined;
    CodeWord: InstallationFlowParams | undefined;
    /** Edits `contact`, or adds one. */
    EmergencyContact: (InstallationFlowParams & { contact?: ArcContact }) | undefined;
    EmergencyDoorCode: undefined;
    BrostalServices: { serviceType: 'remoteConnection' | 'liveMonitoring' };

    AMSOverview: AmsPartnerParams | undefined;
    AMSSelectDevice: (AmsPartnerParams & { replacingDevice?: boolean }) | undefined;
    /** Edits the access point `amsId`, or creates one. */
    AMSEnableDevice: AmsPartnerParams & { device: DeviceRecord; amsId?: string; replacingDevice?: boolean };
    AMSAddressForm: { values: AmsAddress; onSubmitForm: (values: AmsAddress) => void };
    AMSCoordinates: { coordinates: Partial<AmsCoordinates>; onSubmit: (coordinates: AmsCoordinates) => void };
    AMSSelectAccessPoint: { device: DeviceRecord; amsOrganizationProfileId?: string };
    AMSPartnerSelection: undefined;
    ChoosePartner: undefined;
    ConfirmPartner: { amsOrganizationProfileId: string; emsName?: string; organizationName: string };

    EzvizServiceScreensNavigator: undefined;
    EzvizSignIn: undefined;
    EzvizCameraList: undefined;
    EzvizServiceSettings: undefined;
  }
}

export const ServicesTab = tabPlaceholder('Services');

/** Also steps of an installation, so every stack with `InstallationScreens` holds them. */
export const ArcSignUpScreens = {
  ARC: placeholder('ARC'),
  CodeWord: placeholder('CodeWord'),
  EmergencyContact: placeholder('EmergencyContact'),
} satisfies RouteMap;

export const ServicesScreens = {
  ...ArcSignUpScreens,
  EmergencyDoorCode: placeholder('EmergencyDoorCode'),
  BrostalServices: placeholder('BrostalServices'),
  AMSOverview: placeholder('AMSOverview'),
  AMSSelectDevice: placeholder('AMSSelectDevice'),
  AMSEnableDevice: placeholder('AMSEnableDevice'),
  AMSAddressForm: placeholder('AMSAddressForm'),
  AMSCoordinates: placeholder('AMSCoordinates'),
  AMSSelectAccessPoint: placeholder('AMSSelectAccessPoint'),
  AMSPartnerSelection: stack({
    ChoosePartner: placeholder('ChoosePartner'),
    ConfirmPartner: placeholder('ConfirmPartner'),
  }),
  EzvizServiceScreensNavigator: switchOf({
    EzvizSignIn: placeholder('EzvizSignIn'),
    EzvizCameraList: placeholder('EzvizCameraList'),
  }),
  EzvizServiceSettings: placeholder('EzvizServiceSettings'),
} satisfies RouteMap;
