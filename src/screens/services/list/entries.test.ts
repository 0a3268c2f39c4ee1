/*
 * Tests which services `listContent` shows, in what order, and where a tap leads. Each case lays a
 * few edition settings and state fields over common defaults and is compared with one line of
 * text, such as 'arc>arc varnikNo>page'.
 */
import { expect, test, vi } from 'vitest';
import type { LocationService } from '#/core/api/records';
import { EditionConfig } from '#/core/config';
import { type ListState, listContent } from './entries';

const services = (status: string) =>
  ['AMS_SERVICE', 'CAMERA_EZVIZ', 'AUBREL'].map((name) => ({ name, status })) as LocationService[];
const villa = { hasHome: true, keychain: false, role: 'OWNER', services: services('ENABLED'), isArcMember: true };
const noHome = { hasHome: false, role: undefined, services: undefined, isArcMember: false };
const profiles = [{ name: 'PRIVATE_PROFILES', enabled: true }];

/**
 * Names only what the case depends on; settings left out here come from the `EditionConfig` of the
 * test run.
 */
const varnik = { env: 'varnik' };
const brostal = { env: 'brostal', arcEnabled: false };
const olsvane = {
  env: 'olsvane',
  arcEnabled: false,
  amsServiceEnabled: true,
  hasMultipleEms: true,
  movrasenServiceEnabled: true,
};
const ketorin = { env: 'ketorin', arcEnabled: false, aubrelEnabled: true };

/** The placeholder, or each entry with where a tap leads. */
function shown(edition: object, state: object) {
  const opened = vi.fn();
  const content = listContent(
    { ...villa, globalServices: [], ...state } as ListState,
    { ...EditionConfig, ...edition },
    {
      navigate: opened,
      // Records a fixed word instead of the address, so the cases tell that a page opens but not
      // which one.
      openPage: () => opened('page'),
      openArc: () => opened('arc'),
    },
  );
  if ('placeholder' in content) return content.placeholder;
  // The tap must come right before `lastCall` is read, as all entries share one mock. An entry
  // without `onPress` yields its bare key, so 'arc' means shown but not tappable.
  const entries = [...content.available, ...content.unavailable].map(({ key, onPress }) => {
    onPress?.();
    return onPress ? `${key}>${opened.mock.lastCall?.[0]}` : key;
  });
  return entries.join(' ');
}

const later = 'servicesAvailableLaterPlaceholderText';
// Cases differ in one respect where possible. An admin who is no arc member gets a plain 'arc',
// and ORDERED cameras lead to EzvizSignIn instead of the camera list. In brostal the last entry is
// from the unavailable group, which the text does not mark.
test.each([
  [varnik, {}, 'arc>arc ezviz>EzvizCameraList varnikNo>page'],
  [varnik, { role: 'USER' }, 'arc ezviz varnikNo>page'],
  [varnik, { role: 'ADMIN' }, 'arc>arc ezviz>EzvizCameraList varnikNo>page'],
  [varnik, { role: 'ADMIN', isArcMember: false, services: services('ORDERED') }, 'arc ezviz>EzvizSignIn varnikNo>page'],
  [varnik, { role: 'TECHNICIAN', isArcMember: false, services: [] }, 'arc>arc varnikNo>page'],
  [varnik, { arcServiceStatus: 'disabled', services: [] }, later],
  [varnik, noHome, 'noLocation'],
  [{ env: 'ustrel', ezvizEnabled: false }, {}, 'arc>arc ustrelMyPages>page'],
  [
    brostal,
    {},
    'remoteConnection>BrostalServices onlineStore>page ezviz>EzvizCameraList liveMonitoring>BrostalServices',
  ],
  [brostal, { services: [] }, later],
  [olsvane, {}, 'accessManagementSystem>AMSOverview ezviz>EzvizCameraList movrasen>page'],
  [
    olsvane,
    { services: services('ORDERED') },
    'accessManagementSystem>AMSPartnerSelection ezviz>EzvizSignIn movrasen>page',
  ],
  [olsvane, { role: 'USER' }, 'accessManagementSystem ezviz movrasen>page'],
  [olsvane, { ...noHome, keychain: true, globalServices: profiles }, later],
  [{ ...olsvane, dorrantEnabled: true }, { ...noHome, keychain: true, globalServices: profiles }, 'dorrant>Dorrant'],
  [ketorin, {}, 'ezviz>EzvizCameraList aubrel>AubrelServiceDetails'],
  [ketorin, { services: [] }, 'aubrel>AubrelEnableService'],
])('the list, case %#', (edition, state, expected) => {
  expect(shown(edition, state)).toBe(expected);
});
