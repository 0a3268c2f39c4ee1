import { isHttpResponse } from '#/core/api/http';

/** What the backend tells beside the code of a refusal. */
export function detailsOf<Details extends object>(reason: unknown): Partial<Details> {
  if (!isHttpResponse(reason)) return {};
  const { details } = (reason.data ?? {}) as { details?: unknown };
  return typeof details === 'object' && details !== null ? details : {};
}
