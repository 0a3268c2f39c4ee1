/*
 * Declares the parameters of the Dorrant screens and maps each route name to a component that is
 * loaded through a dynamic import. The two parts must name the same screens: the declaration types
 * the `navigate` calls and `route.params`, while the map supplies what is shown.
 */
import type { DorrantAddress, DorrantContact } from '#/core/api/requests';
import type { RouteMap } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';

declare module '#/core/navigation/routes' {
  interface Routes {
    Dorrant: { fetchOnInitialization?: boolean; message?: string | null } | undefined;
    DorrantProfile: { profileId?: string } | undefined;
    SelectCommonDoors: undefined;
    /** The address and contact forms return their result in `address` and `contacts`. */
    ServiceAccess:
      | { dorrantServiceAccessId?: string; address?: DorrantAddress; contacts?: DorrantContact[] }
      | undefined;
    ServiceAccessAddress: { address?: DorrantAddress } | undefined;
    /**
     * Unlike the other routes with parameters, this one does not allow undefined, because its
     * screen destructures `route.params` without a check.
     */
    ServiceAccessContactPerson: { contacts?: DorrantContact[]; isNewPerson?: boolean; contactIndex?: number };
  }
}

/**
 * `satisfies` checks the map but keeps its exact keys, which the tour relies on through `typeof
 * DorrantScreens`.
 */
export const DorrantScreens = {
  Dorrant: onDemand(() => import('./Dorrant'), 'Dorrant'),
  DorrantProfile: onDemand(() => import('./DorrantProfile'), 'DorrantProfile'),
  SelectCommonDoors: onDemand(() => import('./SelectCommonDoors'), 'SelectCommonDoors'),
  ServiceAccess: onDemand(() => import('./ServiceAccess'), 'ServiceAccess'),
  ServiceAccessAddress: onDemand(() => import('./ServiceAccessAddress'), 'ServiceAccessAddress'),
  ServiceAccessContactPerson: onDemand(() => import('./ServiceAccessContactPerson'), 'ServiceAccessContactPerson'),
} satisfies RouteMap;
