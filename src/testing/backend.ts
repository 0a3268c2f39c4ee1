import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { afterAll, beforeAll, beforeEach, vi } from 'vitest';

type ReceivedRequest = {
  method: string;
  path: string;
  body: Record<string, unknown> | undefined;
  status: number | null;
};
export type Plan = { status?: number; body?: unknown; delay?: number; hang?: boolean; times?: number; quiet?: boolean };

/**
 * Runs the simulator for a test file and resets it before each test. App modules read its URL on import, so tests
 * import them in `load`, which runs once it is up.
 */
export function simulatedBackend(load: () => Promise<void>) {
  let simulator: ChildProcess;
  let url = '';
  const order = async (path: string, body: object = {}) =>
    (await fetch(`${url}/_sim/${path}`, { method: 'POST', body: JSON.stringify(body) })).json();

  // Generous timeouts for busy machines.
  vi.setConfig({ testTimeout: 30_000, hookTimeout: 60_000 });

  beforeAll(async () => {
    simulator = spawn(process.execPath, ['--import', 'tsx', 'simulator/index.ts', '--port', '0'], {
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    url = String((await once(simulator.stdout!, 'data'))[0]).trim();
    vi.stubGlobal('location', new URL(`${url}/?api=${url}`));
    await load();
  });
  afterAll(() => void simulator.kill());
  beforeEach(() => order('reset'));

  return {
    order,
    answer: (method: string, path: string, plan: Plan) => order('replies', { method, path, ...plan }),
    async requests(path?: string): Promise<ReceivedRequest[]> {
      const all: ReceivedRequest[] = await (await fetch(`${url}/_sim/requests`)).json();
      return all.filter((seen) => !path || seen.path === path);
    },
  };
}
