import { expect, test, vi } from 'vitest';
import { phoneDriver } from './driver';

const VIEW = 'RNTEzvizView';
const waitOptions = { timeout: 20_000 };
const camera = { deviceSerial: 'C10000002', cameraNo: 2, cameraName: 'Terrace' };

/** A camera SDK with one encrypted device. `calls` records the iOS view module's methods. */
function cameraSdk() {
  const calls: { command: string; args: unknown[] }[] = [];
  const methods = ['stop', 'enableZoom', 'capturePicture'].map((command) => [
    command,
    (_tag: number, ...args: unknown[]) => calls.push({ command, args }),
  ]);
  const EzvizModule = {
    setAccessToken() {},
    getDeviceList: async () => [{ deviceSerial: camera.deviceSerial, isEncrypt: true, cameraInfo: [camera] }],
    getSharedDeviceList: async () => [],
  };
  const view = {
    NativeProps: { cameraNo: 'number', verificationCode: 'String', playerControlProps: 'Map' },
    directEventTypes: {
      topPlaySuccess: { registrationName: 'onPlaySuccess' },
      topPlayFailure: { registrationName: 'onPlayFailure' },
    },
  };
  return { calls, modules: { EzvizModule, [VIEW]: Object.fromEntries(methods) }, views: { [VIEW]: view } };
}

test.each(['android', 'ios'] as const)('%s: a build without the camera SDK says so', async (os) => {
  const { driver, phone } = await phoneDriver(os);
  await driver.start({});
  await driver.navigate('EzvizCameraList', undefined);
  await vi.waitFor(() => expect(phone().texts()).toContain('This build of the app cannot show cameras.'), waitOptions);
  await driver.settle();
  expect((await driver.state()).homes.ezvizService.error).toBeNull();
  expect(await driver.faults()).toEqual([]);
});

test.each(['android', 'ios'] as const)('%s: a build with the camera SDK drives its view', async (os) => {
  const sdk = cameraSdk();
  const { driver, phone } = await phoneDriver(os, sdk);
  await driver.start({});
  await driver.navigate('EzvizCameraList', undefined);
  await vi.waitFor(() => expect(phone().texts()).toContain('Terrace'), waitOptions);
  await driver.settle();
  await driver.press('CameraTile');
  await driver.settle();
  expect(await driver.faults()).toEqual([]);
  const view = await vi.waitUntil(() => phone().screen().view(VIEW), waitOptions);
  const control = { cameraNo: 2, verificationCode: 'ABCDEF' };
  expect(view.props).toMatchObject(control);
  expect(view.props.playerControlProps).toEqual(os === 'android' ? expect.objectContaining(control) : undefined);

  view.emit('topPlaySuccess');
  await driver.settle();
  expect(await driver.faults()).toEqual([]);
  view.emit('topPlayFailure', { errorCode: 395404 });
  await vi.waitFor(() => expect(phone().texts()).toContain('Device is offline.'), waitOptions);
  await driver.settle();
  const commands = os === 'ios' ? sdk.calls : phone().screen().commands;
  expect(commands.map(({ command }) => command)).toEqual(expect.arrayContaining(['capturePicture', 'stop']));
  expect(await driver.faults()).toEqual([]);
});
