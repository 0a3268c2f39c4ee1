/*
 * Simulates a home's gateway: registering it by its label, scanning for devices, joining a
 * wireless network, and its settings and log. Routes find the gateway through the caller's homes,
 * and those that operate it first check that the home is reachable. Scanning and joining answer at
 * once with a timestamp and take effect later through a timer. The state lives on the gateway
 * object inside the home, where these routes change it in place.
 */
import { flag, list, maybe, read, record, text } from '../read';
import { type Call, type Fields, reject, routes } from '../router';
import { modelOf, newDevice } from '../state/devices';
import { newGateway, wifiNetworks } from '../state/homes';
import { type Change, entry, type Gateway, type Home, newId, now } from '../state/state';
import { gatewayOf, homeOf, reachable } from './lookup';

/** Seconds until a scanning gateway finds a device. */
const FOUND = 2;
/** What a home's scans find, in turn: models that have no code to be added by. */
const FOUND_MODELS = ['YALE_DOORMAN', 'IKEA_BULB_E27_OPAL_1000_LUMEN', 'NAMRON_DIMMER'];
/** Seconds that joining a wireless network takes. */
const JOINED = 1;

/**
 * Stores the changes on the gateway under one timestamp and emits them to the home. Missing
 * features are created, and each state is replaced whole.
 */
function report(call: Call, home: Home, gateway: Gateway, changes: Change[]) {
  const timestamp = now();
  for (const { feature, stateName, value } of changes) {
    gateway.features[feature] ??= { states: {} };
    gateway.features[feature].states[stateName] = { value, lastUpdated: timestamp };
  }
  const { id: rootLocationId } = home.location;
  call.emit({ home: rootLocationId }, 'gateway-state-changed', { rootLocationId, changes, timestamp });
}

/**
 * Gives undefined until the feature and the state exist, as before the first join if the gateway
 * starts without them.
 */
const wlan = ({ features }: Gateway, state: string) => features.wlan?.states[state]?.value;

/**
 * Validation and registration share these checks, so both refuse the same labels with the same
 * codes.
 */
function readLabel(call: Call) {
  const label = read(call.body, { installationCode: text, serialNumber: text, modelId: text });
  // Unlike a device's serial number, this one takes any digits and capital letters, but no small
  // letters.
  if (!/^[0-9A-Z]{16}$/.test(label.serialNumber)) reject(2017, 'bad serial number');
  // The code 0000 fits the pattern and therefore has to be refused separately.
  if (!/^[0-9a-z]{4}$/i.test(label.installationCode) || label.installationCode === '0000')
    reject(2025, 'wrong installation code');
  // All homes are searched, not just the caller's, because a gateway can belong to one home only.
  if (Object.values(call.state.homes).some(({ gateway }) => gateway?.serialNumber === label.serialNumber))
    reject(2011, 'the gateway is in use');
  return label;
}

/** Starts or stops scanning; a scan finds one new device. */
function scan(call: Call, home: Home, gateway: Gateway, on: boolean) {
  const timestamp = now();
  // Both start and stop store a new timestamp, which the timer below uses to recognize its own
  // scan.
  gateway.features.scan = { states: { on: { value: on, lastUpdated: timestamp } } };
  if (!on) return { timestamp };
  call.after(FOUND, () => {
    // If scanning was stopped or started again in the meantime, the timestamps differ and this
    // timer finds nothing.
    if (gateway.features.scan?.states.on?.lastUpdated !== timestamp) return;
    // The number of such devices still in the home picks the next model: 0 gives the first, 1 the
    // second, and 3 starts over because 3 % 3 is 0.
    const found = Object.keys(home.devices).filter((id) => id.startsWith('device-new-')).length;
    const model = modelOf(FOUND_MODELS[found % FOUND_MODELS.length]);
    if (!model) return;
    const { id: rootLocationId } = home.location;
    const id = newId(call.state, 'device');
    // A found device has no room yet, so it stands at the home itself until it is moved.
    const place = { rootLocationId, locationId: rootLocationId, gatewayId: gateway.id };
    const device = newDevice(id, model, place, { createdAt: now() });
    home.devices[id] = device;
    call.emit({ home: rootLocationId }, 'device-created', { id, rootLocationId, name: device.name, modelId: model.id });
  });
  return { timestamp };
}

function join(call: Call, home: Home, gateway: Gateway, params: Fields) {
  const { ssid } = read(params, { ssid: maybe(text) });
  // An unknown or absent ssid matches no network. The result is then stored as not connected and
  // without a signal strength, so joining never fails the request itself.
  const network = wifiNetworks.find((one) => one.ssid === ssid);
  const value = { ssid: ssid ?? '', connected: !!network, signalStrength: network?.signalStrength };
  // The connection is reported only after the delay; the response has long been sent with its own
  // timestamp.
  call.after(JOINED, () => report(call, home, gateway, [{ feature: 'wlan', stateName: 'configuration', value }]));
  return { timestamp: now() };
}

