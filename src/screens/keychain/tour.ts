import type { Step, Tour } from '#/testing/tour';
import type { KeychainScreens } from './routes';

const resident = { as: 'resident', edition: 'olsvane' } as const;
const params = { housingUnitId: 'unit-304' };
const units: Step = { navigate: 'UserManagement' };
const unit = { ...resident, via: [units], params };

export const tour: Tour<typeof KeychainScreens> = {
  UserManagement: resident,
  HousingUnitDetails: unit,
  AccessPoints: unit,
  AMSDevice: {
    ...resident,
    params: {
      externalDeviceId: 'building-lock-1',
      accessPointId: 'building-point-1',
      name: 'Main entrance',
      barrierType: 'DOOR',
      organizationProfileName: 'Harbour Housing',
      locationRoomName: '[default]entrance',
      address: {
        street: 'Havnegata',
        streetNumber: '7',
        postalCode: '0150',
        city: 'Oslo',
        countryCode: 'NO',
        floor: '0',
      },
    },
  },
  HousingUnitUser: [
    unit,
    {
      ...resident,
      variant: 'edit',
      via: [units, { navigate: 'HousingUnitDetails', params }],
      params: { ...params, userId: 'member-1', isEditView: true },
    },
  ],
};
