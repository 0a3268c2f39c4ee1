// Bundles the app for Android and iOS and runs the tests in e2e/phones. Arguments go to Vitest.
import { packages } from './install.mjs';
import { phoneBundle, phoneTests, run } from './processes.mjs';

packages();
const codes = await Promise.all(
  ['android', 'ios'].map((os) => run(phoneBundle(os), { stdio: ['ignore', 'ignore', 'inherit'] })),
);
process.exit(codes.some(Boolean) ? 1 : await run(phoneTests(...process.argv.slice(2))));
