// In a home of 200 devices: the time from a tap to its screen, and the memory that opened and closed screens leave.
import { controlOf, heapSize, signIn, viewport } from './session.mjs';

const ROUNDS = 6;

const byId = (id) => `[data-testid="${id}"]`;
const tab = (name) => byId(`Route-${name}`);

/** What is tapped, and an element of the screen that it opens. */
const taps = {
  Devices: [tab('Devices'), '[data-testid^="Device-"]'],
  Automation: [tab('Automation'), '[role=switch]'],
  Services: [tab('Services'), '[data-testid^="Service-"]'],
  Settings: [tab('Settings'), byId('logout')],
  Dashboard: [tab('Dashboard'), byId('widgetAlarm')],
  'device details': [byId('widgetDevice-big-smartplug-1'), byId('DetailsInfoHeader')],
};

/** Runs in the page. Resolves with the milliseconds from the click until the marker is laid out on the focused screen. */
function timeTap([target, marker]) {
  const isShown = () =>
    [...document.querySelectorAll(marker)].some((one) => !one.closest('[aria-hidden=true]') && one.offsetHeight);
  return new Promise((resolve, reject) => {
    const since = performance.now();
    const observer = new MutationObserver(() => {
      if (!isShown()) return;
      observer.disconnect();
      resolve(performance.now() - since);
    });
    observer.observe(document.body, { subtree: true, childList: true, attributes: true });
    setTimeout(() => reject(new Error(`${marker} did not appear`)), 10_000);
    document.querySelector(target).click();
  });
}

const routes = [
  ['SmartPlug', { id: 'big-smartplug-1' }],
  ['DeviceConfiguration', { id: 'big-smartplug-1' }],
  ['AlarmDetails'],
  ['UserProfile'],
  ['About'],
];

async function openAndClose(page, count) {
  for (let index = 0; index < count; index += 1) {
    const route = routes[index % routes.length];
    await page.evaluate((args) => testHandle.NavigationService.navigate(...args), route);
    await page.waitForFunction(([name]) => testHandle.navigator.getCurrentRoute().name === name, route);
    await page.waitForTimeout(200);
    await page.evaluate(() => testHandle.NavigationService.navigate('Dashboard'));
    await page.waitForTimeout(100);
  }
  await page.waitForTimeout(2000);
}

export async function screens(chrome, address) {
  await controlOf(address)('reset', 'POST', { scenario: 'big' });
  const context = await chrome.newContext({ viewport });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await signIn(page, address);

  const times = Object.fromEntries(Object.keys(taps).map((name) => [name, []]));
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const [name, selectors] of Object.entries(taps)) {
      times[name].push(await page.evaluate(timeTap, selectors));
      await page.waitForTimeout(1500);
    }
    await page.evaluate(() => testHandle.NavigationService.navigate('Dashboard'));
    await page.waitForTimeout(1500);
  }

  await openAndClose(page, 10);
  const afterTen = await heapSize(devtools);
  await openAndClose(page, 90);
  const afterHundred = await heapSize(devtools);
  await context.close();
  return { times, afterTen, afterHundred };
}
