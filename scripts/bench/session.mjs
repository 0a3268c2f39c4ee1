// What the measurements share: the simulator's controls, a signed-in page, and probes that run inside the page.
import { gzipSync } from 'node:zlib';

export const viewport = { width: 390, height: 844 };

export const controlOf =
  (address) =>
  async (path, method = 'GET', body = undefined) =>
    (await fetch(`${address}/_sim/${path}`, { method, body: body && JSON.stringify(body) })).json();

/** Signs the owner in, and resolves once the dashboard is idle and the home has been persisted. */
export async function signIn(page, address) {
  await page.goto(address);
  await page.getByTestId('SignInEmailInput').fill('owner@example.com');
  await page.getByTestId('SignInPasswordInput').fill('Demo-1234');
  await page.getByTestId('SignInButton').click();
  await page.getByTestId('widgetAlarm').waitFor();
  await page.waitForTimeout(4000);
}

/**
 * Runs in the page: notes in `globalThis.shownAt` when each mark first appears. A mark is a test id, the text that it
 * has to contain, and whether nothing may cover it, such as the splash screen.
 */
function noteAppearances(marks) {
  globalThis.shownAt = {};
  function appeared([testId, text = '', uncovered = false]) {
    const element = document.querySelector(`[data-testid="${testId}"]`);
    if (!element?.textContent.includes(text)) return false;
    if (!uncovered) return true;
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  }
  new MutationObserver(() => {
    for (const [name, mark] of Object.entries(marks))
      if (!shownAt[name] && appeared(mark)) shownAt[name] = performance.now();
  }).observe(document, { subtree: true, childList: true, characterData: true });
}

/** Opens the app. Resolves with the time of each mark, and the gzipped JavaScript that had arrived by the first one. */
export async function timeStart(page, address, marks) {
  await page.addInitScript(noteAppearances, marks);
  await page.goto(`${address}/`, { waitUntil: 'commit' });
  await page.waitForFunction((names) => names.every((name) => globalThis.shownAt?.[name]), Object.keys(marks));
  const { times, scripts } = await page.evaluate(() => ({
    times: shownAt,
    scripts: performance
      .getEntriesByType('resource')
      .filter(({ name, responseEnd }) => /\.js($|\?)/.test(name) && responseEnd <= Math.min(...Object.values(shownAt)))
      .map(({ name }) => name),
  }));
  const sizes = await Promise.all(scripts.map(async (url) => gzipSync(await (await fetch(url)).arrayBuffer()).length));
  return { ...times, sent: sizes.reduce((sum, size) => sum + size, 0) };
}

export async function heapSize(devtools) {
  await devtools.send('HeapProfiler.collectGarbage');
  return (await devtools.send('Runtime.getHeapUsage')).usedSize;
}

/** Of numbers, or of one property of the samples. */
export const median = (samples, name) =>
  samples.map((sample) => (name ? sample[name] : sample)).sort((a, b) => a - b)[Math.floor(samples.length / 2)];
