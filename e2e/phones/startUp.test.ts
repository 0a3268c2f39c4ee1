import { expect, test, vi } from 'vitest';
import { phoneDriver } from './driver';

/** The component that renders a screen's body, as the unminified bundle names it. */
const screenBody = /\.(FullScreen|FrontLayer)\.Body\b/;
const waitOptions = { timeout: 10_000 };

test.each(['android', 'ios'] as const)("%s: a start runs no other feature's screens", async (os) => {
  const { driver, phone } = await phoneDriver(os);
  const screensRun = () =>
    phone()
      .factories()
      .run.map(String)
      .filter((source) => screenBody.test(source))
      .map((source) => source.match(/function [A-Z]\w+/g)?.join());
  await driver.start({});
  expect(phone().texts()).toContain('Front door');
  expect(screensRun()).toEqual([]);
  const { defined, run } = phone().factories();
  // A Paper component that the app never uses: it runs only if something requires the package's barrel.
  expect(run.filter((factory) => String(factory).includes('DataTablePagination'))).toHaveLength(0);
  // The sign-in form, and with it the validation library, are for a start without a session.
  expect(run.filter((factory) => /function (createValidation|SignInForm)\(/.test(String(factory)))).toHaveLength(0);
  console.log(`${os}: ${run.length} of ${defined} modules run until the first tiles`);

  await driver.navigate('About', undefined);
  await driver.settle();
  expect(screensRun()).not.toEqual([]);
});

test('android: a recreated activity whose first request fails asks for no password', async () => {
  const { driver, backend, phone } = await phoneDriver('android');
  await driver.start({});
  await backend.stub('GET', '/users/me', { status: 503 });
  phone().recreate();
  await vi.waitFor(async () => expect(await driver.route()).toBe('Login'), waitOptions);
  await vi.waitFor(async () => expect(await driver.route()).toBe('Dashboard'), waitOptions);
});
