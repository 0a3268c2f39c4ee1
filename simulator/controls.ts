// What tests may order and ask under /_sim.
import { type Fields, refuse } from './frame';
import { isSocketOrder, type LiveChannel } from './live';
import { oneOf, read, text } from './read';
import { type Reply, toReply } from './replies';
import { isScenario } from './state/fresh';
import { merge, type State } from './state/state';

export type Seen = {
  method: string;
  path: string;
  query: Record<string, string | string[]>;
  headers: Record<string, string | string[] | undefined>;
  body: unknown;
  /** Null until the answer is out. */
  status: number | null;
};
export type Stage = {
  state: State;
  requests: Seen[];
  replies: Reply[];
  live: LiveChannel;
  reset(scenario: string): void;
};
type Control = (stage: Stage, order: Fields | Fields[]) => unknown;

const one = (order: Fields | Fields[]): Fields => (Array.isArray(order) ? refuse(0, 'one order at a time') : order);
const each = (order: Fields | Fields[]) => (Array.isArray(order) ? order : [order]);

export const controls: Record<string, Control> = {
  'POST /_sim/reset': (stage, order) => {
    const { scenario = 'demo' } = one(order);
    if (typeof scenario !== 'string' || !isScenario(scenario)) refuse(0, 'no such scenario');
    stage.reset(scenario);
    return {};
  },
  'GET /_sim/requests': ({ requests }) => requests,
  'POST /_sim/replies': ({ replies }, order) => {
    replies.push(...each(order).map(toReply));
    return {};
  },
  'POST /_sim/events': async ({ live }, order) => {
    const events = each(order).map((event) => ({ ...read(event, { type: text }), eventData: event.eventData ?? {} }));
    const confirmed = await Promise.all(events.map(({ type, eventData }) => live.broadcast(type, eventData)));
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
  'POST /_sim/sockets': ({ live }, order) => {
    const { action } = one(order);
    live.order(isSocketOrder(action) ? action : refuse(0, 'no such action'));
    return {};
  },
};
