/*
 * Checks what a save sends and how taking over an existing access point is undone. The save cases
 * run a record through the form's mapping and then compare the payload of the returned action, so
 * mapping and saving are tested as one path. The expected objects leave out fields that are
 * undefined, because `toEqual` treats those as absent.
 */
import { expect, test } from 'vitest';
import type { AmsAccessPoint } from '#/core/api/records';
import { mapAccessPointToFormValues, saveAccessPoint, undoAdoption } from './form';

const device = { id: 'lock', modelId: 'model', name: 'Front lock', manualName: true, locationId: 'hall' };
const homeAddress = { street: 'Main', number: '1', zipCode: '0150', city: 'Oslo', latitude: '59.9', longitude: '10.7' };
const location = {
  id: 'home',
  name: 'Home',
  address: homeAddress,
  children: [{ id: 'floor', name: '2', children: [{ id: 'hall', name: 'Hall' }] }],
};
/**
 * It has no device, so a save binds one. Its latitude "0" is a non-empty string, so `||` keeps it
 * instead of taking the home's 59.9, and only then does the conversion to a number turn it into
 * undefined.
 */
const free: AmsAccessPoint = {
  amsId: 'point',
  externalId: 'E-1',
  name: 'Gate',
  description: 'At the back',
  commonDoor: false,
  accessType: 'PUBLIC',
  barrierType: 'GATE',
  address: { street: 'Bay', number: '7', zipCode: '5003', floor: '0', roomName: 'Yard', latitude: '0' },
};
const valuesOf = (point?: AmsAccessPoint) => mapAccessPointToFormValues(point, device, location);

/**
 * An update sends only street and number from the address, next to floor, room and position, so
 * the point's zip code 5003 is not expected here.
 */
const update = {
  name: 'Gate',
  description: 'At the back',
  commonDoor: false,
  accessType: 'PUBLIC',
  barrierType: 'GATE',
  // Latitude "0" counts as unknown; the missing longitude is the home's.
  address: { floor: '0', roomName: 'Yard', street: 'Bay', number: '7', longitude: '10.7' },
  amsOrganizationProfileId: 'profile',
};
/**
 * The settings that neither the device nor the home supplies are the edition's default values, so
 * changing those defaults changes this expectation.
 */
const create = {
  externalId: '',
  deviceId: 'lock',
  name: 'Front lock',
  description: '',
  commonDoor: true,
  accessType: 'RESTRICTED',
  barrierType: 'DOOR',
  address: { ...homeAddress, countryCode: '' },
  amsId: 'profile',
};

// The second and third rows differ only in `device`: a point that already has one gets no
// `deviceId` in its update.
test.each([
  ['creates', undefined, { payload: create }],
  ['binds the device to a free access point', free, { amsId: 'point', payload: { ...update, deviceId: 'lock' } }],
  ['edits without binding again', { ...free, device }, { amsId: 'point', payload: update }],
])('a save %s', (_, point, expected) => {
  const target = { locationId: 'home', amsOrganizationProfileId: 'profile', deviceId: 'lock', point };
  expect(saveAccessPoint(valuesOf(point), target).payload).toEqual({ locationId: 'home', ...expected });
});

// The name differs from the adopted "Gate", so it stays. The description still equals the adopted
// "At the back", so it returns to "Typed before".
test('undoing an adoption keeps what was typed before it and after it', () => {
  const before = { ...valuesOf(), description: 'Typed before' };
  const after = valuesOf(free);
  const values = { ...after, name: 'Typed after' };
  expect({ ...values, ...undoAdoption(values, { before, after }) }).toEqual({ ...before, name: 'Typed after' });
});
