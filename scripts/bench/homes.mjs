// A home of 200 devices and 40 rules: what a live event costs, and whether the app bears 1,000 of them at once.
import { readFileSync } from 'node:fs';
import { start } from '../processes.mjs';

/** Milliseconds for one event: in the store alone, and with every tile looking for its own. */
export async function eventCost(folder) {
  const told = `${folder}/events.json`;
  const bench = ['node_modules/vitest/vitest.mjs', 'bench', '--run', '--outputJson', told, 'scripts/bench'];
  const run = start(bench, { stdio: ['ignore', 'ignore', 'inherit'] });
  if ((await new Promise((resolve) => run.on('close', resolve))) !== 0)
    throw new Error('The events could not be measured');
  const { files } = JSON.parse(readFileSync(told, 'utf8'));
  return files[0].groups[0].benchmarks.map(({ median }) => median);
}

const events = 1000;
const atOnce = 20;

/** What the app knows, as it has stored it: a second later at most. */
const heldStates = (page) =>
  page.evaluate(() => {
    const { locations } = JSON.parse(localStorage.getItem('state/homes'));
    return Object.fromEntries(locations.big.devices.map(({ id, features }) => [id, features]));
  });
const values = (features) =>
  JSON.stringify(
    Object.entries(features).map(([name, { states }]) => [
      name,
      Object.entries(states).map(([state, { value }]) => [state, value]),
    ]),
  );

/** Does a burst of events lose any, and does the app answer touches meanwhile? */
export async function burst(chrome, address) {
  const order = async (path, method = 'GET', body = undefined) =>
    (await fetch(`${address}/_sim/${path}`, { method, body: body && JSON.stringify(body) })).json();
  await order('reset', 'POST', { scenario: 'big' });
  const context = await chrome.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(address);
  await page.getByTestId('SignInEmailInput').fill('owner@example.com');
  await page.getByTestId('SignInPasswordInput').fill('Demo-1234');
  await page.getByTestId('SignInButton').click();
  await page.getByRole('listitem').nth(199).waitFor();
  await page.waitForTimeout(1000);

  const { headers } = (await order('requests')).find(({ headers }) => headers.authorization);
  const plugs = Object.values((await order('state')).homes.big.devices).filter(({ features }) => features.smartplug);
  let sent = 0;
  async function command() {
    while (sent < events) {
      sent += 1;
      const { id } = plugs[sent % plugs.length];
      const value = Math.floor(sent / plugs.length) % 2 === 0;
      await fetch(`${address}/devices/${id}/action`, {
        method: 'POST',
        headers: { authorization: headers.authorization, 'content-type': 'application/json' },
        body: JSON.stringify({ feature: 'smartplug', action: 'onoff', params: { value } }),
      });
    }
  }
  const since = performance.now();
  const commands = Promise.all(Array.from({ length: atOnce }, command));
  // A key is pressed now and then: the browser tells how long each took, up to the picture that shows it.
  await page.getByTestId('AlarmPinInput').focus();
  await page.evaluate(() => {
    globalThis.touches = [];
    const seen = new PerformanceObserver((list) => {
      for (const { name, duration } of list.getEntries()) if (name === 'keydown') touches.push(duration);
    });
    seen.observe({ type: 'event', durationThreshold: 16 });
  });
  let pressed = 0;
  for (; sent < events; pressed += 1) {
    await page.keyboard.press('1');
    await page.waitForTimeout(50);
  }
  await commands;
  const took = performance.now() - since;

  const { devices } = (await order('state')).homes.big;
  const late = performance.now() + 5000;
  let different = [];
  do {
    const held = await heldStates(page);
    different = Object.values(devices).filter(({ id, features }) => values(held[id] ?? {}) !== values(features));
    await page.waitForTimeout(100);
  } while (different.length > 0 && performance.now() < late);
  const touches = await page.evaluate(() => touches.sort((a, b) => b - a));
  await context.close();
  return {
    perSecond: (events / took) * 1000,
    different: different.length,
    // Quicker ones than a picture's time are not told.
    touch: touches[Math.floor(pressed / 2)] ?? 16,
    slowestTouch: touches[0] ?? 16,
  };
}
