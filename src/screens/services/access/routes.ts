import type { DeviceRecord } from '#/core/api/records';
import { type RouteMap, stack } from '#/core/navigation/navigators';
import { placeholder } from '#/screens/placeholder';

/** The confirmed partner, passed from screen to screen until the home stores it. */
type AmsPartnerParams = { amsOrganizationProfileId?: string; emsName?: string };
export type AmsAddress = Record<'street' | 'number' | 'zipCode' | 'city' | 'countryCode', string>;
export type AmsCoordinates = { latitude: number; longitude: number };

declare module '#/core/navigation/routes' {
  interface Routes {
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
  }
}

export const AccessScreens = {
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
} satisfies RouteMap;
