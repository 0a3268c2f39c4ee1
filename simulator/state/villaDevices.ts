// The villa's devices: their rooms, names and readings.
import type { Fields } from '../router';
import { lastTime } from './history';
import { floors } from './homes';
import { ago, type Device } from './state';

/**
 * JavaScript enumerates integer-like keys first, so walking this object yields '0', '1', '-1' and
 * 'Loft', not the written order.
 */
const plan = {
  '-1': ['[default]basement', '[default]washingRoom', '[default]garage'],
  '0': ['[default]entrance', '[default]kitchen', '[default]livingRoom', '[default]bathroom'],
  '1': ['[default]bedroom', '[default]kidsRoom', "Grandmother's library with the green armchair"],
  Loft: ['Workshop'],
};
/** The loft's floor is numbered like the others. */
export const villaFloors = () =>
  floors('villa', plan).map((floor) => (floor.name === 'Loft' ? { ...floor, name: '2' } : floor));
/**
 * Ids are made of the `plan` key and the room's position from 1: '-1' gives the double hyphen in
 * 'villa-floor--1-room-2'. The loft keeps 'Loft' in its id because `villaFloors` changes its name
 * alone. Inserting a room in the middle of a floor shifts the ids after it, and this table has to
 * follow.
 */
const places = {
  house: 'villa',
  upstairs: 'villa-floor-1',
  basement: 'villa-floor--1-room-1',
  washingRoom: 'villa-floor--1-room-2',
  garage: 'villa-floor--1-room-3',
  entrance: 'villa-floor-0-room-1',
  kitchen: 'villa-floor-0-room-2',
  livingRoom: 'villa-floor-0-room-3',
  bathroom: 'villa-floor-0-room-4',
  bedroom: 'villa-floor-1-room-1',
  kidsRoom: 'villa-floor-1-room-2',
  library: 'villa-floor-1-room-3',
  workshop: 'villa-floor-Loft-room-1',
};

type Row = {
  place: keyof typeof places;
  /** Without a name of its own, a device is called after its model. */
  name?: string;
  /** State values by "feature.state". */
  readings?: Fields;
  /** When the sensor last reported a movement, an opening or a closing: while the home was disarmed. */
  lastEvent?: () => string;
  /**
   * Applied last, over the place, the name and the link to the gateway. The copy is shallow, so
   * `settings` given here replaces the device's whole settings.
   */
  own?: Partial<Device>;
};

/** In minutes: the people reset their plugs' counters six days ago. */
const COUNTERS_RESET = 6 * 24 * 60;
/** What a plug has delivered, in Wh: since it was installed, and until its counter was last reset. */
const used = (total: number, untilReset = 0) => ({
  'smartplug.summationdelivered': total,
  'smartplug.consumptionsince': untilReset,
});
/**
 * Returns an object keyed by path, as the helpers around it do, so a row can combine several with
 * spread.
 */
const celsius = (temperature: number) => ({ 'temperature.temperature': temperature });
const battery = (percentage: number) => ({ 'battery.percentage': percentage });
const lowBattery = { 'battery.low': true };
const offline = { online: false };
/**
 * Returns a function, so the time is worked out when the device is furnished and not when the
 * module loads; a villa built days later still gets recent events.
 */
const at =
  (...times: string[]) =>
  () =>
    lastTime(times);
/** The care service has raised an alarm after so many minutes without a movement. */
export const SILENCE = 120;
/**
 * Used both for the living room's sensor and for the care alarm, so that the alarm is dated 120
 * minutes after the time the sensor shows.
 */
export const lastMovement = () => lastTime(['07:45', '16:05'], SILENCE);

/**
 * Keyed by the id a device gets on installation. Each reading must name a state that the device
 * has, or `furnish` throws. A device without a row is put in the house as a whole and keeps the
 * name it was installed with.
 */
