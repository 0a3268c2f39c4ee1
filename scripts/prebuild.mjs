// Makes the native projects of the edition that ENV names, as in `ENV=grovant npm run native`. Needs no network.
import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { packages } from './install.mjs';
import { expo, start } from './processes.mjs';

packages();
const folder = '.expo';
mkdirSync(folder, { recursive: true });
// The template inside Expo belongs to the next version. This one is among the project's packages, and Expo takes it packed.
const pack = ['pack', './node_modules/expo-template-bare-minimum', '--pack-destination', folder, '--silent'];
const template = execFileSync('npm', pack, { encoding: 'utf8' }).trim();
const options = ['--clean', '--no-install', '--template', `./${folder}/${template}`, ...process.argv.slice(2)];
const run = start(expo('prebuild', ...options), { stdio: 'inherit', env: { EXPO_NO_GIT_STATUS: '1' } });
run.on('exit', (code) => process.exit(code ?? 1));
