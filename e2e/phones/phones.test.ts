import { execFile } from 'node:child_process';
import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { promisify } from 'node:util';
import { expect, test, vi } from 'vitest';
import { createSimulator } from '../../simulator/server';
import { createPhone } from './phone';

const folder = process.env.BUNDLES ?? '.expo';
const waitOptions = { timeout: 20_000 };
const compilers: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin/hermesc',
  linux: 'linux64-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};
/** Rejects if Hermes cannot compile the bundle. */
const compile = (bundle: string) =>
  promisify(execFile)(`node_modules/hermes-compiler/hermesc/${compilers[process.platform]}`, [
    ...['-O0', '-w', '-emit-binary', '-out', `${bundle}.hbc`],
    bundle,
  ]);

test.concurrent.each(['android', 'ios'] as const)('%s: signs in, receives events, stays signed in', async (os) => {
  const { server, close } = createSimulator('');
  await once(server.listen(0, '127.0.0.1'), 'listening');
  const backend = `http://localhost:${(server.address() as AddressInfo).port}`;
  const control = async (path: string, command?: object) =>
    (await fetch(`${backend}/_sim/${path}`, command && { method: 'POST', body: JSON.stringify(command) })).json();

  const phone = createPhone(os, `${folder}/${os}`, backend);
  /** Waits until the texts are on the screen. Fails at once on a fault. */
  async function sees(...texts: string[]) {
    const shown = () => phone.faults.length || expect(phone.texts()).toEqual(expect.arrayContaining(texts));
    await vi.waitFor(shown, waitOptions);
    expect(phone.faults).toEqual([]);
  }
  const compiled = compile(phone.bundle);

  phone.open();
  await sees('Log in');
  // A suggestion of the keyboard leaves a blank behind the address. A browser's e-mail field would drop it.
  phone.type('SignInEmailInput', 'owner@example.com ');
  phone.type('SignInPasswordInput', 'Demo-1234');
  await sees('owner@example.com ', 'Demo-1234');
  phone.press('SignInButton');
  await sees('Villa', 'Disarmed', 'Front door');
  const body = { deviceTokenId: 'phone-push-token', uniqueDeviceId: 'this-phone', platform: os };
  const registered = expect.objectContaining({ path: '/notification/device/add', body });
  await vi.waitFor(async () => expect(await control('requests')).toContainEqual(registered), waitOptions);

  phone.open();
  await sees('Villa', 'Disarmed', 'Front door');
  await vi.waitFor(
    async () => expect(await control('events', { type: 'ANY' })).toEqual({ acknowledged: 1 }),
    waitOptions,
  );

  phone.close();
  close();
  expect(phone.faults).toEqual([]);
  await compiled;
});
