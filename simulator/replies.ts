// Stubbed responses: the next matching requests get them instead of the handler's.

import { flag, maybe, number, oneOf, read, text } from './read';
import { decode, type Fields } from './router';

export type Reply = {
  method: string | null;
  path: string;
  status: number | null;
  body: unknown;
  /** In milliseconds. */
  delay: number;
  hang: boolean;
  /** Resolves when the test releases the held requests. */
  released: Promise<void> | null;
  times: number;
  quiet: boolean;
};

const methods = oneOf('GET', 'POST', 'PUT', 'PATCH', 'DELETE');
/** `holds` gets the function that releases the requests, under the stub's `hold`. */
export function toReply(fields: Fields, holds: Map<string, () => void>): Reply {
  const shape = { method: maybe(methods), path: text, status: maybe(number), delay: maybe(number) };
  const { method, path, status, delay } = read(fields, shape);
  const { hang, hold } = read(fields, { hang: maybe(flag), hold: maybe(text) });
  const { times, quiet } = read(fields, { times: maybe(number), quiet: maybe(flag) });
  const { body } = fields;
  return {
    method,
    path,
    status,
    body,
    delay: delay ?? 0,
    hang: hang ?? false,
    released: hold === null ? null : new Promise((release) => holds.set(hold, release)),
    times: times ?? 1,
    quiet: quiet ?? false,
  };
}

const fits = (reply: Reply, method: string, path: string) =>
  (reply.method === null || reply.method === method) &&
  [path, decode(path)].some((candidate) =>
    reply.path.endsWith('*') ? candidate.startsWith(reply.path.slice(0, -1)) : candidate === reply.path,
  );

/** Takes the oldest matching stub, and removes it once it has been used `times` times. */
export function takeReply(replies: Reply[], method: string, path: string) {
  const index = replies.findIndex((reply) => fits(reply, method, path));
  const reply = replies[index];
  if (!reply) return null;
  reply.times -= 1;
  if (reply.times <= 0) replies.splice(index, 1);
  return reply;
}
