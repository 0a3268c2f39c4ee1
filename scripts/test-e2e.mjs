// Runs the browser tests. Arguments go to Playwright: `npm run test:e2e -- signIn --workers=1`.
import { browser, packages } from './install.mjs';
import { playwright, run } from './processes.mjs';
import { buildWebIfStale } from './webBuild.mjs';

packages();
const env = { CHROMIUM: browser() };
if (!(await buildWebIfStale())) process.exit(1);
process.exit(await run(playwright(...process.argv.slice(2)), { env }));
