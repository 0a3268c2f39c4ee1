import type { Page } from '@playwright/test';
import { expect, test } from '../fixtures';
import { byId, failureText, field, press, snackbar } from '../helpers';

const tile = (page: Page, name: string) => page.getByTestId('CameraTile').filter({ hasText: name });
const orientation = (page: Page) => page.evaluate(() => phone.facts.orientation);
const frame = (page: Page) => page.locator('canvas').evaluate((canvas: HTMLCanvasElement) => canvas.toDataURL());
async function expectMovingVideo(page: Page) {
  for (let change = 0; change < 2; change += 1) {
    const before = await frame(page);
    await expect.poll(() => frame(page)).not.toBe(before);
  }
}

test('playing, the first preview, a new capture, full screen and an offline camera', async ({ app, page }) => {
  await app.start({ os: 'android', phone: { cameraCaptureDelay: 0 } });
  await app.navigate('EzvizCameraList');
  await expect(page.getByText('Reference picture not available')).toHaveCount(4);
  await press(page, 'Garden');
  await expectMovingVideo(page);
  await byId(page, 'ExpandPlayer').click();
  await expect.poll(() => orientation(page)).toBe('landscape-left');
  await expectMovingVideo(page);
  await app.pressBack();
  await expect(page.getByText('Reference picture not available')).toHaveCount(2);
  expect([await orientation(page), await app.route()]).toEqual(['portrait', 'EzvizCameraList']);

  const picture = tile(page, 'Garden').locator('img');
  const first = await picture.getAttribute('src');
  await press(page, 'Terrace');
  await press(page, 'Capture a reference picture');
  await press(page, 'Capture');
  await expect(picture).not.toHaveAttribute('src', first ?? '');
  await byId(page, 'ClosePlayer').click();

  await tile(page, 'Driveway').getByTestId('ExpandCamera').click();
  await expect.poll(() => orientation(page)).toBe('landscape-left');
  await app.navigate('EzvizServiceSettings');
  await expect(page.getByTestId('CameraPlayer')).toHaveCount(0);
  expect(await orientation(page)).toBe('portrait');
  await app.pressBack();
  await page.evaluate(() => Object.assign(phone.facts, { cameraPlayError: 395404 }));
  await press(page, 'Driveway');
  await expect(snackbar(page)).toContainText('Device is offline.');
  await expect(page.getByTestId('CameraPlayer')).toHaveCount(0);
});

test('signing out and in, then a missing and a wrong video code', async ({ app, backend, page }) => {
  await app.start();
  await app.navigate('EzvizCameraList');
  for (const name of ['Service settings', 'Log Out', 'Yes']) await press(page, name);
  await expect.poll(app.route).toBe('Dashboard');
  await app.navigate('EzvizCameraList');
  await expect(snackbar(page)).toContainText('Service is disabled.');
  await field(page, 'Email').fill('Me@example.com');
  await field(page, 'Password').fill('wrong');
  await press(page, 'Log In');
  await expect(snackbar(page)).toContainText('Invalid user name or password.');
  await field(page, 'Password').fill('Demo-1234');
  await press(page, 'Log In');

  await tile(page, 'Garden').getByTestId('ExpandCamera').click();
  for (const code of ['WRONG', 'ABCDEF']) {
    await expect.poll(() => orientation(page)).toBe('portrait');
    await expect(field(page, 'Password')).toBeEmpty();
    await field(page, 'Password').fill(code);
    await press(page, 'Continue');
    await expect.poll(async () => JSON.stringify(await backend.requests('PATCH'))).toContain(code);
  }
  await expectMovingVideo(page);
  expect(await orientation(page)).toBe('landscape-right');
  const { data } = (await backend.state()).homes.villa.services.CAMERA_EZVIZ;
  expect(data).toMatchObject({ C10000002: { password: 'ABCDEF' } });
});

test('a video code that could not be saved is reported above the full-screen player', async ({
  app,
  backend,
  page,
}) => {
  const services = { CAMERA_EZVIZ: { data: { C10000002: null } } };
  await app.start({ os: 'android', backend: { homes: { villa: { services } } } });
  await app.navigate('EzvizCameraList');
  await tile(page, 'Garden').getByTestId('ExpandCamera').click();
  await backend.stub('PATCH', '/locations/villa/services/*', { status: 500, body: {} });
  await field(page, 'Password').fill('ABCDEF');
  await press(page, 'Continue');
  await expectMovingVideo(page);
  await expect(page.getByTestId('CameraPlayer').getByRole('alert')).toHaveText(failureText);
});

test("an expired access, a build without the SDK, and the vendor's app missing", async ({ app, page }) => {
  await app.start({ phone: { cameraServiceError: 110001, schemes: [] } });
  await app.navigate('EzvizCameraList');
  await press(page, 'Login Ezviz');
  await expect.poll(app.route).toBe('EzvizSignIn');

  await page.evaluate(() => Object.assign(phone.facts, { cameraKit: false }));
  await app.navigate('EzvizCameraList');
  await expect(page.getByText('cannot show cameras')).toBeVisible();
  await press(page, 'Open in Ezviz app');
  await expect(snackbar(page)).toContainText('Could not open Ezviz app.');
  await page.evaluate(() => {
    phone.facts.schemes = ['https'];
    window.open = () => null;
  });
  await press(page, 'Open in Ezviz app');
  await expect
    .poll(() => page.evaluate(() => phone.links))
    .toEqual(['https://apps.apple.com/en/app/ezviz/id886947564']);
});
