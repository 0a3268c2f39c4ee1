// The dashboard of a home with 200 devices: its start, what one live event re-renders, and lost frames.
import { setTimeout as sleep } from 'node:timers/promises';
import { controlOf, heapSize, median, signIn, timeStart, viewport } from './session.mjs';

const PAGES = 5;
const EVENTS = 1000;
const BURST_MS = 10_000;
/** A tile at the top of the first page. */
const watched = 'big-smartplug-1';

/** Resets the simulator to the large home, with its devices spread over several pages. Returns the plugs' ids. */
async function prepare(control) {
  await control('reset', 'POST', { scenario: 'big' });
  const devices = Object.values((await control('state')).homes.big.devices);
  const tiles = devices.map(({ id }, index) => ({ id, type: 0, page: Math.floor((index * PAGES) / devices.length) }));
  const big = [{ id: 'alarm', type: 1, page: 0 }, ...tiles].map((entry) => ({ ...entry, visible: true }));
  await control('state', 'PATCH', { users: { owner: { dashboard: { big } } } });
  return devices.filter(({ features }) => features.smartplug).map(({ id }) => id);
}

const reportPower = (control, deviceId, value) =>
  control('events', 'POST', {
    type: 'device-state-changed',
    eventData: { rootLocationId: 'big', deviceId, changes: [{ feature: 'smartplug', stateName: 'demand', value }] },
  });

/** Runs in the page: collects in `globalThis.rendered` the tile of every component that React re-renders. */
function recordRenders() {
  const PERFORMED_WORK = 1;
  globalThis.rendered = new Set();
  function visit(fiber, outerTile) {
    const testID = fiber.memoizedProps?.testID;
    const tile = outerTile ?? (testID?.startsWith('widget') ? testID : undefined);
    if (fiber.flags & PERFORMED_WORK) rendered.add(tile ?? 'elsewhere');
    // React reuses the children of a subtree without changes, stale flags and all.
    if (fiber.child === fiber.alternate?.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child, tile);
  }
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_, root) => visit(root.current),
  };
}

async function rendersOfOneEvent(page, control) {
  await page.evaluate(() => rendered.clear());
  await reportPower(control, watched, 777);
  await page.getByTestId(`widgetDevice-${watched}`).getByText('777').waitFor();
  await page.waitForTimeout(500);
  const names = await page.evaluate(() => [...rendered]);
  return { tiles: names.filter((name) => name !== 'elsewhere').length, elsewhere: names.includes('elsewhere') };
}

/** The frames, at 60 a second, that the page's main thread misses while `action` runs. */
async function lostFrames(page, action) {
  await page.evaluate(() => {
    globalThis.frameCount = { lost: 0 };
    const own = frameCount;
    requestAnimationFrame(function onFrame(time) {
      own.lost += Math.max(0, Math.round(((time - (own.previous ?? time)) * 60) / 1000) - 1);
      own.previous = time;
      if (!own.ended) requestAnimationFrame(onFrame);
    });
  });
  await action();
  return page.evaluate(() => Object.assign(frameCount, { ended: true }).lost);
}

/** Swipes to the last page and back. */
async function swipe(page, devtools) {
  const touch = (type, x) => devtools.send('Input.dispatchTouchEvent', { type, touchPoints: x ? [{ x, y: 400 }] : [] });
  for (const direction of [-1, 1])
    for (let turn = 1; turn < PAGES; turn += 1) {
      const from = viewport.width / 2 - direction * 150;
      await touch('touchStart', from);
      for (let step = 1; step <= 12; step += 1)
        await Promise.all([touch('touchMove', from + direction * step * 25), sleep(16)]);
      await touch('touchEnd');
      const target = (direction < 0 ? turn : PAGES - 1 - turn) * viewport.width;
      await page.waitForFunction(
        (x) => document.querySelector('[data-testid=DashboardPager]').scrollLeft === x,
        target,
      );
    }
}

async function pacedBurst(control, plugs) {
  const since = performance.now();
  const sent = [];
  for (let index = 0; index < EVENTS; index += 1) {
    await sleep(Math.max(0, since + (index * BURST_MS) / EVENTS - performance.now()));
    sent.push(reportPower(control, plugs[index % plugs.length], index));
  }
  await Promise.all(sent);
}

/** Milliseconds that the page's main thread has worked, microtasks included. */
async function workDone(devtools) {
  const { metrics } = await devtools.send('Performance.getMetrics');
  return metrics.find(({ name }) => name === 'TaskDuration').value * 1000;
}

export async function dashboard(chrome, address, rounds) {
  const control = controlOf(address);
  const plugs = await prepare(control);
  async function inNewPage(options, measure) {
    const context = await chrome.newContext({ viewport, hasTouch: true, ...options });
    const page = await context.newPage();
    const result = await measure(page, await context.newCDPSession(page));
    await context.close();
    return result;
  }

  const { storageState, renders } = await inNewPage({}, async (page) => {
    await page.addInitScript(recordRenders);
    await signIn(page, address);
    return { storageState: await page.context().storageState(), renders: await rendersOfOneEvent(page, control) };
  });

  // The stored state lacks this name, so the name marks the arrival of live data.
  await control('state', 'PATCH', { homes: { big: { devices: { [watched]: { name: 'Live', manualName: true } } } } });
  const marks = { stored: ['widgetAlarm'], seen: ['widgetAlarm', '', true], live: [`widgetDevice-${watched}`, 'Live'] };
  const starts = [];
  for (let round = 0; round < rounds; round += 1)
    starts.push(await inNewPage({ storageState }, (page) => timeStart(page, address, marks)));

  const underLoad = (rate) =>
    inNewPage({ storageState }, async (page, devtools) => {
      await timeStart(page, address, marks);
      await page.waitForTimeout(4000);
      await devtools.send('Performance.enable');
      await devtools.send('Emulation.setCPUThrottlingRate', { rate });
      const swiping = await lostFrames(page, () => swipe(page, devtools));
      const before = await workDone(devtools);
      const burst = await lostFrames(page, () => pacedBurst(control, plugs));
      const perEvent = ((await workDone(devtools)) - before) / EVENTS;
      return { swiping, burst, perEvent, memory: await heapSize(devtools) };
    });
  const start = Object.fromEntries(['stored', 'seen', 'live', 'sent'].map((name) => [name, median(starts, name)]));
  return { ...start, renders, normal: await underLoad(1), slowed: await underLoad(4) };
}
