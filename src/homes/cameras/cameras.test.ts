import { expect, test, vi } from 'vitest';
import { liveHomes } from '#/testing/liveHomes';

const { open, requestsTo } = liveHomes();
const done = { done: true, error: null };
const serials = ['C10000001', 'C10000002', 'C20000001'];

test("the account's own cameras come before the shared ones, each with its stored code", async () => {
  const app = await open();
  const { home, homes, send } = app;
  const cameras = () => home().ezvizDevices.map(({ deviceSerial, cache }) => [deviceSerial, cache?.password]);
  expect(await send(app.fetchEzvizDevices('villa'))).toEqual(done);
  expect(cameras()).toEqual([
    [serials[0], undefined],
    [serials[1], 'ABCDEF'],
    [serials[2], undefined],
  ]);

  await send(app.updateEzvizDeviceCache('villa', 'C20000001', { password: 'GHIJKL' }));
  expect(cameras()[2]).toEqual(['C20000001', 'GHIJKL']);
  expect((await requestsTo('/locations/villa/services/CAMERA_EZVIZ/data')).at(-1)?.body).toEqual({
    data: { C20000001: { password: 'GHIJKL' } },
  });

  const { facts } = await import('#/platform/phone.web');
  facts.cameraServiceError = 110001;
  expect(await send(app.fetchEzvizDevices('villa'))).toEqual({ done: false, error: 110001 });
  facts.cameraServiceError = null;
  expect([cameras().length, homes().ezvizService]).toEqual([
    3,
    { loading: false, updatingDeviceCache: false, error: 110001 },
  ]);
});

test('a call that hangs in the camera SDK holds up no later one', async () => {
  const app = await open();
  const { cameraService } = await import('#/platform/cameraService');
  const list = vi.spyOn(cameraService, 'getDeviceList').mockReturnValueOnce(new Promise(() => {}));
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const hanging = app.send(app.fetchEzvizDevices('villa'));
  await vi.waitFor(() => expect(list).toHaveBeenCalled());
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await hanging).toEqual({ done: false, error: 400034 });
  expect(await app.send(app.fetchEzvizDevices('villa'))).toEqual(done);
});

test('signing out removes the cameras and their previews; signing in needs the right password', async () => {
  const app = await open();
  const { home, send } = app;
  const { written } = await import('#/platform/files.web');
  const picture = `${app.EZVIZ_DIR}/C10000001.jpg`;
  for (const path of [app.EZVIZ_DIR, picture]) written.set(path, { time: new Date(), content: '' });
  const services = home().services.map(({ name }) => name);
  await send(app.fetchEzvizDevices('villa'));
  // Somebody else has signed out already.
  await app.ezvizSignOutRequest('villa');
  expect(await send(app.disconnectEzvizService('villa'))).toEqual(done);
  expect(home().services.map(({ name }) => name)).toEqual(services.filter((name) => name !== 'CAMERA_EZVIZ'));
  expect([home().ezvizDevices, written.has(picture)]).toEqual([[], false]);
  expect(await send(app.fetchEzvizDevices('villa'))).toEqual({ done: false, error: 2055 });

  const account = ['villa', 'cameras@example.com'] as const;
  expect(await send(app.connectEzvizService(...account, '0'.repeat(32)))).toEqual({ done: false, error: 2054 });
  // MD5 of "Demo-1234".
  const { createHash } = await import('node:crypto');
  const digest = createHash('md5').update('Demo-1234').digest('hex');
  expect(await send(app.connectEzvizService(...account, digest))).toEqual(done);
  expect((await requestsTo('/services/camera/ezviz/sign-in')).at(-1)?.body).toMatchObject({ clientType: '11-IOS' });
});
