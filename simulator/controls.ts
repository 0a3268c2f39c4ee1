// The control endpoints under /_sim. Tests call them through client.ts.

import { burglary } from './areas/alarm';
import { maybe, oneOf, read, text } from './read';
import { type Reply, toReply } from './replies';
import { type Call, type Fields, reject } from './router';
import { isSocketAction, type SocketServer } from './sockets';
import { isScenario, type Scenario } from './state/fresh';
import { entry, merge, type State } from './state/state';
import { newTokens } from './state/tokens';

export type RecordedRequest = {
  method: string;
  path: string;
  query: Record<string, string | string[]>;
  headers: Record<string, string | string[] | undefined>;
  body: unknown;
  /** Null until the response has been sent. */
  status: number | null;
};
export type Simulation = {
  state: State;
  requests: RecordedRequest[];
  replies: Reply[];
  /** Release the requests that a test holds. */
  holds: Map<string, () => void>;
  sockets: SocketServer;
  after: Call['after'];
  reset(scenario: Scenario): void;
};
type Control = (simulation: Simulation, body: Fields | Fields[]) => unknown;

const one = (body: Fields | Fields[]): Fields => (Array.isArray(body) ? reject(0, 'expected a single object') : body);
const each = (body: Fields | Fields[]) => (Array.isArray(body) ? body : [body]);

export const controls: Record<string, Control> = {
  'POST /_sim/reset': (simulation, body) => {
    const { scenario = 'demo' } = one(body);
    if (typeof scenario !== 'string' || !isScenario(scenario)) reject(0, 'no such scenario');
    simulation.reset(scenario);
    return {};
  },
  'GET /_sim/requests': ({ requests }) => requests,
  'POST /_sim/replies': ({ replies, holds }, body) => {
    replies.push(...each(body).map((fields) => toReply(fields, holds)));
    return {};
  },
  'POST /_sim/release': ({ holds }, body) => {
    const { hold } = read(one(body), { hold: text });
    const release = holds.get(hold) ?? reject(0, 'no such hold');
    release();
    return {};
  },
  'POST /_sim/events': async ({ sockets }, body) => {
    const events = each(body).map((event) => ({ ...read(event, { type: text }), eventData: event.eventData ?? {} }));
    const confirmed = await Promise.all(events.map(({ type, eventData }) => sockets.broadcast(type, eventData)));
    return { acknowledged: confirmed.reduce((sum, count) => sum + count, 0) };
  },
  'POST /_sim/burglary': ({ state, sockets, after }, body) => {
    const { homeId } = read(one(body), { homeId: maybe(text) });
    const home = entry(state.homes, homeId ?? 'villa') ?? reject(0, 'no such home');
    return burglary({ state, emit: sockets.emit, after }, home);
  },
  'GET /_sim/state': ({ state }) => state,
  'PATCH /_sim/state': ({ state }, body) => {
    merge(state, one(body));
    return state;
  },
  'POST /_sim/tokens': ({ state }, body) => {
    read(one(body), { action: oneOf('expire') });
    for (const token of Object.values(state.tokens)) token.expires = 0;
    return {};
  },
  'POST /_sim/sessions': ({ state }, body) => {
    const { userId } = read(one(body), { userId: text });
    return newTokens(state, entry(state.users, userId) ?? reject(0, 'no such user'));
  },
  'POST /_sim/sockets': ({ sockets }, body) => {
    const { action } = one(body);
    sockets.control(isSocketAction(action) ? action : reject(0, 'no such action'));
    return {};
  },
};
