// Builders shared by all demo homes.
import gatewayModel from '../data/gateway.json';
import type { Fields } from '../router';
import { type Model, newDevice, serialNumber } from './devices';
import {
  type Alarm,
  ago,
  type Device,
  type Features,
  type Floor,
  type Gateway,
  type Home,
  type Member,
  now,
} from './state';

const DEMO_PIN = '1234';
export const PIN_ATTEMPTS = 4;
/** The exit delay in seconds; short, to keep demos and tests fast. */
export const EXIT_TIME = 5;
/**
 * Leaving out `pin` gives the demo PIN, whereas an explicit null gives a member without one,
 * because a default only replaces undefined.
 */
export const member = (role: Member['role'], pin: string | null = DEMO_PIN): Member => ({
  role,
  pin,
  tag: false,
  remainingPinAttempts: PIN_ATTEMPTS,
  suspendedUntil: null,
});

/**
 * A function, so that homes do not share the `activities` array or a timestamp.
 */
export const newAlarm = (): Alarm => ({
  state: 'DISARMED',
  timestamp: now(),
  activities: [],
});

/** An address in Oslo, unless `own` names another place. */
export const address = (street: string, number: string, own: Fields = {}) => ({
  street,
  number,
  zipCode: '0150',
  city: 'Oslo',
  country: 'NO',
  countryCode: 'NO',
  latitude: '59.91',
  longitude: '10.75',
  ...own,
});

/**
 * Starts from an empty detached house and lays the caller's fields over it. No field is merged in
 * depth: passing `members`, for instance, sets the whole record.
 */
export function newHome(id: string, name: string, own: Partial<Home> & { place?: Fields } = {}): Home {
  // `place` is taken out because it belongs inside `location`, where it overrides the address and
  // type. Everything else replaces fields of the home itself.
  const { place, ...rest } = own;
  return {
    location: {
      id,
      name,
      address: address('Fjellveien', '12'),
      locationType: 'DETACHED_HOUSE',
      isCertifiedMode: false,
      children: [],
      ...place,
    },
    arcServiceStatus: 'optional',
    members: {},
    gateway: null,
    devices: {},
    accesses: {},
    rules: {},
    groups: {},
    scenes: {},
    guests: {},
    guestHistory: [],
    services: {},
    accessPoints: {},
    aubrelRules: {},
    aubrelAlarms: {},
    aubrelActivities: [],
    arc: null,
    ...rest,
  };
}

/** Builds floors and rooms from their names, with predictable ids. */
export const floors = (homeId: string, plan: Record<string, string[]>): Floor[] =>
  Object.entries(plan).map(([name, rooms]) => {
    // The floor's name is part of the id and rooms are numbered from 1, so the kitchen of the
    // apartment is `apartment-floor-3-room-2`.
    const id = `${homeId}-floor-${name}`;
    return { id, name, children: rooms.map((room, index) => ({ id: `${id}-room-${index + 1}`, name: room })) };
  });
/**
 * Lists rooms floor by floor in plan order. It is empty until `location.children` has been filled.
 */
export const roomsOf = ({ location }: Home) => location.children.flatMap(({ children }) => children);

/** Adds a device to a room, with the id "<home>-<type>-<n>". */
export function install(home: Home, model: Model, locationId: string, own: Partial<Device> = {}) {
  const { id: rootLocationId } = home.location;
  // The number is a count of the devices of this type now in the home, so the first Danalock in
  // the villa is `villa-danalock-1`. Install order therefore decides ids that the dashboard and
  // rules refer to, and removing a device between two installs could make an id repeat.
  const sameType = Object.values(home.devices).filter(({ type }) => type === model.type).length;
  const id = `${rootLocationId}-${model.type}-${sameType + 1}`;
  // The fallback has the same form as the ids from `newGateway`, so it still fits if the gateway
  // is added later under its usual id.
  const gatewayId = home.gateway?.id ?? `${rootLocationId}-gateway`;
  const device = newDevice(id, model, { rootLocationId, locationId, gatewayId }, own);
  // Changes the home that was passed in, and the caller gets the same device object that the home
  // holds.
  home.devices[id] = device;
  return device;
}

/**
 * Wraps plain values in the form that devices and gateways report, each with a time 30 minutes
 * back.
 */
const states = (values: Fields) => ({
  states: Object.fromEntries(Object.entries(values).map(([name, value]) => [name, { value, lastUpdated: ago(30) }])),
});
export const wifiNetworks = [
  { ssid: 'Villa', encryption: 'WPA_Or_WPA2', signalStrength: -48 },
  { ssid: 'Guests', encryption: 'None', signalStrength: -60 },
  { ssid: 'The neighbours behind the big old oak', encryption: 'WPA_Or_WPA2', signalStrength: -87 },
  { ssid: 'Printer', encryption: 'WEP', signalStrength: -104 },
];
/**
 * Builds an online gateway on Ethernet, with its id derived from the home's. As `own` is spread
 * last, `{ online: false }` is enough for the cabin's offline one.
 */
export function newGateway(homeId: string, own: Partial<Gateway> = {}): Gateway {
  const features: Features = {
    connection: states({ source: 'ethernet' }),
    wlan: states({ list: [], configuration: { ssid: 'Villa', connected: true, signalStrength: -48 } }),
    status: states({
      firmwareVersion: '7.1.2',
      firmwareUpdate: { status: 'up to date', progressPercentage: 0 },
      sabotage: false,
    }),
    power: states({ acPower: true, batteryLow: false, batteryPercent: 100, powerSource: 'ac' }),
  };
  // Copied into each of the three profiles below, so that changing the times of one does not
  // change the others. The exit times follow `EXIT_TIME`, which the state also carries as its
  // `exitTime`.
  const sounds = {
    entryTime: 30,
    entrySoundTime: 30,
    exitTime: EXIT_TIME,
    exitSoundTime: EXIT_TIME,
    squawkLevel: 'LowLevelSound',
  };
  return {
    id: `${homeId}-gateway`,
    modelId: gatewayModel.id,
    serialNumber: serialNumber(`${homeId}-gateway`),
    modelNumber: 'TQR300-VX46',
    name: gatewayModel.name,
    online: true,
    onlineUpdateSequence: 1,
    features,
    exitEntrySettings: {
      sirenLevelEntryExit: 'LowLevelSound',
      sirenLevelAlarm: 'VeryHighLevelSound',
      sirenLevelNightDelay: 'MediumLevelSound',
      sirenLevelStayDelay: 'MediumLevelSound',
      alarmProfileAway: { ...sounds },
      alarmProfileNight: { ...sounds },
      alarmProfileStay: { ...sounds },
    },
    mobileConnection: {
      activeSim: 2,
      serviceMode: 'PREFER_4G',
      networkOperatorName: 'Demo Mobile',
      signalStrength: 'GOOD',
      apn: 'internet.example',
      pin: '',
      apn2: 'm2m.example.com',
    },
    activity: [],
    log: {},
    ...own,
  };
}
