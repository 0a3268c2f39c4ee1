// Child processes that never outlive the script that started them.
import { spawn } from 'node:child_process';

const children = new Set();
const end = (signal = 'SIGTERM') => {
  for (const child of children) child.kill(signal);
};
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.on(signal, () => {
    end(signal);
    process.exit(1);
  });
}
process.on('exit', () => end());

// Without these, Expo looks for the internet and downloads a debugger.
const quiet = { EXPO_OFFLINE: '1', EXPO_UNSTABLE_HEADLESS: '1', EXPO_NO_TELEMETRY: '1' };

/** Runs a script with Node itself: a shell in between would not pass signals on. */
export function start(args, { env, ...options } = {}) {
  const child = spawn(process.execPath, args, { env: { ...process.env, ...quiet, ...env }, ...options });
  children.add(child);
  child.on('exit', () => children.delete(child));
  return child;
}

export const simulator = (...options) => ['--import', 'tsx', 'simulator/index.ts', ...options];
export const expo = (...options) => ['node_modules/expo/bin/cli', ...options];

/** Starts a simulator; resolves with its address, which it prints first. */
export function startSimulator(...options) {
  const child = start(simulator(...options), { stdio: ['ignore', 'pipe', 'inherit'] });
  return new Promise((resolve, fail) => {
    child.stdout.once('data', (line) => {
      child.stdout.pipe(process.stdout);
      resolve(String(line).split('\n')[0].trim());
    });
    child.on('exit', () => fail(new Error('The simulator ended before it was ready')));
  });
}
