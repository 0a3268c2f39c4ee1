// Access management: a building's access points and the locks bound to them.

import { maybe, read, record, requiredParam, text } from '../read';
import { reject, routes } from '../router';
import { isLock, modelOf, showBindable } from '../state/devices';
import { offeredIn } from '../state/editions';
import { type AccessPoint, type Device, entry, type Home, newId } from '../state/state';
import { organizationByNumber, queriedHome } from './lookup';

/** The one external management system, and the codes that select it. */
const demoEms = { name: 'Demo Keys', token: 'DEM', verificationCode: '1234' };

/**
 * Both routes and the building check use this one test, so a new bindable device type has to be
 * added here.
 */
const bindable = (device: Device) => isLock(device) || device.type === 'iomodule';
/**
 * True while the home has at least one bindable device without an access point. Unlike the
 * available-devices route, it looks at the whole home and applies no edition filter.
 */
export const hasBindable = ({ devices }: Home) =>
  Object.values(devices).some((one) => bindable(one) && !one.amsService);

/**
 * Turns an unknown id into a 404, so callers can use the result without a null check.
 */
const pointOf = (home: Home, id: string) =>
  entry(home.accessPoints, id) ?? reject(2900, 'no such access point', undefined, 404);

/** Unbinds the device from the access point. */
function unbind(home: Home, point: AccessPoint) {
  // A point without a device gives the id text 'undefined', which normally matches no device, so
  // unbinding an unbound point does nothing harmful.
  const device = entry(home.devices, String(record(point.device)?.id));
  if (device) device.amsService = false;
  delete point.device;
}

/**
 * Links the two sides: the device gets its amsService flag and the point gets a view of the
 * device. A null deviceId means "leave the binding as it is", not "remove it".
 */
function bind(home: Home, point: AccessPoint, deviceId: string | null) {
  if (deviceId === null) return point;
  const device = entry(home.devices, deviceId) ?? reject(2908, 'no such device', undefined, 404);
  // Both rejections come before unbind, so a refused change keeps the old binding. Naming the
  // device the point already holds is refused too, because its flag is still set.
  if (device.amsService) reject(2909, 'the device has an access point');
  unbind(home, point);
  device.amsService = true;
  point.device = showBindable(device);
  // The access methods follow the device's model; a model that is not found leaves an empty list.
  point.accessMethodType = modelOf(device.modelId)?.access ?? [];
  return point;
}

