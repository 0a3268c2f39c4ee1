import { afterEach, expect, test } from 'vitest';
import { EditionConfig } from '#/core/config';
import { selectLocationReady } from './readiness';
import { initialState, type WithHomes } from './state';

const original = { ...EditionConfig };
afterEach(() => void Object.assign(EditionConfig, original));

const member = { arcServiceStatus: 'enabled', arcMembershipStatus: 'ACTIVE' };
const unread = { arcMembershipStatus: 'NOT_REGISTERED' };
const noMember = { ...unread, arcStatusRead: true };
const noPin = { rootLocations: [{ locationId: 'villa' }] };

test.each<{ when: string; ready: boolean; home?: object; homes?: object; edition?: object }>([
  { when: 'all is in order', ready: true },
  { when: 'no home is selected', ready: false, homes: { selectedRootId: null } },
  { when: 'there is no gateway', ready: false, home: { gateway: null } },
  { when: 'the gateway is offline', ready: false, home: { gateway: { online: false } } },
  { when: 'a required membership is missing', ready: false, home: noMember },
  { when: 'the membership has not been read', ready: true, home: unread },
  { when: 'an optional membership is missing', ready: true, home: { ...noMember, arcServiceStatus: 'optional' } },
  { when: 'the edition has no alarm centre', ready: true, home: noMember, edition: { arcEnabled: false } },
  { when: 'the PIN is missing', ready: false, homes: noPin },
  { when: 'the home is not listed', ready: false, homes: { rootLocations: [{ locationId: 'x', hasAlarmPin: true }] } },
  { when: 'the edition needs no PIN', ready: true, homes: noPin, edition: { alarmPinRequired: false } },
  { when: 'the edition has no alarm', ready: true, homes: noPin, edition: { alarmEnabled: false } },
])('ready is $ready when $when', ({ ready, home, homes, edition }) => {
  Object.assign(EditionConfig, { arcEnabled: true, alarmEnabled: true, alarmPinRequired: true }, edition);
  const state = {
    homes: {
      ...initialState,
      selectedRootId: 'villa',
      rootLocations: [{ locationId: 'villa', hasAlarmPin: true }],
      locations: { villa: { gateway: { online: true }, ...member, ...home } },
      ...homes,
    },
  };
  expect(selectLocationReady(state as unknown as WithHomes)).toBe(ready);
});
