// Measures the production build in a real browser: start-up time, download size, memory, cost of live events.
import { gzipSync } from 'node:zlib';
import { burst, eventCost } from './bench/homes.mjs';
import { browser, packages } from './install.mjs';
import { expo, run, startSimulator } from './processes.mjs';

const rounds = 7;
const folder = '.expo/bench';

packages();
const executablePath = browser();
const { chromium } = await import('@playwright/test');
const exitCode = await run(expo('export', '--platform', 'web', '--output-dir', folder), {
  stdio: ['ignore', 'ignore', 'inherit'],
});
if (exitCode !== 0) process.exit(1);
const address = await startSimulator('--port', '0', '--dist', folder);
const chrome = await chromium.launch({ executablePath });

/** Opens the app with an empty cache and waits until the sign-in form accepts input. */
async function open() {
  const context = await chrome.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const scripts = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.body());
  });
  const since = performance.now();
  await page.goto(`${address}/`, { waitUntil: 'commit' });
  await page.getByTestId('SignInEmailInput').fill('owner@example.com');
  const usable = performance.now() - since;
  const painted = await page.evaluate(() => performance.getEntriesByName('first-contentful-paint')[0]?.startTime);
  const devtools = await context.newCDPSession(page);
  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  const sent = (await Promise.all(scripts)).reduce((sum, script) => sum + gzipSync(script).length, 0);
  await context.close();
  return { painted, usable, sent, usedSize };
}

await open(); // Warm-up run.
const samples = [];
for (let round = 0; round < rounds; round++) samples.push(await open());
const median = (name) => samples.map((sample) => sample[name]).sort((a, b) => a - b)[(rounds - 1) / 2];
console.log(`
first paint          ${median('painted').toFixed(0)} ms
first usable screen  ${median('usable').toFixed(0)} ms
JavaScript sent      ${(median('sent') / 1000).toFixed(0)} kB (gzip)
memory in use        ${(median('usedSize') / 1e6).toFixed(1)} MB
`);

const { perSecond, different, touch, slowestTouch } = await burst(chrome, address);
const [inStore, withTiles] = await eventCost(folder);
console.log(`A home of 200 devices and 40 rules:
one live event       ${inStore.toFixed(3)} ms in the store, ${withTiles.toFixed(3)} ms with all tiles
1,000 live events    ${perSecond.toFixed(0)} a second, ${different} devices differ from the backend afterwards
a touch meanwhile    ${touch} ms, the slowest ${slowestTouch} ms
`);
await chrome.close();
process.exit(different ? 1 : 0);
