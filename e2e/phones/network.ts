import type { Answers } from './nativeModules';

type Request = { made: [Response]; ending?: AbortController };
type Response = { answer?: globalThis.Response };
type Sent = { method: string; headers: [string, string][]; redirect: RequestRedirect };

/** The phone's HTTP client and web sockets. Whatever host the app calls, the simulated backend answers. */
export function network(backend: string, emit: (event: string, payload: object) => void) {
  const here = (url: string) => backend + url.replace(/^\w+:\/\/[^/]+/, '');
  const sockets = new Map<number, WebSocket>();

  const answers: Answers = {
    NativeRequest: {
      async start(this: Request, url: string, { method, headers, redirect }: Sent, body: Uint8Array | null) {
        this.ending = new AbortController();
        const sent = { method, headers, redirect, body: body && Buffer.from(body), signal: this.ending.signal };
        this.made[0].answer = await fetch(here(url), sent);
      },
      async cancel(this: Request) {
        this.ending?.abort();
      },
    },
    NativeResponse: {
      status(this: Response) {
        return this.answer?.status ?? -1;
      },
      _rawHeaders(this: Response) {
        return [...(this.answer?.headers ?? [])];
      },
      text(this: Response) {
        return this.answer?.text();
      },
    },
    WebSocketModule: {
      connect(url: string, protocols: string[] | null, _options: object, id: number) {
        const socket = new WebSocket(here(url), protocols ?? []);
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
    answers,
    disconnect() {
      for (const socket of sockets.values()) {
        socket.onclose = null;
        socket.close();
      }
    },
  };
}
