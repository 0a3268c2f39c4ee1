import { buildSettings } from '#/core/config/buildSettings';
import type { Env } from '#/core/config/editions';
import type { Stubs } from './nativeModules';

type Request = { constructorArgs: [Response]; controller?: AbortController };
type Response = { response?: globalThis.Response };
type Init = { method: string; headers: [string, string][]; redirect: RequestRedirect };

/** The origins of the edition's production backend, error reports and user pool. */
function originsOf(edition: Env) {
  const { API_URL, bugReportSystem, cognitoProdAuth } = buildSettings(edition);
  const region = cognitoProdAuth.userPoolId.split('_')[0];
  return [API_URL, bugReportSystem.url, `https://cognito-idp.${region}.amazonaws.com`].map(
    (url) => new URL(url).origin,
  );
}

/** The phone's HTTP client and WebSockets. The simulator serves the edition's own origins; any other is a fault. */
export function network(
  backend: string,
  edition: Env,
  report: (fault: string) => void,
  emit: (event: string, payload: object) => void,
) {
  const origins = originsOf(edition);
  function toSimulator(url: string) {
    const { origin, pathname, search } = new URL(url.replace(/^ws/, 'http'));
    if (origins.includes(origin)) return backend + pathname + search;
    report(`${edition} has no server at ${origin}`);
    throw new Error('Unknown host');
  }
  const sockets = new Map<number, WebSocket>();
  const pending = new Set<Request>();

  const stubs: Stubs = {
    NativeRequest: {
      async start(this: Request, url: string, { method, headers, redirect }: Init, body: Uint8Array | null) {
        // Expo's fetch writes every cacheable response to the disk, in clear text with its URL.
        if (!new Headers(headers).get('cache-control')?.includes('no-store')) report(`${method} ${url} can be cached`);
        this.controller = new AbortController();
        const init = { method, headers, redirect, body: body && Buffer.from(body), signal: this.controller.signal };
        const response = fetch(toSimulator(url), init);
        pending.add(this);
        this.constructorArgs[0].response = await response.finally(() => pending.delete(this));
      },
      async cancel(this: Request) {
        this.controller?.abort();
      },
    },
    NativeResponse: {
      status(this: Response) {
        return this.response?.status ?? -1;
      },
      _rawHeaders(this: Response) {
        return [...(this.response?.headers ?? [])];
      },
      text(this: Response) {
        return this.response?.text();
      },
    },
    WebSocketModule: {
      connect(url: string, protocols: string[] | null, _options: object, id: number) {
        const socket = new WebSocket(toSimulator(url), protocols ?? []);
        sockets.set(id, socket);
        socket.onopen = () => emit('websocketOpen', { id, protocol: socket.protocol });
        socket.onmessage = ({ data }) => emit('websocketMessage', { id, type: 'text', data });
        socket.onerror = () => emit('websocketFailed', { id, message: 'No connection' });
        socket.onclose = ({ code, reason }) => emit('websocketClosed', { id, code, reason });
      },
      send: (text: string, id: number) => sockets.get(id)?.send(text),
      close: (code: number, reason: string, id: number) => sockets.get(id)?.close(code, reason),
    },
  };
  return {
    stubs,
    isRequesting: () => pending.size > 0,
    disconnect() {
      for (const socket of sockets.values()) {
        socket.onclose = null;
        socket.close();
      }
    },
  };
}
