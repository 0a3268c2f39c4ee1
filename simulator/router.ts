import type { SocketEvents } from './sockets';
import type { State, User } from './state/state';

export type Fields = Record<string, unknown>;

/** Thrown by a handler to send an error response. */
export class HttpError extends Error {
  constructor(
    readonly status: number,
    readonly body: Fields,
  ) {
    super(String(body.message));
  }
}
/** Ends the request with an error response in the backend's format. */
export function reject(code: number, message: string, details?: Fields, status = 400): never {
  throw new HttpError(status, { code, message, details });
}

/** An event's recipients: the clients subscribed to a home, or all clients of a user. */
export type Audience = { home: string } | { user: string };

export type Call<Param extends string = never> = {
  readonly state: State;
  readonly user: User;
  /** The request's bearer token. */
  readonly token: string;
  /** The edition of the app that sent the request, if its `companyId` header names one. */
  readonly edition?: string;
  /** Decoded path parameters. */
  readonly params: Record<Param, string>;
  readonly query: URLSearchParams;
  readonly body: Fields;
  /** Emits a socket event after the response has been sent. */
  emit<T extends keyof SocketEvents>(to: Audience, type: T, eventData: SocketEvents[T]): void;
  /** Schedules a delayed gateway action; a reset cancels it. */
  after(seconds: number, action: () => void): void;
};

/** What a gateway needs to act by itself, outside a request. */
export type GatewayContext = Pick<Call, 'state' | 'emit' | 'after'>;

type ParamsOf<Path extends string> = Path extends `${string}:${infer Name}/${infer Rest}`
  ? Name | ParamsOf<`/${Rest}`>
  : Path extends `${string}:${infer Name}`
    ? Name
    : never;

export type Route = { method: string; path: string[]; open: boolean; handler: (call: Call<string>) => unknown };

/** Builds routes from a table keyed by "METHOD /path/:param". Each handler's `params` are typed from its key. */
export const routes = <Key extends string>(table: { [K in Key]: (call: Call<ParamsOf<K>>) => unknown }): Route[] =>
  Object.entries<(call: Call<string>) => unknown>(table).map(([key, handler]) => {
    const [method = '', path = ''] = key.split(' ');
    return { method, path: path.split('/'), open: false, handler };
  });

/** Like `routes`, for endpoints that need no token. */
export const publicRoutes: typeof routes = (table) => routes(table).map((route) => ({ ...route, open: true }));

export function match(table: readonly Route[], method: string, path: string) {
  const parts = path.split('/').map(decode);
  const route = table.find(
    (r) =>
      r.method === method &&
      r.path.length === parts.length &&
      r.path.every((part, index) => (part.startsWith(':') ? parts[index] !== '' : part === parts[index])),
  );
  if (!route) return null;
  const params = Object.fromEntries(
    route.path.flatMap((part, index) => (part.startsWith(':') ? [[part.slice(1), parts[index] ?? '']] : [])),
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