const rows: Record<string, Row> = {
  'villa-smartplug-1': { place: 'kitchen', name: 'Coffee machine', readings: used(38_600, 31_200) },
  'villa-smartplug-2': {
    place: 'livingRoom',
    name: 'Christmas lights on the balcony towards the street, left side',
    readings: used(4100, 2900),
  },
  'villa-smartplug-3': { place: 'library', name: 'Radiator', readings: used(212_400, 180_300) },
  'villa-smartplug-4': { place: 'bathroom', name: 'Towel rail', readings: used(96_200, 71_500), own: offline },
  'villa-smartplug-5': { place: 'bedroom', name: 'Fan', readings: used(2900) },
  'villa-smartplug-6': { place: 'upstairs', name: 'Hallway lamp', readings: used(11_800) },
  'villa-smartplug-7': { place: 'library', name: 'Wall heater', readings: used(154_700, 124_100) },
  'villa-dovral-1': { place: 'basement', name: 'Freezer', readings: used(30_200, 24_900) },
  'villa-heatsmoke-1': { place: 'kitchen', readings: celsius(21.8) },
  'villa-heatsmoke-2': { place: 'house', readings: celsius(20.3) },
  'villa-smoke-1': { place: 'workshop' },
  'villa-smoke-2': { place: 'bedroom' },
  'villa-door-1': { place: 'washingRoom', lastEvent: at('08:02', '15:38', '19:10') },
  'villa-motion-1': { place: 'livingRoom', readings: { ...celsius(21.2), ...lowBattery }, lastEvent: lastMovement },
  'villa-motion-2': { place: 'entrance', readings: celsius(19.7), own: offline },
  'villa-motion-3': {
    place: 'bathroom',
    readings: celsius(22.3),
    // Keeps this sensor's time paired with `lastMovement`. Its times are 12 minutes earlier, so
    // the margin is 12 minutes longer: 07:33 plus 132 minutes and 07:45 plus 120 both give 09:45,
    // and 15:53 and 16:05 both lead to 18:05. The two sensors thus move on to the next time at the
    // same moment.
    lastEvent: () => lastTime(['07:33', '15:53'], SILENCE + 12),
  },
  'villa-motion-4': { place: 'library', readings: celsius(21.4), lastEvent: at('20:40') },
  'villa-motionIrp-1': { place: 'garage', lastEvent: at('07:55', '16:00') },
  'villa-window-1': {
    place: 'livingRoom',
    name: 'Terrace door',
    readings: celsius(20.6),
    lastEvent: at('17:25'),
    own: { doorAndWindowSensorsConnectedDeviceType: 'DOOR' },
  },
  'villa-windowFrient-1': {
    place: 'kitchen',
    lastEvent: at('07:10', '18:05'),
    own: { networkLinkDeviceId: 'villa-smartplug-1' },
  },
  'villa-windowAlarm-1': { place: 'kidsRoom', readings: celsius(20.1), lastEvent: at('20:15') },
  'villa-flood-1': { place: 'washingRoom', readings: { ...celsius(17.9), ...lowBattery } },
  'villa-siren-1': { place: 'entrance' },
  'villa-develcoSiren-1': { place: 'upstairs' },
  'villa-keypad-1': { place: 'entrance' },
  'villa-keypad-2': { place: 'washingRoom' },
  'villa-danalock-1': { place: 'entrance', name: 'Front door', readings: lowBattery },
  'villa-idlock-1': { place: 'garage', readings: battery(74) },
  'villa-bulb-1': { place: 'livingRoom', name: 'Reading lamp' },
  'villa-temperaturebulb-1': { place: 'livingRoom', name: 'Floor lamp' },
  'villa-ikeacolorbulb-1': { place: 'kidsRoom', name: 'Night light' },
  'villa-dimmer-1': { place: 'livingRoom', name: 'Ceiling light' },
  'villa-humidity-1': { place: 'bedroom', name: 'Bedroom', readings: { ...celsius(18.6), 'humidity.humidity': 44 } },
  'villa-yaledoorman-1': { place: 'washingRoom' },
  'villa-yaledoorman-2': { place: 'house', name: 'Garden shed', own: offline },
  'villa-eminorwegianhan-1': {
    place: 'basement',
    name: 'Electricity meter',
    readings: { 'metering.summationdelivered': 1_684_000 },
  },
  'villa-grovant-1': { place: 'kitchen', name: 'Garden door', readings: battery(91) },
  'villa-airquality-1': { place: 'kidsRoom', readings: { ...celsius(20.4), 'humidity.humidity': 38, 'voc.voc': 164 } },
  'villa-thermostat-1': { place: 'bathroom', name: 'Floor heating', readings: { 'thermostat.LocalTemperature': 2180 } },
  'villa-heater-1': { place: 'kidsRoom', name: 'Panel heater', readings: { 'metering.summationdelivered': 301_500 } },
  'villa-panicbutton-1': { place: 'bedroom' },
  'villa-panicbutton-2': { place: 'livingRoom' },
  'villa-grovantcode-1': { place: 'basement', name: 'Basement door', readings: battery(88) },
  'villa-grovantcode-2': { place: 'bedroom', name: 'Balcony door', readings: battery(63) },
  'villa-grovantcode-3': { place: 'garage', name: 'Side door', readings: battery(79) },
  'villa-grovantcode-4': { place: 'basement', name: 'Storage room', readings: battery(95) },
  'villa-grovantcode-5': { place: 'workshop', name: 'Workshop door', readings: battery(57), own: { amsService: true } },
  'villa-grovantfinger-1': { place: 'livingRoom', readings: battery(82) },
  'villa-grovantfinger-2': { place: 'library', name: 'Library door', readings: battery(70) },
  'villa-iomodule-1': {
    place: 'garage',
    name: 'Garage',
    own: {
      settings: {
        iomodule: {
          outputName1: 'Garage door',
          outputName2: 'Yard light',
          inputName1: 'Garage door',
          inputName2: 'Garage window',
          inputName3: 'Letter box',
          inputName4: 'Garden gate',
        },
      },
    },
  },
  'villa-extensioncord-1': { place: 'workshop', name: 'Workbench' },
};

