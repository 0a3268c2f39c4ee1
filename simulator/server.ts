// The HTTP server: records each request, applies stubs and dispatches to the routes.
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { areas } from './areas';
import { userPool } from './areas/userPool';
import { controls, type RecordedRequest, type Simulation } from './controls';
import { takeReply } from './replies';
import { type Call, type Fields, HttpError, match, reject } from './router';
import { createSocketServer } from './sockets';
import { editionOf } from './state/editions';
import { freshState } from './state/fresh';
import { userOfToken } from './state/tokens';
import { serveWeb } from './web';

const INVALID_TOKEN = 3003;
const NOT_SERVED = 501;
const PERMITTED_HEADERS = /^(authorization|cache-control|companyid|content-type|x-amz-.+)$/;

export function createSimulator(dist: string) {
  const timers = new Set<NodeJS.Timeout>();
  const server = createServer((req, res) => {
    handle(req, res).catch((error) => {
      console.error(error);
      res.destroy();
    });
  });
  // Longer than any pause in a test, so a request never races a closing connection.
  server.keepAliveTimeout = 60_000;
  const simulation: Simulation = {
    state: freshState(),
    requests: [],
    replies: [],
    holds: new Map(),
    sockets: createSocketServer(server, {
      userOf: (token) => userOfToken(simulation.state, token)?.id ?? null,
      homesOf: (userId) =>
        Object.values(simulation.state.homes).flatMap(({ location, members }) =>
          members[userId] ? [location.id] : [],
        ),
    }),
    after(seconds, action) {
      const timer = setTimeout(() => {
        timers.delete(timer);
        action();
      }, seconds * 1000);
      timers.add(timer);
    },
    reset(scenario) {
      for (const timer of timers) clearTimeout(timer);
      timers.clear();
      simulation.state = freshState(scenario);
      simulation.requests = [];
      simulation.replies = [];
      for (const release of simulation.holds.values()) release();
      simulation.holds.clear();
      simulation.sockets.control('accept');
    },
  };

  async function handle(req: IncomingMessage, res: ServerResponse) {
    const { method = 'GET', url = '/' } = req;
    const [path = '/', search = ''] = url.split(/\?(.*)/s, 2);
    allowOrigin(req, res);
    if (method === 'OPTIONS') return void res.writeHead(204).end();
    const control = controls[`${method} ${path}`];
    if (control) {
      const { status, body } = await outcome(async () => control(simulation, fields(await bodyOf(req)) as Fields));
      return reply(res, status, body);
    }
    // An empty page on the app's origin, from which tests reach its storage.
    if (path === '/_sim/blank') return void res.writeHead(200, { 'content-type': 'text/html' }).end();
    if (path.startsWith('/_sim')) return reply(res, 404, {});
    if (serveWeb(dist, req, res, path)) return;

    const query = new URLSearchParams(search);
    const request: RecordedRequest = { method, path, query: {}, headers: req.headers, body: undefined, status: null };
    for (const name of new Set(query.keys())) {
      const values = query.getAll(name);
      request.query[name] = values.length > 1 ? values : (values[0] ?? '');
    }
    simulation.requests.push(request);
    request.body = await bodyOf(req);

    const stub = takeReply(simulation.replies, method, path);
    if (stub?.hang) return;
    const { state } = simulation;
    await stub?.released;
    if (stub?.delay) await new Promise((done) => setTimeout(done, stub.delay));
    // A request received before a reset must not modify the fresh state.
    if (simulation.state !== state) return void res.destroy();
    const events: (() => void)[] = [];
    const { status, body } =
      stub && stub.status !== null
        ? { status: stub.status, body: stub.body }
        : await outcome(() => serve(request, query, stub?.quiet ? null : events));
    request.status = status;
    reply(res, status, stub?.body === undefined ? body : stub.body);
    for (const emit of events) emit();
  }

  function serve(request: RecordedRequest, query: URLSearchParams, events: (() => void)[] | null) {
    const { method, path, headers } = request;
    const body = fields(request.body) as Fields;
    const { state } = simulation;
    const operation = headers['x-amz-target'];
    if (typeof operation === 'string') return userPool(state, operation, body);
    const found = match(areas, method, path);
    if (!found) {
      console.log('not served:', method, path);
      reject(0, `${method} ${path} is not served`, undefined, NOT_SERVED);
    }
    const token = String(headers.authorization).replace(/^Bearer /, '');
    const user = userOfToken(state, token);
    if (!user && !found.route.open) reject(INVALID_TOKEN, 'invalid token', undefined, 401);
    let responded = false;
    const call: Call<string> = {
      state,
      // Null on public routes, which never read it.
      user: user as Call['user'],
      token,
      edition: editionOf(headers.companyid),
      params: found.params,
      query,
      body,
      emit(to, type, eventData) {
        if (!events) return;
        const emit = () => simulation.sockets.emit(to, type, eventData);
        if (responded) emit();
        else events.push(emit);
      },
      after: simulation.after,
    };
    const result = found.route.handler(call);
    responded = true;
    return result;
  }

  return { server, close: () => simulation.sockets.close() };
}

async function outcome(act: () => unknown) {
  try {
    return { status: 200, body: await act() };
  } catch (error) {
    if (error instanceof HttpError) return { status: error.status, body: error.body };
    console.error(error);
    return { status: 500, body: { code: 3200, message: String(error) } };
  }
}

function allowOrigin(req: IncomingMessage, res: ServerResponse) {
  res.setHeader('access-control-allow-origin', '*');
  res.setHeader('access-control-expose-headers', 'Date');
  const wanted = String(req.headers['access-control-request-headers'] ?? '').split(/, */);
  if (req.method !== 'OPTIONS') return;
  res.setHeader('access-control-allow-headers', wanted.filter((name) => PERMITTED_HEADERS.test(name)).join());
  res.setHeader('access-control-allow-methods', 'GET,POST,PUT,PATCH,DELETE');
  res.setHeader('access-control-max-age', '600');
}

const reply = (res: ServerResponse, status: number, body: unknown) =>
  void res
    .writeHead(status, { 'content-type': 'application/json' })
    .end(JSON.stringify(body === undefined ? {} : body));

async function bodyOf(req: IncomingMessage): Promise<unknown> {
  let text = '';
  req.setEncoding('utf8');
  for await (const part of req) text += part;
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
}
const fields = (body: unknown) => (typeof body === 'object' && body !== null ? body : {});
