// The keychain's data: the resident's apartment, the keyholder's office, and the building's common doors and housing unit.
import type { Fields } from '../router';
import { isLock, modelOf } from './devices';
import { address, floors, install, member, newGateway, newHome, roomsOf } from './homes';
import type { Home, State } from './state';

/**
 * Shared by the apartment's home and, through `doorAddress`, by the common doors and the housing
 * unit, so a change here moves them all together.
 */
const buildingAddress = address('Havnegata', '7');
/** As the keychain's doors and housing units have it. */
const doorAddress = {
  street: buildingAddress.street,
  streetNumber: buildingAddress.number,
  postalCode: buildingAddress.zipCode,
  city: buildingAddress.city,
  countryCode: buildingAddress.countryCode,
};

/** Installs a lock, for which the user has a door code, and an IO module. */
function addDoors(home: Home, userId: string, lockName: string, moduleName: string) {
  // Only the first room of the first floor is used, so callers must fill `home.location.children`
  // first. With no room the loop skips both models and the home comes back without doors.
  const [room] = roomsOf(home);
  for (const [key, name] of Object.entries({ TESSVOLD_TOUCH: lockName, DIOZB110_IO_MODULE_DEVELCO: moduleName })) {
    const model = modelOf(key);
    if (!model || !room) continue;
    // `newDevice` spreads these fields last, so `settings` replaces the default settings as a
    // whole. A lock therefore passes none and keeps its defaults, while the module shows `name`
    // both as its own name and as that of its first output.
    const own = isLock(model) ? {} : { settings: { iomodule: { outputName1: name, outputName2: 'Light' } } };
    const { id: deviceId } = install(home, model, room.id, { name, manualName: true, ...own });
    const access = { deviceId, userId, type: 'pin', partOfAlarmSystem: false, value: '5555' };
    // The key joins device, user and access type, so a user has at most one PIN entry per lock.
    // The IO module gets no entry.
    if (isLock(model)) home.accesses[`${deviceId}:${userId}:pin`] = access;
  }
  return home;
}

export function apartment() {
  const home = newHome('apartment', 'Apartment 304', {
    gateway: newGateway('apartment'),
    members: { resident: member('APARTMENT_RESIDENT', null) },
    place: { locationType: 'APARTMENT', address: buildingAddress },
  });
  // Has to come before `addDoors`, which installs into the first of these rooms, the entrance.
  home.location.children = floors('apartment', { '3': ['[default]entrance', '[default]kitchen'] });
  return addDoors(home, 'resident', 'My door', 'My storeroom');
}

/** Private doors whose details open from the keychain, which those of an apartment role do not. */
export function office() {
  const home = newHome('office', 'Harbour Office', {
    gateway: newGateway('office'),
    members: { keyholder: member('ADMIN') },
    place: { locationType: 'OFFICE_BUILDING', address: address('Havnegata', '3') },
  });
  home.location.children = floors('office', { '0': ['[default]entrance'] });
  return addDoors(home, 'keyholder', 'Office door', 'Garage gate');
}

const doors: Fields[] = [
  { name: 'Main entrance', barrierType: 'DOOR', floor: '0', locationRoomName: '[default]entrance' },
  { name: 'Parcel box', barrierType: 'BOX', floor: '0', locationRoomName: 'Hall' },
  {
    name: 'Gate of the underground car park, north side',
    barrierType: 'GATE',
    floor: '-1',
    locationRoomName: 'Car park',
  },
];
/**
 * Moves `floor` from the door into its address and numbers the ids from 1: "Main entrance", at
 * index 0, becomes `building-door-1` with `building-lock-1` and `building-point-1`. Reordering
 * `doors` thus changes the ids.
 */
const point = ({ floor, ...door }: Fields, index: number) => ({
  ...door,
  id: `building-door-${index + 1}`,
  name: String(door.name),
  address: { ...doorAddress, floor },
  organizationProfileName: 'Harbour Housing',
  accessDevice: { externalDeviceId: `building-lock-${index + 1}`, accessPointId: `building-point-${index + 1}` },
});
const person = (id: string, firstName: string, phoneNumber: string, userRole: string, accessPointIds: string[]) => ({
  id,
  firstName,
  lastName: 'Berg',
  email: `${id}@example.com`,
  countryCode: 'NO',
  phoneNumber,
  userRole,
  accessPointIds,
});

export function building(): Pick<State, 'commonDoors' | 'housingUnits'> {
  const points = doors.map(point);
  const byId = <T extends { id: string }>(list: T[]) => Object.fromEntries(list.map((one) => [one.id, one]));
  // Keeps the order of `doors`, so `ids.slice(0, 1)` below gives Jon the main entrance alone,
  // while Rita and Siri get all three.
  const ids = points.map(({ id }) => id);
  const users = [
    person('resident', 'Rita', '40000022', 'OWNER', ids),
    person('member-1', 'Jon', '40000030', 'USER', ids.slice(0, 1)),
    person('super', 'Siri', '40000003', 'SUPER_USER', ids),
  ];
  const unit = { id: 'unit-304', name: 'Apartment 304', organizationName: 'Harbour Housing' };
  // The same points are listed twice: as common doors they carry the ids of their users and an
  // online flag, and in the housing unit they stand bare, tied to people by each person's
  // `accessPointIds`. The ids in `users` have to match those given to `person`.
  return {
    commonDoors: byId(points.map((one) => ({ ...one, users: ['resident', 'super'], online: true }))),
    housingUnits: byId([
      { ...unit, address: { ...doorAddress, floor: '3' }, users: byId(users), accessPoints: byId(points) },
    ]),
  };
}
