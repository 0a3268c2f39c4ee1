import { afterEach, expect, test, vi } from 'vitest';

vi.mock('expo-application', () => ({ applicationId: 'com.example.varnik' }));
vi.mock('expo-localization', () => ({ getLocales: () => [] }));
// With its extension, so that the phones' module is resolved instead of the web's.
const phoneRuntime = '../../platform/runtime.ts';

afterEach(() => void vi.unstubAllGlobals().unstubAllEnvs());

const simulator = 'http://localhost:4010';
const real = ['https://api.varnik.example.com', undefined, 'https://reports.example.com'];

test.each([
  { build: 'debug', port: '4010', urls: [simulator, simulator, simulator] },
  { build: 'debug', port: undefined, urls: real },
  { build: 'release', port: '4010', urls: real },
])('backend, user pool and reports of a $build build with simulator port $port', async ({ build, port, urls }) => {
  vi.resetModules();
  vi.stubGlobal('__DEV__', build === 'debug').stubEnv('EXPO_PUBLIC_SIMULATOR_PORT', port);
  const native = await import(phoneRuntime);
  vi.doMock('#/platform/runtime', () => native);
  const { EditionConfig } = await import('#/core/config');
  const { url, poolEndpoint } = (await import('#/core/config/environment')).environment();
  expect([url, poolEndpoint, EditionConfig.bugReportSystem.url]).toEqual(urls);
});
