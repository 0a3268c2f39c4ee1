import { type ApiResponse, apiClient } from '#/core/api/client';
import { LocalErrorCode } from '#/core/errors/codes';

/** Additional fields of a backend record. */
export type More = { [field: string]: unknown };

type Options = {
  /** Fields sent as query parameters. GET also sends every field that is not a path parameter. */
  query?: readonly string[];
  /** Fields added to every body, overriding the caller's. */
  adds?: object;
};
const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** Encodes a path parameter. "." and ".." are rejected: even encoded, they would traverse the path. */
function segment(value: unknown) {
  const text = String(value);
  if (text === '.' || text === '..') throw LocalErrorCode.UNKNOWN_ERROR;
  return encodeURIComponent(text);
}

/**
 * Builds a request function from a method and path. Primitive arguments fill the path parameters, then the query
 * parameters, in order. An object argument fills them by name; its remaining fields are the body. A response whose body
 * does not pass `fits` is a failure.
 */
const call =
  (method: keyof typeof apiClient, fits: (data: unknown) => boolean = () => true) =>
  <Args extends unknown[] = [], Data = unknown>(path: string, { query = [], adds }: Options = {}) => {
    const names = [...path.matchAll(/:(\w+)/g)].map(([, name]) => name!);
    return async (...args: Args): Promise<ApiResponse<Data>> => {
      const unfilled = [...names, ...query];
      const fields: Record<string, unknown> = {};
      let body: Record<string, unknown> | undefined;
      let signal: AbortSignal | undefined;
      for (const arg of args) {
        if (arg instanceof AbortSignal) signal = arg;
        else if (isRecord(arg)) {
          const rest = { ...arg };
          const taken = unfilled.splice(0).filter((name) => name in rest);
          for (const name of taken) {
            fields[name] = rest[name];
            delete rest[name];
          }
          if (taken.length === 0 || Object.keys(rest).length > 0) body = { ...body, ...rest };
        } else if (unfilled.length > 0) fields[unfilled.shift()!] = arg;
      }
      const filled = path.replace(/\/:(\w+)(\??)/g, (_, name, optional) =>
        optional && fields[name] === undefined ? '' : `/${segment(fields[name])}`,
      );
      const params = Object.fromEntries(query.map((name) => [name, fields[name]]));
      const response = await (method === 'get'
        ? apiClient.get<Data>(filled, { params: { ...params, ...body }, signal })
        : apiClient[method]<Data>(filled, { params, body: adds ? { ...body, ...adds } : body, signal }));
      if (!fits(response.data)) throw LocalErrorCode.UNKNOWN_ERROR;
      return response;
    };
  };

export const get = call('get', (data) => isRecord(data) && !Array.isArray(data));
export const getList = call('get', Array.isArray);
export const getText = call('get', (data) => typeof data === 'string');
/** For a record that may not exist: the response is empty then. */
export const getOptional = call('get');
export const post = call('post');
export const put = call('put');
export const patch = call('patch');
export const remove = call('delete');
