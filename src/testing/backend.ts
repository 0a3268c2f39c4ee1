import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { afterAll, beforeAll, beforeEach, vi } from 'vitest';
import { backendAt } from '../../simulator/client';

export type { Stub } from '../../simulator/client';

/**
 * Runs the simulator for a test file, resets it before each test and returns its control client. App modules read the
 * simulator's URL on import, so tests import them in `load`, which runs once it is up.
 */
export function simulatedBackend(load: () => Promise<void>) {
  let simulator: ChildProcess;
  let url = '';
  const backend = backendAt(() => url);

  beforeAll(async () => {
    simulator = spawn(process.execPath, ['--import', 'tsx', 'simulator/index.ts', '--port', '0'], {
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    url = String((await once(simulator.stdout!, 'data'))[0]).trim();
    vi.stubGlobal('location', new URL(`${url}/?api=${url}`));
    await load();
  });
  afterAll(() => void simulator.kill());
  beforeEach(() => backend.reset());

  return { ...backend, requestsTo: (path: string) => backend.requests(undefined, path) };
}
