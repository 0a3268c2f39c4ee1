// Measures the production build in a real browser: start-up time, download size, memory, cost of live events.
import { roundTrips } from './bench/alarm.mjs';
import { dashboard } from './bench/dashboard.mjs';
import { burst, eventCost } from './bench/homes.mjs';
import { screens } from './bench/screens.mjs';
import { heapSize, median, timeStart, viewport } from './bench/session.mjs';
import { browser, packages } from './install.mjs';
import { expo, phoneBundle, phoneTests, run, startSimulator } from './processes.mjs';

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

/** Opens the app with an empty cache and waits for the sign-in form. */
async function open() {
  const context = await chrome.newContext({ viewport });
  const page = await context.newPage();
  const { usable, sent } = await timeStart(page, address, { usable: ['SignInEmailInput'] });
  await page.getByTestId('SignInEmailInput').fill('owner@example.com');
  const painted = await page.evaluate(() => performance.getEntriesByName('first-contentful-paint')[0]?.startTime);
  const usedSize = await heapSize(await context.newCDPSession(page));
  await context.close();
  return { painted, usable, sent, usedSize };
}

await open(); // Warm-up run.
const samples = [];
for (let round = 0; round < rounds; round++) samples.push(await open());
console.log(`
first paint          ${median(samples, 'painted').toFixed(0)} ms
first usable screen  ${median(samples, 'usable').toFixed(0)} ms
JavaScript sent      ${(median(samples, 'sent') / 1000).toFixed(0)} kB (gzip)
memory in use        ${(median(samples, 'usedSize') / 1e6).toFixed(1)} MB
`);

const { perSecond, different, touch, slowestTouch } = await burst(chrome, address);
const [inStore, withTiles] = await eventCost(folder);
console.log(`A home of 200 devices and 40 rules:
one live event       ${inStore.toFixed(3)} ms in the store, ${withTiles.toFixed(3)} ms with all tiles
1,000 live events    ${perSecond.toFixed(0)} a second, ${different} devices differ from the backend afterwards
a touch meanwhile    ${touch} ms, the slowest ${slowestTouch} ms
`);
const { stored, seen, live, sent, renders, normal, slowed } = await dashboard(chrome, address, rounds);
console.log(`Its dashboard, opened signed in:
first tiles          ${stored.toFixed(0)} ms, ${(stored / median(samples, 'usable')).toFixed(2)} times the sign-in form; seen at ${seen.toFixed(0)} ms, after the splash
live data            ${live.toFixed(0)} ms
JavaScript sent      ${(sent / 1000).toFixed(0)} kB (gzip) until the first tiles
one live event       re-renders ${renders.tiles} tile(s) and ${renders.elsewhere ? 'more' : 'nothing else'}; ${normal.perEvent.toFixed(2)} ms of work
frames lost, swiping ${normal.swiping}; ${slowed.swiping} with the processor slowed four times
frames lost, burst   ${normal.burst}; ${slowed.burst} slowed (1,000 events in ten seconds)
memory afterwards    ${(normal.memory / 1e6).toFixed(1)} MB
`);

const { start, back } = await roundTrips(chrome, address);
console.log(`Until an alarm shows that went off while the app was away:
at a start           ${start.toFixed(1)} round trips, with an expired token
on a return          ${back.toFixed(1)} round trips
`);

const { times, afterTen, afterHundred } = await screens(chrome, address);
console.log('From a tap to the screen, first time and the median of the next ones:');
for (const [name, [first, ...next]] of Object.entries(times))
  console.log(`${name.padEnd(21)}${first.toFixed(0)} ms, ${median(next).toFixed(0)} ms`);
console.log(
  `memory               ${(afterTen / 1e6).toFixed(1)} MB after 10 screens, ${(afterHundred / 1e6).toFixed(1)} MB after 100\n`,
);
await chrome.close();

// The test prints how many of the modules in the phones' bundles run at a start.
for (const os of ['android', 'ios']) await run(phoneBundle(os), { stdio: ['ignore', 'ignore', 'inherit'] });
const phonesFailed = await run(phoneTests('startUp'));
process.exit(phonesFailed || different || renders.tiles !== 1 || renders.elsewhere ? 1 : 0);