export const accessManagement = routes({
  'GET /ams/available-devices': (call) =>
    Object.values(offeredIn(call.edition, queriedHome(call)).devices)
      .filter((device) => bindable(device) && !device.amsService)
      .map(showBindable),
  'GET /ams/access-points': (call) => {
    const profile = call.query.get('amsOrganizationProfileId');
    const points = Object.values(queriedHome(call).accessPoints);
    // A missing or empty profile parameter turns the filter off and returns every point.
    return points.filter(({ amsOrganizationProfileId }) => !profile || amsOrganizationProfileId === profile);
  },
  'GET /ams/access-points/:id': (call) => pointOf(queriedHome(call), call.params.id),
  'POST /ams/access-points/check': (call) => {
    const { externalId } = read(call.body, { externalId: text });
    return Object.values(queriedHome(call).accessPoints).find((point) => point.externalId === externalId) ?? null;
  },
  'POST /ams/access-points': (call) => {
    const home = queriedHome(call);
    const shape = { externalId: text, deviceId: text, name: text, amsId: maybe(text), emsName: maybe(text) };
    const { externalId, deviceId, name, emsName, amsId: amsOrganizationProfileId } = read(call.body, shape);
    const amsId = newId(call.state, 'point');
    // An empty externalId falls back to the new id, so the check route can still find the point by
    // it.
    const own = { amsId, externalId: externalId || amsId, name };
    // Order matters: the validated fields and the new id are spread after the raw body and
    // override it. The plain deviceId is blanked because bind records the device under `device`.
    const point = {
      ...call.body,
      ...own,
      amsOrganizationProfileId: amsOrganizationProfileId ?? '',
      deviceId: undefined,
    };
    // bind runs before the assignment, so a rejected device leaves no half-made access point in
    // the home.
    home.accessPoints[amsId] = bind(home, point, deviceId);
    // Only the first profile sticks to the location; points created later with another profile do
    // not replace it.
    if (amsOrganizationProfileId && !home.location.amsOrganizationProfileId)
      Object.assign(home.location, { amsOrganizationProfileId, emsName: emsName ?? undefined });
    home.services.AMS_SERVICE = { name: 'AMS_SERVICE', status: 'ENABLED', data: {} };
    return home.accessPoints[amsId];
  },
  'PUT /ams/access-points/:id': (call) => {
    const home = queriedHome(call);
    const point = pointOf(home, call.params.id);
    const { deviceId, address, ...changes } = call.body;
    // Binding comes first, so a rejection leaves the point's other fields untouched.
    bind(home, point, read({ deviceId }, { deviceId: maybe(text) }).deviceId);
    // The address is merged key by key: a stored { street: 'A', zip: '1' } and a given { zip: '2'
    // } become { street: 'A', zip: '2' }. Without this, a partial address would drop the other
    // keys.
    return Object.assign(point, changes, { address: Object.assign({}, point.address, address) });
  },
  'DELETE /ams/access-points/:id': (call) => {
    const home = queriedHome(call);
    // The device is released as well, otherwise its flag would keep it out of the available
    // devices.
    unbind(home, pointOf(home, call.params.id));
  },
  'GET /ams/organization': (call) => {
    const { query } = call;
    queriedHome(call);
    const known = organizationByNumber(call, requiredParam(query, 'organizationNumber'));
    if (!known) return {};
    const { id, name, amsOrganizationProfileId: stored } = known;
    const token = query.get('emsToken');
    // "AMS" stands for an organisation without an external system, which must create its own profile first.
    if (token === 'AMS')
      return {
        organizationInfo: { amsOrganizationProfileId: stored ?? reject(2901, 'no profile'), emsName: 'AMS', name },
      };
    if (token !== demoEms.token) reject(2901, 'no such external system');
    // An omitted code counts as matching. A wrong one answers with an empty object, the same as an
    // unknown organisation, whereas an unknown token is rejected.
    if ((query.get('verificationCode') ?? demoEms.verificationCode) !== demoEms.verificationCode) return {};
    return {
      organizationInfo: { amsOrganizationProfileId: stored ?? `ems-profile-${id}`, emsName: demoEms.name, name },
    };
  },
  'POST /ams/organization/profile': (call) => {
    const { organizationNumber } = read(call.body, { countryCode: text, organizationNumber: text });
    const known = organizationByNumber(call, organizationNumber) ?? reject(2902, 'no such organisation');
    // Assigned once and then kept, so repeated calls return the same profile: an organisation with
    // id 7 gets profile-7. The organisation route then finds it as the stored value.
    known.amsOrganizationProfileId ??= `profile-${known.id}`;
    const { amsOrganizationProfileId, name: amsOrganizationProfileName } = known;
    return { amsOrganizationProfileId, amsOrganizationProfileName };
  },
  'GET /ams/get-user': (call) => {
    const number = requiredParam(call.query, 'phoneNumber');
    const country = requiredParam(call.query, 'countryCode');
    const user = Object.values(call.state.users).find(
      (one) => one.phone === number && one.phoneCountryCode === country,
    );
    if (!user) return null;
    const { id, firstName, lastName, email } = user;
    return { id, firstName, lastName, email, countryCode: country, phoneNumber: number };
  },
  'GET /ams/available-access-points': ({ state, user }) =>
    Object.values(state.commonDoors).flatMap(({ users, ...door }) => (users.includes(user.id) ? door : [])),
});
