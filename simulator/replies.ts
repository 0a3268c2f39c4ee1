// Answers that a test has ordered: the next matching requests get them instead of the real ones.

import { flag, maybe, number, oneOf, read, text } from './read';
import { decode, type Fields } from './router';

export type Reply = {
  method: string | null;
  path: string;
  status: number | null;
  body: unknown;
  /** Milliseconds to wait first. */
  delay: number;
  hang: boolean;
  times: number;
  quiet: boolean;
};

const methods = oneOf('GET', 'POST', 'PUT', 'PATCH', 'DELETE');
export function toReply(order: Fields): Reply {
  const shape = { method: maybe(methods), path: text, status: maybe(number), delay: maybe(number) };
  const { method, path, status, delay } = read(order, shape);
  const { hang, times, quiet } = read(order, { hang: maybe(flag), times: maybe(number), quiet: maybe(flag) });
  const { body } = order;
  return {
    method,
    path,
    status,
    body,
    delay: delay ?? 0,
    hang: hang ?? false,
    times: times ?? 1,
    quiet: quiet ?? false,
  };
}

const fits = (reply: Reply, method: string, path: string) =>
  (reply.method === null || reply.method === method) &&
  [path, decode(path)].some((at) =>
    reply.path.endsWith('*') ? at.startsWith(reply.path.slice(0, -1)) : at === reply.path,
  );

/** The oldest order that fits; used up when it has served its times. */
export function takeReply(replies: Reply[], method: string, path: string) {
  const at = replies.findIndex((reply) => fits(reply, method, path));
  const reply = replies[at];
  if (!reply) return null;
  reply.times -= 1;
  if (reply.times <= 0) replies.splice(at, 1);
  return reply;
}
