import type { Dispatch } from '@reduxjs/toolkit';
import { dispatchRequest } from './outcome';
import type { Outcome, RequestAction } from './types';

/** One request, or several that make up one save. Falsy entries are skipped: `[nameChanged && rename(name), …]`. */
export type Requests = RequestAction | readonly (RequestAction | false | null | undefined)[];

/** The request's result; for a list, the results in the same order. */
export type ResultOf<Sent> =
  Sent extends RequestAction<unknown, infer Result>
    ? Result
    : Sent extends readonly unknown[]
      ? { -readonly [Index in keyof Sent]: ResultOf<Sent[Index]> }
      : undefined;

export type RequestsOutcome<Result = unknown> = Outcome<Result> & {
  /** The outcome of each request, in order. A skipped entry counts as done. */
  parts: Outcome[];
  /** The error of the first that failed and is not a `read`: what a user who has left must still learn. */
  writeError: number | null;
};

export const toList = (requests: Requests) => ('type' in requests ? [requests] : requests);

/** Equal for requests of the same types and payloads. */
export const keyOf = (requests: Requests) =>
  JSON.stringify(toList(requests).map((one) => one && [one.type, one.payload]));

/**
 * Dispatches all requests at once, in order. Done when all are done; the error is that of the first that failed.
 * `onFailed` is called for each failure, while others may still be running.
 */
export async function sendRequests<Sent extends Requests>(
  dispatch: Dispatch,
  requests: Sent,
  { onAccepted, onFailed }: { onAccepted?: () => void; onFailed?: (error: number) => void } = {},
): Promise<RequestsOutcome<ResultOf<Sent>>> {
  const list = toList(requests);
  let unaccepted = list.filter(Boolean).length;
  const accept = () => {
    unaccepted -= 1;
    if (unaccepted === 0) onAccepted?.();
  };
  const skipped: Outcome = { done: true, error: null };
  async function send(one: (typeof list)[number]): Promise<Outcome> {
    if (!one) return skipped;
    const outcome = await dispatchRequest(dispatch, one, accept);
    if (outcome.error !== null) onFailed?.(outcome.error);
    return outcome;
  }
  const parts = await Promise.all(list.map(send));
  const firstError = (failed: Outcome[]) => failed.find(({ error }) => error !== null)?.error ?? null;
  const results = parts.map(({ result }) => result);
  return {
    done: parts.every(({ done }) => done),
    error: firstError(parts),
    writeError: firstError(parts.filter((_, index) => list[index] && !list[index].meta.read)),
    result: ('type' in requests ? results[0] : results) as ResultOf<Sent>,
    parts,
  };
}
