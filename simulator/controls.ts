// What tests may order and ask under /_sim.

import { oneOf, read, text } from './read';
import { type Reply, toReply } from './replies';
import { type Fields, reject } from './router';
import { isSocketAction, type SocketServer } from './sockets';
import { isScenario, type Scenario } from './state/fresh';
import { merge, type State } from './state/state';

export type RecordedRequest = {
  method: string;
  path: string;
  query: Record<string, string | string[]>;
  headers: Record<string, string | string[] | undefined>;
  body: unknown;
  /** Null until the answer is out. */
  status: number | null;
};
export type Simulation = {
  state: State;
  requests: RecordedRequest[];
  replies: Reply[];
  sockets: SocketServer;
  reset(scenario: Scenario): void;
};
type Control = (simulation: Simulation, order: Fields | Fields[]) => unknown;

const one = (order: Fields | Fields[]): Fields => (Array.isArray(order) ? reject(0, 'one order at a time') : order);
const each = (order: Fields | Fields[]) => (Array.isArray(order) ? order : [order]);

export const controls: Record<string, Control> = {
  'POST /_sim/reset': (simulation, order) => {
    const { scenario = 'demo' } = one(order);
    if (typeof scenario !== 'string' || !isScenario(scenario)) reject(0, 'no such scenario');
    simulation.reset(scenario);
    return {};
  },
  'GET /_sim/requests': ({ requests }) => requests,
  'POST /_sim/replies': ({ replies }, order) => {
    replies.push(...each(order).map(toReply));
    return {};
  },
  'POST /_sim/events': async ({ sockets }, order) => {
    const events = each(order).map((event) => ({ ...read(event, { type: text }), eventData: event.eventData ?? {} }));
    const confirmed = await Promise.all(events.map(({ type, eventData }) => sockets.broadcast(type, eventData)));
    return { acknowledged: confirmed.reduce((sum, count) => sum + count, 0) };
  },
  'GET /_sim/state': ({ state }) => state,
  'PATCH /_sim/state': ({ state }, order) => {
    merge(state, one(order));
    return state;
  },
  'POST /_sim/tokens': ({ state }, order) => {
    read(one(order), { action: oneOf('expire') });
    for (const token of Object.values(state.tokens)) token.expires = 0;
    return {};
  },
  'POST /_sim/sockets': ({ sockets }, order) => {
    const { action } = one(order);
    sockets.control(isSocketAction(action) ? action : reject(0, 'no such action'));
    return {};
  },
};
