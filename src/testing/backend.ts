import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { afterAll, beforeAll, beforeEach, vi } from 'vitest';

type Seen = { method: string; path: string; body: Record<string, unknown> | undefined; status: number | null };
export type Plan = { status?: number; body?: unknown; delay?: number; hang?: boolean; times?: number; quiet?: boolean };

/**
 * The simulated backend for the tests of a file, fresh for each of them. The app's modules take its address when they
 * load, so the tests import them after it runs: in `load`.
 */
export function simulatedBackend(load: () => Promise<void>) {
  let simulator: ChildProcess;
  let at = '';
  const order = async (path: string, body: object = {}) =>
    (await fetch(`${at}/_sim/${path}`, { method: 'POST', body: JSON.stringify(body) })).json();

  // Busy machines take their time.
  vi.setConfig({ testTimeout: 30_000, hookTimeout: 60_000 });

  beforeAll(async () => {
    simulator = spawn(process.execPath, ['--import', 'tsx', 'simulator/index.ts', '--port', '0'], {
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    at = String((await once(simulator.stdout!, 'data'))[0]).trim();
    vi.stubGlobal('location', new URL(`${at}/?api=${at}`));
    await load();
  });
  afterAll(() => void simulator.kill());
  beforeEach(() => order('reset'));

  return {
    order,
    answer: (method: string, path: string, plan: Plan) => order('replies', { method, path, ...plan }),
    async requests(path?: string): Promise<Seen[]> {
      const all: Seen[] = await (await fetch(`${at}/_sim/requests`)).json();
      return all.filter((seen) => !path || seen.path === path);
    },
  };
}
