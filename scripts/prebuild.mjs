// Generates the native projects of the edition that ENV names, as in `ENV=grovant npm run native`. Needs no network.
import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { packages } from './install.mjs';
import { expo, run } from './processes.mjs';

packages();
const folder = '.expo';
mkdirSync(folder, { recursive: true });
// Use the pinned template, so that nothing is downloaded. Expo accepts it only as a tarball.
const pack = ['pack', './node_modules/expo-template-bare-minimum', '--pack-destination', folder, '--silent'];
const template = execFileSync('npm', pack, { encoding: 'utf8' }).trim();
const options = ['--clean', '--no-install', '--template', `./${folder}/${template}`, ...process.argv.slice(2)];
process.exit(await run(expo('prebuild', ...options), { env: { EXPO_NO_GIT_STATUS: '1' } }));