export const gateways = routes({
  'POST /gateways/validate': (call) => {
    readLabel(call);
    return { supportCertifiedMode: true };
  },
  'POST /gateways': (call) => {
    const { serialNumber, modelId } = readLabel(call);
    const { locationId } = read(call.body, { locationId: text });
    const home = homeOf(call, locationId);
    // A home holds one gateway, so a second must not overwrite the first.
    if (home.gateway) reject(2011, 'the location has a gateway');
    home.gateway = newGateway(locationId, { serialNumber, modelId });
  },
  'GET /gateways/:id': (call) => gatewayOf(call, call.params.id).found,
  'POST /gateways/:id/action': (call) => {
    const { home, found: gateway } = gatewayOf(call, call.params.id);
    reachable(home);
    const { feature, action, params } = read(call.body, { feature: text, action: text, params: record });
    if (feature === 'wlan' && action === 'set') return join(call, home, gateway, params);
    // The pattern admits exactly turnOn and turnOff; other actions fall through to the rejection.
    if (feature === 'scan' && /^turnO(n|ff)$/.test(action)) return scan(call, home, gateway, action === 'turnOn');
    return reject(2029, `no action ${action} of ${feature}`);
  },
  'GET /gateways/:id/features/wlan/states/list': (call) => {
    const { home } = gatewayOf(call, call.params.id);
    reachable(home);
    return wifiNetworks;
  },
  'GET /gateways/:id/features/wlan/states/configuration': (call) =>
    wlan(gatewayOf(call, call.params.id).found, 'configuration'),
  'PATCH /gateways/:id/exit-entry': (call) => {
    const { home, found: gateway, homeId: rootLocationId } = gatewayOf(call, call.params.id);
    reachable(home);
    // The profiles are taken out of the body so that the remaining fields can be merged at the top
    // level without replacing whole profiles.
    const { exitEntrySettings, ...levels } = call.body;
    const settings = gateway.exitEntrySettings;
    Object.assign(settings, levels);
    // Each profile is merged on its own. A stored profile of a: 1, b: 2 and a change of b: 3 give
    // a: 1, b: 3, and profiles not named stay as they are.
    for (const [profile, changes] of Object.entries(record(exitEntrySettings) ?? {}))
      settings[profile] = { ...record(settings[profile]), ...record(changes) };
    // The event carries the complete settings, not just what changed.
    call.emit({ home: rootLocationId }, 'exit-entry-settings-changed', { rootLocationId, ...settings });
  },
  'GET /gateways/:id/mobile-connection': (call) => gatewayOf(call, call.params.id).found.mobileConnection,
  'PATCH /gateways/:id/mobile-connection': (call) => {
    const { home, found: gateway } = gatewayOf(call, call.params.id);
    reachable(home);
    Object.assign(gateway.mobileConnection, call.body);
  },
  'GET /gateways/:id/networks': (call) => {
    const { found: gateway } = gatewayOf(call, call.params.id);
    const { networkOperatorName, signalStrength } = gateway.mobileConnection;
    return { gsm: { networkOperatorName, signalStrength }, wlan: wlan(gateway, 'configuration') };
  },
  'GET /gateways/:id/history-log': (call) => {
    const { log } = gatewayOf(call, call.params.id).found;
    // Sorts by the event time as text in descending order. Object.values makes a new array, so the
    // stored log keeps its order.
    return Object.values(log).sort((a, b) => b.eventtime.localeCompare(a.eventtime));
  },
  'PATCH /gateways/:id/history-log': (call) => {
    const { home, found: gateway } = gatewayOf(call, call.params.id);
    reachable(home);
    const { acknowledge, acknowledgeAll } = read(call.body, {
      acknowledge: maybe(list(text)),
      acknowledgeAll: maybe(flag),
    });
    // acknowledgeAll takes precedence over a given list. With neither there is nothing to do and
    // the request succeeds.
    const ids = acknowledgeAll ? Object.keys(gateway.log) : (acknowledge ?? []);
    // Each entry is handled by itself, so one failure does not stop the rest. An unknown id fails
    // with code 2702, a persisting fault with its own error.
    const updateLogResults = ids.map((id) => {
      const line = entry(gateway.log, id);
      // An entry whose fault persists cannot be acknowledged.
      if (!line || line.error) return { id, success: false, error: line?.error ?? { code: 2702 } };
      line.status = 'acknowledged';
      return { id, success: true };
    });
    // A single failure rejects the request, but the entries acknowledged above stay so. The
    // results are attached to let the client tell them apart.
    if (updateLogResults.some(({ success }) => !success))
      reject(2097, 'not all are acknowledged', { updateLogResults });
  },
});
