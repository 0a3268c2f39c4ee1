// Child processes that never outlive the script that started them.
import { spawn } from 'node:child_process';

const children = new Set();
const killAll = (signal = 'SIGTERM') => {
  for (const child of children) child.kill(signal);
};
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.on(signal, () => {
    killAll(signal);
    process.exit(1);
  });
}
process.on('exit', () => killAll());

// Without these, Expo goes online and downloads a debugger.
const quiet = { EXPO_OFFLINE: '1', EXPO_UNSTABLE_HEADLESS: '1', EXPO_NO_TELEMETRY: '1' };

/** Spawns Node directly: a shell in between would not forward signals. */
export function start(args, { env, ...options } = {}) {
  const child = spawn(process.execPath, args, { env: { ...process.env, ...quiet, ...env }, ...options });
  children.add(child);
  child.on('exit', () => children.delete(child));
  return child;
}

/** Like `start`, but resolves with the exit code. */
export function run(args, options) {
  const child = start(args, { stdio: 'inherit', ...options });
  return new Promise((resolve) => child.on('close', (code) => resolve(code ?? 1)));
}

export const simulator = (...options) => ['--import', 'tsx', 'simulator/index.ts', ...options];
export const expo = (...options) => ['node_modules/expo/bin/cli', ...options];
export const playwright = (...options) => ['node_modules/@playwright/test/cli.js', 'test', ...options];
export const vitest = (...options) => ['node_modules/vitest/vitest.mjs', ...options];
export const phoneTests = (...options) => vitest('run', '--config', 'e2e/phones/vitest.config.mts', ...options);
/** Plain JavaScript instead of Hermes bytecode, so that the phone tests can run the bundle in Node. */
export const phoneBundle = (os) =>
  expo('export', '--platform', os, '--output-dir', `.expo/${os}`, '--no-bytecode', '--no-minify');

/** Starts a simulator; resolves with its address, which it prints first. */
export function startSimulator(...options) {
  const child = start(simulator(...options), { stdio: ['ignore', 'pipe', 'inherit'] });
  return new Promise((resolve, reject) => {
    child.stdout.once('data', (line) => {
      child.stdout.pipe(process.stdout);
      resolve(String(line).split('\n')[0].trim());
    });
    child.on('exit', () => reject(new Error('The simulator exited before it was ready')));
  });
}
