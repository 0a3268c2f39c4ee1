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