/** Gives a newly installed device its place, name and readings. */
export function furnish(device: Device) {
  // The defaults cover a missing row as well as a row with parts left out.
  const { place = 'house', name, readings = {}, lastEvent, own } = rows[device.id] ?? {};
  // A missing name makes the second source undefined, which `Object.assign` skips, leaving `name`
  // and `manualName` as they were.
  Object.assign(device, { locationId: places[place] }, name && { name, manualName: true }, own);
  for (const [path, value] of Object.entries(readings)) {
    // 'thermostat.LocalTemperature' splits into 'thermostat' and 'LocalTemperature'. Both parts
    // are case-sensitive.
    const [feature = '', state = ''] = path.split('.');
    const reported = device.features[feature]?.states[state];
    // Stops the build of the villa on a misspelt path or a reading the device lacks, instead of
    // dropping the value silently.
    if (!reported) throw new Error(`${device.id} reports no ${path}`);
    reported.value = value;
  }
  const alarm = device.features.alarm?.states.alarm;
  // Dates the alarm state without changing its value. Devices without a `lastEvent` keep the time
  // they got on installation.
  if (alarm && lastEvent) alarm.lastUpdated = lastEvent();
  const reset = device.features.smartplug?.states.consumptionsince;
  // Runs after the readings because it depends on the value just set. 'villa-smartplug-1' with
  // 31,200 Wh was reset 8640 minutes ago; 'villa-smartplug-5' has 0, which counts as not yet
  // reset, so its counter dates from `createdAt`.
  if (reset) reset.lastUpdated = reset.value ? ago(COUNTERS_RESET) : device.createdAt;
}
