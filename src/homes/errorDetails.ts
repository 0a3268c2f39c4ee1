import { isHttpResponse } from '#/core/api/http';

/** The `details` object of an error response; empty for any other error. */
export function detailsOf<Details extends object>(reason: unknown): Partial<Details> {
  if (!isHttpResponse(reason)) return {};
  const { details } = (reason.data ?? {}) as { details?: unknown };
  return typeof details === 'object' && details !== null ? details : {};
}
