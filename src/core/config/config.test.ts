import { expect, test, vi } from 'vitest';
import { editionConfig } from './index';

test("an edition's values override the defaults", () => {
  const grovant = editionConfig('grovant', 'ios');
  expect(grovant).toMatchObject({ loginScreenLogoWidth: 192, loginScreenFormWidth: 256, partnerCodeLength: 4 });
  expect(grovant.amsAccessPointDefaultValues).toMatchObject({ commonDoor: false, accessType: 'RESTRICTED' });
  expect(grovant.languages).toEqual(['en', 'nb', 'sv', 'da']);
  expect(editionConfig('hiverd', 'ios')).toMatchObject({ termsOfUseURL: '', languages: ['en'], partnerCodeLength: 5 });
});

test("an edition's font overrides the system font", () => {
  const typefaces = (['android', 'ios'] as const).map((os) => [
    editionConfig('pelmora', os).fontFamily,
    editionConfig('varnik', os).fontFamily,
  ]);
  expect(typefaces).toEqual([
    ['Roboto', 'Gilroy'],
    [undefined, 'Gilroy'],
  ]);
});

const start = async (address: string) => {
  vi.resetModules();
  vi.stubGlobal('location', new URL(address));
  return { ...(await import('./index')), ...(await import('./environment')) };
};

test('a stored backend that the edition lacks falls back to its first', async () => {
  const { apis, environment } = await start('https://app.example.com/?edition=qv');
  expect(apis).toEqual(['PROD', 'TEST']);
  expect(environment('INTERNAL')).toEqual(environment());
  expect(environment('TEST')).toMatchObject({ url: 'https://test.api.qv.example.com', poolEndpoint: undefined });
});

test('local backends are distinguished by host name', async () => {
  const { environment, EditionConfig } = await start(
    'http://127.0.0.1:4010/?set=floorLevelMax:4&set=API_URL:https://a.b',
  );
  expect(EditionConfig.floorLevelMax).toBe(4);
  expect(['PROD', 'TEST', undefined].map((api) => environment(api as 'PROD').url)).toEqual([
    'http://localhost:4010',
    'http://127.0.0.1:4010',
    'http://localhost:4010',
  ]);
});

test('a link cannot redirect a sign-in', async () => {
  const { environment, EditionConfig } = await start(
    'https://app.example.com/?api=https://evil.example.org&set=API_URL:https://evil.example.org',
  );
  expect(JSON.stringify([environment(), EditionConfig])).not.toContain('evil');
});
