import { expect, test } from 'vitest';
import { liveHomes } from '#/testing/liveHomes';

const { open } = liveHomes();
const done = { done: true, error: null };

test('a door is bound to an access point and taken off again; the point stays', async () => {
  const app = await open();
  const { home, send } = app;
  const point = (amsId: string) => home().ams.accessPoints.find((one) => one.amsId === amsId);
  await send(app.fetchAmsAccessPoints({ locationId: 'villa', amsOrganizationProfileId: 'profile-demo' }));
  await send(app.fetchAmsDevices('villa'));
  const deviceId = home().ams.devices[0]!.id;
  const count = home().ams.accessPoints.length;
  expect(await send(app.updateAmsAccessPoint('villa', 'villa-point-1', { deviceId, name: 'Front' }))).toEqual(done);
  expect(point('villa-point-1')).toMatchObject({ name: 'Front', device: { id: deviceId } });
  const inService = () => home().devices.find(({ id }) => id === deviceId)?.amsService;
  expect(inService()).toBe(true);

  expect(await send(app.deleteAmsAccessPointDevice('villa', 'villa-point-1', deviceId))).toEqual(done);
  expect([home().ams.accessPoints.length, point('villa-point-1')?.device]).toEqual([count, undefined]);
  expect(inService()).toBe(false);
});

test('an organisation update is merged into the stored record', async () => {
  const { home, send, fetchOrganization, updateOrganization } = await open();
  await send(fetchOrganization('villa', 'organization-demo'));
  const before = home().organization;
  const changes = { phone: '40000099', phoneCountryCode: 'NO' };
  expect(await send(updateOrganization('villa', 'organization-demo', changes))).toEqual(done);
  expect(home().organization).toEqual({ ...before, ...changes });
});
