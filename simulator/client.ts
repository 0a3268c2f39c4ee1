// Typed client of the simulator's control endpoints (/_sim), for tests.
import type { RecordedRequest } from './controls';
import type { SocketAction } from './sockets';
import type { Scenario } from './state/fresh';
import type { State } from './state/state';

export type Stub = {
  /** Without a status the real handler runs, and `body` only replaces its response body. */
  status?: number;
  body?: unknown;
  /** In milliseconds. */
  delay?: number;
  /** Never respond. */
  hang?: boolean;
  /** How many requests the stub applies to; 1 by default. */
  times?: number;
  /** Run the real handler, but emit none of its socket events. */
  quiet?: boolean;
};

/** Objects are merged, arrays and primitives are replaced, and null deletes the key. */
export type Patch<T> = T extends unknown[] ? T : T extends object ? { [K in keyof T]?: Patch<T[K]> | null } : T;

export type SentRequest = Omit<RecordedRequest, 'body'> & { body?: Record<string, unknown> };

/** `origin` may be a function, for a simulator that has not started yet. */
export function backendAt(origin: string | (() => string)) {
  const url = () => (typeof origin === 'string' ? origin : origin());
  async function control<T = void>(method: string, name: string, body?: object): Promise<T> {
    const response = await fetch(`${url()}/_sim/${name}`, { method, body: body && JSON.stringify(body) });
    if (!response.ok) throw new Error(`${method} /_sim/${name} failed: ${await response.text()}`);
    return response.json();
  }
  return {
    /** Restores the scenario's data and clears tokens, stubs and recorded requests. */
    reset: (scenario?: Scenario) => control('POST', 'reset', { scenario }),
    /** Overrides the next matching request. `path` may end in "*"; without a `method`, any matches. */
    stub: (method: string | undefined, path: string, stub: Stub) =>
      control('POST', 'replies', { method, path, ...stub }),
    /**
     * Stubs like `stub`, but the response waits until the returned function is called. Unlike a delay, a hold cannot
     * race the test.
     */
    async hold(method: string | undefined, path: string, stub: Stub = {}) {
      const hold = crypto.randomUUID();
      await control('POST', 'replies', { method, path, hold, ...stub });
      return () => control('POST', 'release', { hold });
    },
    /** The requests received since the last reset, oldest first. */
    async requests(method?: string, path?: string) {
      const all = await control<SentRequest[]>('GET', 'requests');
      return all.filter((request) => (!method || request.method === method) && (!path || request.path === path));
    },
    /** Sends a socket event to every connected client; resolves with how many acknowledged it. */
    emit: (type: string, eventData: object = {}) =>
      control<{ acknowledged: number }>('POST', 'events', { type, eventData }),
    /** Trips a sensor and sets off the alarm; in the villa by default. */
    burglary: (homeId?: string) => control<{ deviceId: string; name: string }>('POST', 'burglary', { homeId }),
    state: () => control<State>('GET', 'state'),
    /** Changes the backend's data without emitting an event. */
    patchState: (patch: Patch<State>) => control<State>('PATCH', 'state', patch),
    /** Signs a user in without a request that tests would see. */
    issueTokens: (userId: string) => control<{ access: string; refresh: string }>('POST', 'sessions', { userId }),
    expireTokens: () => control('POST', 'tokens', { action: 'expire' }),
    sockets: (action: SocketAction) => control('POST', 'sockets', { action }),
  };
}
export type Backend = ReturnType<typeof backendAt>;
