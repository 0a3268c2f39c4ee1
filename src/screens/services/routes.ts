/*
 * Declares the parameters of the service routes and maps their names to screens that are imported
 * on demand. The type part extends the shared `Routes` interface by declaration merging, so the
 * names and parameters are known wherever routes are typed. The sign-up screens form a map of
 * their own, which `ServicesScreens` spreads in.
 */
import type { ArcContact } from '#/core/api/requests';
import { type RouteMap, switchOf } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';
import type { InstallationFlowParams } from '#/core/navigation/routes';
import { AMSScreens } from './access/routes';

declare module '#/core/navigation/routes' {
  interface Routes {
    Services: undefined;

    /**
     * The parameters may be left out, as `useOpenArc` does when it opens a member's ARC screen.
     */
    ARC: InstallationFlowParams | undefined;
    CodeWord: InstallationFlowParams | undefined;
    /** Edits `contact`, or adds one. */
    EmergencyContact: (InstallationFlowParams & { contact?: ArcContact }) | undefined;
    EmergencyDoorCode: undefined;
    BrostalServices: { serviceType: 'remoteConnection' | 'liveMonitoring' };

    EzvizServiceScreensNavigator: undefined;
    EzvizSignIn: undefined;
    EzvizCameraList: undefined;
    EzvizServiceSettings: undefined;
  }
}

export const ServicesTab = onDemand(() => import('./list/ServicesList'), 'ServicesList');

/** Also steps of an installation, so every stack with `InstallationScreens` holds them. */
export const ArcSignUpScreens = {
  ARC: onDemand(() => import('./arc/EnableARC'), 'EnableARC'),
  CodeWord: onDemand(() => import('./arc/CodeWord'), 'CodeWord'),
  EmergencyContact: onDemand(() => import('./arc/EmergencyContact'), 'EmergencyContact'),
} satisfies RouteMap;

/**
 * `satisfies` checks the map against `RouteMap` yet keeps its exact keys, which the screen tour's
 * type is derived from. The two screens inside `switchOf` sit under one route of this map.
 */
export const ServicesScreens = {
  ...ArcSignUpScreens,
  EmergencyDoorCode: onDemand(() => import('./arc/EmergencyDoorCode'), 'EmergencyDoorCode'),
  BrostalServices: onDemand(() => import('./partner/BrostalService'), 'BrostalService'),
  ...AMSScreens,
  EzvizServiceScreensNavigator: switchOf({
    EzvizSignIn: onDemand(() => import('./cameras/EzvizSignIn'), 'EzvizSignIn'),
    EzvizCameraList: onDemand(() => import('./cameras/EzvizCameraList'), 'EzvizCameraList'),
  }),
  EzvizServiceSettings: onDemand(() => import('./cameras/EzvizServiceSettings'), 'EzvizServiceSettings'),
} satisfies RouteMap;
