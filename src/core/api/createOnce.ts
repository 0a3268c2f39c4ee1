import { hasValues } from '#/core/forms/values';
import { isPermanentError } from './http';

/** What was sent to be created without a response: it may exist all the same. */
const unanswered = new Set<string>();

/** A search that the backend refuses must not stop the creation. */
function unlessRefused(reason: unknown) {
  if (!isPermanentError(reason)) throw reason;
  return undefined;
}

/** Creates `subject`. If its last creation got no response, `find` first looks for what that has created. */
export async function createOnce<Result>(
  subject: unknown,
  send: () => Promise<Result>,
  find: () => Promise<Result | undefined>,
) {
  const key = JSON.stringify(subject);
  const created = unanswered.has(key) ? await find().catch(unlessRefused) : undefined;
  unanswered.delete(key);
  if (created) return created;
  try {
    return await send();
  } catch (reason) {
    if (!isPermanentError(reason)) unanswered.add(key);
    throw reason;
  }
}

/** `createOnce` for an entry of a home's list: an entry there with the same fields is what was created. */
export function createListed<Body extends { locationId: string }, Created, Entry extends object>(
  body: Body,
  send: (body: Body) => Promise<{ data: Created }>,
  fetchList: (locationId: string) => Promise<{ data: Entry[] }>,
) {
  const { locationId, ...fields } = body;
  return createOnce<Created | Entry>(
    body,
    async () => (await send(body)).data,
    async () => (await fetchList(locationId)).data.find((stored) => hasValues(stored, fields)),
  );
}
