import type { RouteMap } from '#/core/navigation/navigators';
import { placeholder } from '#/screens/placeholder';

export type ServiceAccessAddress = Partial<
  Record<'street' | 'streetNumber' | 'postalCode' | 'floor' | 'city' | 'countryCode', string>
>;
export type ServiceAccessContact = Record<'firstName' | 'lastName' | 'countryCode' | 'phoneNumber', string>;

declare module '#/core/navigation/routes' {
  interface Routes {
    Dorrant: { fetchOnInitialization?: boolean; message?: string | null } | undefined;
    DorrantProfile: { profileId?: string } | undefined;
    SelectCommonDoors: undefined;
    /** The address and contact forms return their result in `address` and `contacts`. */
    ServiceAccess:
      | { dorrantServiceAccessId?: string; address?: ServiceAccessAddress; contacts?: ServiceAccessContact[] }
      | undefined;
    ServiceAccessAddress: { address?: ServiceAccessAddress } | undefined;
    ServiceAccessContactPerson: { contacts?: ServiceAccessContact[]; isNewPerson?: boolean; contactIndex?: number };
  }
}

export const DorrantScreens = {
  Dorrant: placeholder('Dorrant'),
  DorrantProfile: placeholder('DorrantProfile'),
  SelectCommonDoors: placeholder('SelectCommonDoors'),
  ServiceAccess: placeholder('ServiceAccess'),
  ServiceAccessAddress: placeholder('ServiceAccessAddress'),
  ServiceAccessContactPerson: placeholder('ServiceAccessContactPerson'),
} satisfies RouteMap;
