import type { Step, Tour } from '#/testing/tour';
import type { DoorLockScreens } from './routes';

const texts = 'screens.deviceDetails.doorLock.accessManagement';
const lock = { id: 'villa-yaledoorman-1', rootLocationId: 'villa' };
const fingerLock = { ...lock, id: 'villa-grovantfinger-1' };
const open = (id: string): Step[] => [{ navigate: 'DoorLock', params: { id } }];
const askForCode = (supportedCodeLengths: number[]): Step[] => [
  { dispatch: { type: 'DoorLock/SHOW_DOOR_CODE_INPUT', payload: { id: 'tour', supportedCodeLengths } } },
];
const withFeatures = (features: object) => ({ homes: { villa: { devices: { [lock.id]: { features } } } } });

export const tour: Tour<typeof DoorLockScreens> = {
  DoorLock: [
    { params: { id: lock.id } },
    { variant: 'offline', params: { id: 'villa-yaledoorman-2' } },
    { variant: 'code of one length', params: { id: lock.id }, steps: askForCode([6]) },
    { variant: 'code of several lengths', params: { id: lock.id }, steps: askForCode([4, 5, 6]) },
    {
      variant: 'secure, state unknown',
      params: { id: lock.id },
      backend: withFeatures({ lock: null, report: { states: { securesensor: { value: true } } } }),
    },
    {
      variant: 'keychain',
      as: 'keyholder',
      edition: 'olsvane',
      via: [{ dispatch: { type: 'Home/Locations/SWITCH_ROOT_LOCATION', payload: null } }],
      params: { id: 'office-grovantcode-1' },
    },
  ],
  HingeDirectionSettings: { via: open('villa-idlock-1') },
  AccessActivity: { via: open(lock.id) },
  DoorLockAccessManagementNavigator: { params: lock, screens: { DoorLockAppUsers: {}, DoorLockGuestUsers: {} } },
  CreateDoorCode: [
    { params: { ...lock, userId: 'user', editMode: true } },
    { variant: 'guest', params: { ...fingerLock, userId: 'villa-guest-1' }, steps: [{ press: { text: 'save' } }] },
  ],
  ManageUserAccess: [
    { params: { ...lock, userId: 'owner' } },
    { variant: 'no access', params: { ...fingerLock, userId: 'anna' } },
    {
      variant: 'enrolment',
      params: { ...fingerLock, userId: 'anna' },
      steps: [{ press: { text: `${texts}.createFingerprint` } }],
    },
  ],
};
