// A home's service subscriptions and its camera account.
import { createHash } from 'node:crypto';
import { read, record, text } from '../read';
import { type Call, reject, routes } from '../router';
import { offeredIn } from '../state/editions';
import { entry, type Home } from '../state/state';
import { homeOf } from './lookup';

/**
 * The key of the camera service in `home.services`; sign-in and sign-out both write the record
 * under it.
 */
const CAMERAS = 'CAMERA_EZVIZ';
const CARE = 'AUBREL';
/** The demo camera account accepts this password with any e-mail address. */
const CAMERA_PASSWORD = createHash('md5').update('Demo-1234').digest('hex');

/**
 * A service that was never ordered and one that is only ORDERED get the same rejection. The stored
 * record is returned, and the data handlers read or change its `data`.
 */
const enabled = (home: Home, name: string) => {
  const service = entry(home.services, name);
  return service?.status === 'ENABLED' ? service : reject(2055, 'the service is not enabled');
};

export const services = routes({
  'GET /services': () => [{ name: 'PRIVATE_PROFILES', enabled: true }],
  'GET /locations/:id/services': (call) =>
    Object.values(offeredIn(call.edition, homeOf(call, call.params.id)).services),
  'POST /locations/:id/services/order': (call) => {
    const { name } = read(call.body, { name: text });
    const home = homeOf(call, call.params.id);
    // Only an enabled service blocks an order. Ordering one that is still ORDERED writes a fresh
    // record with empty data.
    if (entry(home.services, name)?.status === 'ENABLED') reject(2049, 'the service is enabled already');
    home.services[name] = { name, status: 'ORDERED', data: {} };
  },
  'GET /locations/:id/services/:name/data': (call) => enabled(homeOf(call, call.params.id), call.params.name).data,
  'PATCH /locations/:id/services/:name/data': (call) => {
    const { data } = read(call.body, { data: record });
    const home = homeOf(call, call.params.id);
    // The first write of its data enables the care service.
    if (call.params.name === CARE) {
      // Earlier data is spread first, so new values win and the rest stays: `{ a: 1, b: 2 }`
      // patched with `{ b: 3 }` becomes `{ a: 1, b: 3 }`.
      home.services[CARE] = { name: CARE, status: 'ENABLED', data: { ...home.services[CARE]?.data, ...data } };
      return;
    }
    // Other services must be enabled already. The merge is shallow: a nested object is replaced as
    // a whole.
    Object.assign(enabled(home, call.params.name).data, data);
  },
  'POST /services/camera/ezviz/sign-in': (call) => {
    const shape = { locationId: text, email: text, password: text, clientType: text, bundleId: text };
    const { locationId, password } = read(call.body, shape);
    const home = homeOf(call, locationId);
    // The client must send the MD5 digest as 32 lowercase hex digits. Plain text gets 2056, while
    // a well-formed digest of another password gets 2054.
    if (!/^[0-9a-f]{32}$/.test(password)) reject(2056, 'the password is no digest');
    if (password !== CAMERA_PASSWORD) reject(2054, 'wrong password');
    // Signing in enables the service even if it was never ordered, and replaces any earlier token.
    home.services[CAMERAS] = { name: CAMERAS, status: 'ENABLED', data: { tokenData: newCameraToken(call) } };
  },
  'POST /services/camera/ezviz/sign-out': (call) => {
    const home = homeOf(call, read(call.body, { locationId: text }).locationId);
    // Called only for its rejection: signing out without an enabled camera service gives 2055.
    enabled(home, CAMERAS);
    // Back to ORDERED, not deleted: the service stays listed in the home, but its token is gone.
    home.services[CAMERAS] = { name: CAMERAS, status: 'ORDERED', data: {} };
  },
});
/**
 * The time in milliseconds makes a later sign-in give a different token.
 */
const newCameraToken = ({ user }: Call) => ({ accessToken: `camera-${user.id}-${Date.now()}` });
