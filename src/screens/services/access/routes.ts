/*
 * Declares the params of the access management screens and maps each screen name to its component.
 * The type declarations extend the app-wide route table, so navigation calls and screen props are
 * checked against them. The partner params recur in several routes because a choice made in the
 * selection has to travel with the user.
 */
import type { AmsAccessPoint, AmsAddress, AmsAvailableDevice } from '#/core/api/records';
import { type RouteMap, stack } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';
import type { Position } from '#/platform/position';

/** The confirmed partner, passed from screen to screen until the home stores it. */
export type AmsPartnerParams = { amsOrganizationProfileId?: string; emsName?: string };

/**
 * Merges into the existing `Routes` interface instead of replacing it. `findProfile` uses the
 * `ConfirmPartner` entry as its return type, so a change there affects the lookup as well.
 */
declare module '#/core/navigation/routes' {
  interface Routes {
    /**
     * Opened without params, the screen data falls back to the profile id stored on the location.
     */
    AMSOverview: AmsPartnerParams | undefined;
    AMSSelectDevice: (AmsPartnerParams & { replacingDevice?: boolean }) | undefined;
    /** Edits the access point `amsId`, or creates one. */
    AMSEnableDevice: AmsPartnerParams & {
      device: AmsAvailableDevice;
      amsId?: string;
      /** The record of `amsId`, for an access point that the home's list may lack. */
      accessPoint?: AmsAccessPoint;
      replacingDevice?: boolean;
    };
    /**
     * The edited values go back through the callback in the params; the same holds for the
     * coordinates below.
     */
    AMSAddressForm: { values: AmsAddress; onSubmitForm: (values: AmsAddress) => void };
    AMSCoordinates: { coordinates: Partial<Position>; onSubmit: (coordinates: Partial<Position>) => void };
    AMSSelectAccessPoint: { device: AmsAvailableDevice; amsOrganizationProfileId?: string };
    AMSPartnerSelection: undefined;
    ChoosePartner: undefined;
    /**
     * The id is required here, unlike in `AmsPartnerParams`, because the lookup either yields a
     * profile or rejects.
     */
    ConfirmPartner: { amsOrganizationProfileId: string; emsName?: string; organizationName: string };
  }
}

/**
 * Both partner steps sit in a nested stack, so going back from `AMSPartnerSelection` leaves them
 * together. `satisfies` checks the map while keeping its exact keys, which the tour's type relies
 * on.
 */
export const AMSScreens = {
  AMSOverview: onDemand(() => import('./AMSOverview'), 'AMSOverview'),
  AMSSelectDevice: onDemand(() => import('./AMSSelectDevice'), 'AMSSelectDevice'),
  AMSEnableDevice: onDemand(() => import('./accessPoint/AMSEnableDevice'), 'AMSEnableDevice'),
  AMSAddressForm: onDemand(() => import('./accessPoint/AMSAddressForm'), 'AMSAddressForm'),
  AMSCoordinates: onDemand(() => import('./accessPoint/AMSCoordinates'), 'AMSCoordinates'),
  AMSSelectAccessPoint: onDemand(() => import('./AMSSelectAccessPoint'), 'AMSSelectAccessPoint'),
  AMSPartnerSelection: stack({
    ChoosePartner: onDemand(() => import('./partner/ChoosePartner'), 'ChoosePartner'),
    ConfirmPartner: onDemand(() => import('./partner/ConfirmPartner'), 'ConfirmPartner'),
  }),
} satisfies RouteMap;
