/*
 * Builds the complete starting state of the simulator for a named scenario. The scenario's
 * functions create the homes, and `freshState` then derives alarms, the villa's dashboard and the
 * invitations from whichever homes are there. Accounts, organisations, common doors and housing
 * units are added in every scenario. Additions to the villa's alarm and the owner's account come
 * before the final copy, which cuts the state's ties to the module's tables.
 */
import { apartment, building, office } from './apartment';
import { modelOf, models } from './devices';
import { harbour, harbourInvitations } from './harbour';
import { address, EXIT_TIME, floors, install, member, newAlarm, newGateway, newHome, roomsOf } from './homes';
import { villaLayout } from './layout';
import { people } from './people';
import type { Home, State } from './state';
import { villa, villaActivities } from './villa';

function cabin() {
  const home = newHome('cabin', 'Cabin', {
    gateway: newGateway('cabin', { online: false }),
    members: { owner: member('OWNER') },
    place: {
      locationType: 'SECONDARY_HOME',
      organizationId: 'organization-cabin',
      address: address('Hytteveien', '5', { zipCode: '2640', city: 'Vinstra', latitude: '61.60', longitude: '9.75' }),
    },
  });
  // Both services are only ordered, with no data yet.
  for (const name of ['CAMERA_EZVIZ', 'AMS_SERVICE']) home.services[name] = { name, status: 'ORDERED', data: {} };
  home.location.children = floors('cabin', { '0': ['[default]livingRoom', '[default]bedroom'] });
  // The first room is the living room, and all four devices below go there. They are offline, like
  // the gateway.
  const [room] = roomsOf(home);
  for (const key of [
    'SMSZB120_SMOKE_SENSOR_DEVELCO',
    'MOSZB140_MOTION_SENSOR_MINI_DEVELCO',
    'DANALOCK',
    'GROVANT_CODE_TOUCH',
  ]) {
    const model = modelOf(key);
    if (model && room) install(home, model, room.id, { online: false });
  }
  return home;
}

/** A large home for benchmarks. */
function big() {
  const home = newHome('big', 'Big', { gateway: newGateway('big'), members: { owner: member('OWNER') } });
  // The three floors share these names, but `floors` puts the floor into each id, so the 24 rooms
  // stay distinct, such as `big-floor-0-room-1` and `big-floor-1-room-1`.
  const names = Array.from({ length: 8 }, (_, index) => `Room ${index + 1}`);
  home.location.children = floors('big', { '0': names, '1': names, '2': names });
  const rooms = roomsOf(home);
  // One model for each device type that the catalog marks, so the big home covers the types
  // without near-duplicates.
  const kinds = models.filter(({ kind }) => kind);
  // Both remainders wrap around, which spreads the devices evenly: index 24 is back in the first
  // room, whatever its model. The fallback to the home's id only applies if there are no rooms.
  for (let index = 0; index < 200; index += 1) {
    const model = kinds[index % kinds.length];
    if (model) install(home, model, rooms[index % rooms.length]?.id ?? 'big');
  }
  // Varies plug, value, day and hour with the index. Rule 1 turns plug 2 off on day 1 at 1:00, and
  // rule 8 turns plug 1 on on day 1 at 8:00. The device ids follow the pattern of `install`.
  for (let index = 1; index <= 40; index += 1) {
    const action = {
      deviceId: `big-smartplug-${(index % 8) + 1}`,
      feature: 'smartplug',
      state: 'onoff',
      value: index % 2 === 0,
    };
    home.rules[`big-rule-${index}`] = {
      id: `big-rule-${index}`,
      ruleType: 'DEVICE_ON_OFF',
      name: `Rule ${index}`,
      enabled: true,
      stopOnError: false,
      rules: [{ conditions: [{ days: [index % 7] }], triggers: [{ hour: index % 24, minutes: 0 }], actions: [action] }],
    };
  }
  return home;
}

const organization = {
  id: 'organization-demo',
  name: 'Harbour Housing',
  organizationNumber: '999888777',
  country: 'NO',
  email: 'office@example.com',
  phone: '40000004',
  phoneCountryCode: 'NO',
  amsOrganizationProfileId: 'profile-demo',
};

/** Has no access management profile yet. */
const cabinOrganization = {
  ...organization,
  id: 'organization-cabin',
  name: 'Mountain Cabins',
  organizationNumber: '999888666',
  amsOrganizationProfileId: undefined,
};

/** Arming takes the PIN, and is refused until the gateway's log has been read. */
const certified = (home: Home): Home => ({ ...home, location: { ...home.location, isCertifiedMode: true } });

/**
 * Functions, not ready homes, so that each call builds new objects with current times and only for
 * the scenario asked for.
 */
const scenarios = {
  demo: () => [villa(), cabin(), apartment(), office(), harbour()],
  certified: () => [certified(villa()), cabin()],
  big: () => [big()],
};
export type Scenario = keyof typeof scenarios;
/**
 * Checks own keys only, so an inherited name such as "toString" is refused.
 */
export const isScenario = (name: string): name is Scenario => Object.hasOwn(scenarios, name);

export function freshState(scenario: Scenario = 'demo'): State {
  const homes = scenarios[scenario]();
  // Makes a record with one entry per home, keyed by the home's id. With `newAlarm`, every home
  // gets an alarm object of its own.
  const byId = <T>(of: (home: Home) => T) => Object.fromEntries(homes.map((home) => [home.location.id, of(home)]));
  const alarm = byId(newAlarm);
  // The `big` scenario has no villa, hence the check. The same goes for the dashboard below.
  if (alarm.villa) alarm.villa.activities = villaActivities();
  const accounts = people();
  const demoHome = homes.find(({ location }) => location.id === 'villa');
  if (demoHome && accounts.users.owner) accounts.users.owner.dashboard = { villa: villaLayout(demoHome) };
  // A copy, so that patches of a state do not change the tables it is made from.
  return structuredClone({
    created: 0,
    exitTime: EXIT_TIME,
    tokenLife: 3600,
    tokens: {},
    reportTokens: {},
    ...accounts,
    homes: byId((home) => home),
    alarm,
    invitations: alarm.harbour ? harbourInvitations() : {},
    organizations: { [organization.id]: { ...organization }, [cabinOrganization.id]: { ...cabinOrganization } },
    partner: { canPerformInstallation: true, hasMultiplePartners: false, arcServiceStatus: 'optional' },
    ...building(),
    deliveries: {},
  });
}
