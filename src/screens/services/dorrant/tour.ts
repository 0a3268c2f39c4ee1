import type { Tour } from '#/testing/tour';
import type { DorrantScreens } from './routes';

export const tour: Tour<typeof DorrantScreens> = {
  Dorrant: {},
  DorrantProfile: {},
  SelectCommonDoors: {},
  ServiceAccess: {},
  ServiceAccessAddress: {},
  ServiceAccessContactPerson: { params: { isNewPerson: true } },
};
