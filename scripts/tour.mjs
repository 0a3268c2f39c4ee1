// Runs the tour, of the named features or routes or else of all: `npm run tour -- settings About [--phones]`.
// The browser's tour saves screenshots and contact sheets in tour/.
import { rmSync } from 'node:fs';
import { saveContactSheets } from './contactSheets.mjs';
import { browser, packages } from './install.mjs';
import { playwright, run } from './processes.mjs';
import { buildWebIfStale } from './webBuild.mjs';

const args = process.argv.slice(2);
const options = args.filter((arg) => arg.startsWith('-') && arg !== '--phones');
const TOUR = args.filter((arg) => !arg.startsWith('-')).join(' ');

if (args.includes('--phones')) {
  process.exit(await run(['scripts/test-phones.mjs', 'tour.test', ...options], { env: { TOUR } }));
}

packages();
const env = { TOUR, TOUR_OUTPUT: 'tour', CHROMIUM: browser() };
if (!(await buildWebIfStale())) process.exit(1);
rmSync(env.TOUR_OUTPUT, { recursive: true, force: true });
const workers = TOUR ? ['--workers=1'] : [];
const code = await run(playwright('e2e/tour/tour.spec.ts', ...workers, ...options), { env });
for (const sheet of await saveContactSheets(env.TOUR_OUTPUT, env.CHROMIUM)) console.log(`Contact sheet: ${sheet}`);
process.exit(code);
