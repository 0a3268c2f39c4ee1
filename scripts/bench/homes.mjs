// A home of 200 devices and 40 rules: the cost of one live event, and a burst of 1,000.
import { readFileSync } from 'node:fs';
import { run, vitest } from '../processes.mjs';
import { controlOf, signIn, viewport } from './session.mjs';

/** Milliseconds for one event: in the store alone, and with every tile's selector. */
export async function eventCost(folder) {
  const report = `${folder}/events.json`;
  const bench = vitest('bench', '--run', '--outputJson', report, 'scripts/bench');
  if ((await run(bench, { stdio: ['ignore', 'ignore', 'inherit'] })) !== 0)
    throw new Error('The events could not be measured');
  const { files } = JSON.parse(readFileSync(report, 'utf8'));
  return files[0].groups[0].benchmarks.map(({ median }) => median);
}

const events = 1000;
const concurrency = 20;

const statesInStore = (page) =>
  page.evaluate(() => {
    const { locations } = testHandle.store.getState().homes;
    return Object.fromEntries(locations.big.devices.map(({ id, features }) => [id, features]));
  });
const values = (features) =>
  JSON.stringify(
    Object.entries(features).map(([name, { states }]) => [
      name,
      Object.entries(states).map(([state, { value }]) => [state, value]),
    ]),
  );

/** Checks that a burst loses no event, and measures input latency during it. */
export async function burst(chrome, address) {
  const control = controlOf(address);
  await control('reset', 'POST', { scenario: 'big' });
  const context = await chrome.newContext({ viewport });
  const page = await context.newPage();
  await signIn(page, address);

  const { headers } = (await control('requests')).find(({ headers }) => headers.authorization);
  const plugs = Object.values((await control('state')).homes.big.devices).filter(({ features }) => features.smartplug);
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
  const commands = Promise.all(Array.from({ length: concurrency }, command));
  // Press a key at intervals; the browser reports the time from each press to the next paint.
  await page.evaluate(() => {
    globalThis.touches = [];
    const observer = new PerformanceObserver((list) => {
      for (const { name, duration } of list.getEntries()) if (name === 'keydown') touches.push(duration);
    });
    observer.observe({ type: 'event', durationThreshold: 16 });
  });
  let pressed = 0;
  for (; sent < events; pressed += 1) {
    await page.keyboard.press('1');
    await page.waitForTimeout(50);
  }
  await commands;
  const took = performance.now() - since;

  const { devices } = (await control('state')).homes.big;
  const deadline = performance.now() + 5000;
  let different = [];
  do {
    const inStore = await statesInStore(page);
    different = Object.values(devices).filter(({ id, features }) => values(inStore[id] ?? {}) !== values(features));
    await page.waitForTimeout(100);
  } while (different.length > 0 && performance.now() < deadline);
  const touches = await page.evaluate(() => touches.sort((a, b) => b - a));
  await context.close();
  return {
    perSecond: (events / took) * 1000,
    different: different.length,
    // The browser does not report events shorter than a frame.
    touch: touches[Math.floor(pressed / 2)] ?? 16,
    slowestTouch: touches[0] ?? 16,
  };
}
