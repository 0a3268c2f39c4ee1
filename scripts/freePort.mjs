import { createServer } from 'node:net';

const canListen = (port, host) =>
  new Promise((resolve) => {
    const server = createServer().on('error', () => resolve(false));
    server.listen(port, host, () => server.close(() => resolve(true)));
  });

/** Resolves with the port, or with the next free one if it is taken. */
export async function freePort(port) {
  // macOS lets a server listen on all addresses while another one listens on 127.0.0.1, as the simulator does.
  const free = (await canListen(port)) && (await canListen(port, '127.0.0.1'));
  return free ? port : freePort(port + 1);
}
