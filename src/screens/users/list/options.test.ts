import { expect, test } from 'vitest';
import type { UserLocationRole as Role } from '#/core/enums';
import { isLastAdmin, optionsFor, removalTexts } from './options';
import { apartmentSections, groupPeople, locationSections, type PeopleSection, type Person } from './people';

const person = (id: string, role: Role, more: Partial<Person> = {}): Person => ({ id, role, email: id, ...more });

const tag = 'MANAGE_ALARM_TAG';
test.each<[own: Role | undefined, row: Role, active: string[], invited: string[]]>([
  ['OWNER', 'OWNER', [tag], []],
  ['OWNER', 'TECHNICIAN', [], []],
  ['OWNER', 'ADMIN', [tag, 'EDIT_ROLE', 'DELETE_USER'], ['REVOKE_INVITATION']],
  ['ADMIN', 'USER', [tag, 'EDIT_ROLE', 'DELETE_USER'], ['REVOKE_INVITATION']],
  ['ADMIN', 'APARTMENT_OWNER', ['DELETE_USER'], ['REVOKE_INVITATION']],
  ['TECHNICIAN', 'OWNER', [tag], ['EDIT_OWNER_DATA']],
  ['USER', 'USER', ['DELETE_USER'], ['REVOKE_INVITATION']],
  ['APARTMENT_OWNER', 'APARTMENT_RESIDENT', ['DELETE_USER'], ['REVOKE_INVITATION']],
  ['APARTMENT_RESIDENT', 'APARTMENT_RESIDENT', [], []],
  [undefined, 'USER', [], []],
])('options of %s for %s', (own, row, active, invited) => {
  expect(optionsFor(person('a', row), own, true)).toEqual(active);
  expect(optionsFor(person('a', row), own, false)).toEqual(active.filter((key) => key !== tag));
  expect(optionsFor(person('a', row, { pending: true }), own, true)).toEqual(invited);
});

test.each([
  { type: 'APARTMENT_BUILDING', active: 1, invited: 0, last: true },
  { type: 'OFFICE_BUILDING', active: 0, invited: 1, last: true },
  { type: 'APARTMENT_BUILDING', active: 1, invited: 1, last: false },
  { type: 'APARTMENT_BUILDING', active: 2, invited: 0, last: false },
  { type: 'DETACHED_HOUSE', active: 1, invited: 0, last: false },
] as const)('$active active and $invited invited administrators in $type', ({ type, active, invited, last }) => {
  const admin = person('a', 'ADMIN');
  const people = groupPeople(Array(active).fill(admin), Array(invited).fill(admin), { id: 'me', role: 'OWNER' });
  expect(isLastAdmin(admin, people, type)).toBe(last);
  expect(isLastAdmin(person('u', 'USER'), people, type)).toBe(false);
});

test.each<[Role, boolean, string]>([
  ['APARTMENT_OWNER', true, 'leaveWithApartmentResidentsConfirmationMessage'],
  ['USER', true, 'leaveConfirmationMessage'],
  ['APARTMENT_OWNER', false, 'deleteApartmentResidentConfirmationMessage'],
  ['USER', false, 'deleteUserWithDoorLockAccessConfirmationMessage'],
])('question before removing %s with door access (own row: %s)', (role, own, message) => {
  expect(removalTexts(person('a', role, { hasDoorlockAccess: true }), own)[1]).toBe(message);
});

test('who is listed, and where', () => {
  const resident = (id: string, owner: string) => person(id, 'APARTMENT_RESIDENT', { apartmentResidentOwner: owner });
  const users = [person('a', 'APARTMENT_OWNER'), person('u', 'USER'), resident('r', 'a'), person('t', 'TECHNICIAN')];
  const invitations = [person('b', 'APARTMENT_OWNER'), resident('i', 'c')];
  const as = (role: Role) => groupPeople(users, invitations, { id: 'u', role });
  const ids = (sections: PeopleSection[]) =>
    Object.fromEntries(sections.map(({ key, data }) => [key, data.map(({ id }) => id).join()]));

  expect(ids(locationSections(as('ADMIN'), true))).toEqual({ activeUsers: 't,u,a', invitedUsers: 'b' });
  expect(ids(locationSections(as('USER'), false))).toEqual({ activeUsers: 'u' });
  expect(ids(apartmentSections(as('ADMIN'), 'a', false))).toEqual({ owner: 'a', residentsSectionTitle: 'r' });
  expect(ids(apartmentSections(as('ADMIN'), 'b', true))).toEqual({ owner: 'b', residentsSectionTitle: '' });
  expect(ids(apartmentSections(as('ADMIN'), 'c', false))).toEqual({ owner: '', invitedResidentsSectionTitle: 'i' });
});
