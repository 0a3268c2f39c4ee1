import type { Tour } from '#/testing/tour';
import type { KeychainScreens } from './routes';

const resident = { as: 'resident', edition: 'olsvane' } as const;
const unit = { ...resident, params: { housingUnitId: 'unit-304' } };

export const tour: Tour<typeof KeychainScreens> = {
  UserManagement: resident,
  HousingUnitDetails: unit,
  AccessPoints: unit,
  AMSDevice: {
    ...resident,
    params: { externalDeviceId: 'building-lock-1', accessPointId: 'building-point-1', name: 'Main entrance' },
  },
  HousingUnitUser: unit,
};
