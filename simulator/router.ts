import type { SocketEvents } from './sockets';
import type { State, User } from './state/state';

export type Fields = Record<string, unknown>;

/** An answer that is no success. */
export class HttpError extends Error {
  constructor(
    readonly status: number,
    readonly body: Fields,
  ) {
    super(String(body.message));
  }
}
/** Refuses with the backend's code, and with what the app may need to go on. */
export function reject(code: number, message: string, details?: Fields, status = 400): never {
  throw new HttpError(status, { code, message, details });
}

/** Who hears an event: the phones that show a home, or all phones of a person. */
export type Audience = { home: string } | { user: string };

export type Call<Param extends string = never> = {
  readonly state: State;
  readonly user: User;
  /** What the caller showed to be let in. */
  readonly token: string;
  /** Parts of the path, decoded. */
  readonly params: Record<Param, string>;
  readonly query: URLSearchParams;
  readonly body: Fields;
  /** Sends a live event as soon as the answer is out. */
  emit<T extends keyof SocketEvents>(to: Audience, type: T, eventData: SocketEvents[T]): void;
  /** What the gateway does later; forgotten when the simulator is reset. */
  after(seconds: number, action: () => void): void;
};

type ParamsOf<Path extends string> = Path extends `${string}:${infer Name}/${infer Rest}`
  ? Name | ParamsOf<`/${Rest}`>
  : Path extends `${string}:${infer Name}`
    ? Name
    : never;

export type Route = { method: string; path: string[]; open: boolean; handler: (call: Call<string>) => unknown };

/** A table of routes: "METHOD /path/:part" and what answers it. A handler knows the parts of its path. */
export const routes = <Key extends string>(table: { [K in Key]: (call: Call<ParamsOf<K>>) => unknown }): Route[] =>
  Object.entries<(call: Call<string>) => unknown>(table).map(([key, handler]) => {
    const [method = '', path = ''] = key.split(' ');
    return { method, path: path.split('/'), open: false, handler };
  });

/** The same for calls that need no sign-in. */
export const publicRoutes: typeof routes = (table) => routes(table).map((route) => ({ ...route, open: true }));

export function match(table: readonly Route[], method: string, path: string) {
  const parts = path.split('/').map(decode);
  const route = table.find(
    (r) =>
      r.method === method &&
      r.path.length === parts.length &&
      r.path.every((part, at) => (part.startsWith(':') ? parts[at] !== '' : part === parts[at])),
  );
  if (!route) return null;
  const params = Object.fromEntries(
    route.path.flatMap((part, at) => (part.startsWith(':') ? [[part.slice(1), parts[at] ?? '']] : [])),
  );
  return { route, params };
}
export function decode(part: string) {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
}
