import { type ApiResponse, request } from '#/core/api/client';
import { LocalErrorCode } from '#/core/errors/codes';

/** Whatever else the backend adds to a record. */
export type More = { [field: string]: unknown };

type Options = {
  /** Names of fields that travel in the query. With GET that is all that the path does not take. */
  query?: readonly string[];
  /** Fields that every body gets, over those of the caller. */
  adds?: object;
};
const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** Encodes what stands in for a ":name" of the path. Dots alone would climb out of it, however they are written. */
function segment(value: unknown) {
  const text = String(value);
  if (text === '.' || text === '..') throw LocalErrorCode.UNKNOWN_ERROR;
  return encodeURIComponent(text);
}

/**
 * A call of the backend, made from its method and path. Texts and numbers among its arguments fill the names of the
 * path, then those of the query, in order. A record gives its fields by these names; the rest of it is the body.
 */
const call =
  (method: string) =>
  <Args extends unknown[] = [], Data = unknown>(path: string, { query = [], adds }: Options = {}) => {
    const names = [...path.matchAll(/:(\w+)/g)].map(([, name]) => name!);
    return async (...args: Args): Promise<ApiResponse<Data>> => {
      const open = [...names, ...query];
      const fields: Record<string, unknown> = {};
      let body: Record<string, unknown> | undefined;
      let signal: AbortSignal | undefined;
      for (const arg of args) {
        if (arg instanceof AbortSignal) signal = arg;
        else if (isRecord(arg)) {
          const rest = { ...arg };
          const taken = open.splice(0).filter((name) => name in rest);
          for (const name of taken) {
            fields[name] = rest[name];
            delete rest[name];
          }
          if (taken.length === 0 || Object.keys(rest).length > 0) body = { ...body, ...rest };
        } else if (open.length > 0) fields[open.shift()!] = arg;
      }
      const filled = path.replace(/\/:(\w+)(\??)/g, (_, name, optional) =>
        optional && fields[name] === undefined ? '' : `/${segment(fields[name])}`,
      );
      const params = Object.fromEntries(query.map((name) => [name, fields[name]]));
      return method === 'GET'
        ? request<Data>(method, filled, { params: { ...params, ...body }, signal })
        : request<Data>(method, filled, { params, body: adds ? { ...body, ...adds } : body, signal });
    };
  };

export const get = call('GET');
export const post = call('POST');
export const put = call('PUT');
export const patch = call('PATCH');
export const remove = call('DELETE');
