import { type ApiResponse, apiClient } from '#/core/api/client';
import { LocalErrorCode } from '#/core/errors/codes';
import { entriesOf } from '#/core/utils/records';
import { isRecord } from '#/core/utils/shape';

/** Additional fields of a backend record. */
export type More = { [field: string]: unknown };

type Options<Data> = {
  /** Fields sent as query parameters. GET also sends every field that is not a path parameter. */
  query?: readonly string[];
  /** Fields added to every body, overriding the caller's. */
  adds?: object;
  /**
   * What the next step depends on in the response: the name of a text, or a check. Without it the request fails. Leave
   * all other fields unchecked, as the backend may omit them.
   */
  needs?: (keyof Data & string) | ((record: Data) => boolean);
};
export const isFilledText = (value: unknown) => typeof value === 'string' && value !== '';

/** Encodes a path parameter. "." and ".." are rejected: even encoded, they would traverse the path. */
function segment(value: unknown) {
  const text = String(value);
  if (text === '.' || text === '..') throw LocalErrorCode.UNKNOWN_ERROR;
  return encodeURIComponent(text);
}

const unusable = Symbol('unusable');

const holds = <Data>(data: unknown, needs: NonNullable<Options<Data>['needs']>) =>
  isRecord(data) && (typeof needs === 'string' ? isFilledText(data[needs]) : needs(data as Data));

/**
 * Builds a request function from a method and path. Primitive arguments fill the path parameters, then the query
 * parameters, in order. An object argument fills them by name; its remaining fields are the body. `read` returns the
 * usable part of the response body. Without one, the request rejects with the response, like any failed request.
 */
const call =
  <Kind = unknown>(method: keyof typeof apiClient, read: (body: unknown) => unknown = (body) => body) =>
  <Args extends unknown[] = [], Data extends Kind = Kind>(
    path: string,
    { query = [], adds, needs }: Options<Data> = {},
  ) => {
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
        ? apiClient.get(filled, { params: { ...params, ...body }, signal })
        : apiClient[method](filled, { params, body: adds ? { ...body, ...adds } : body, signal }));
      const data = read(response.data);
      if (data === unusable || (needs && !holds<Data>(data, needs))) throw response;
      return { ...response, data: data as Data };
    };
  };

// A GET names the kind of body that it needs. Markup is none of them: `client.ts` rejects it for every request.
const list = (body: unknown) => (Array.isArray(body) ? entriesOf(body) : unusable);
/** A record. */
export const get = call<object>('get', (body) => (isRecord(body) ? body : unusable));
/** A record that may not exist: any other body means that there is none. */
export const getOptional = call<object | undefined>('get', (body) => (isRecord(body) ? body : undefined));
/** A list, without its null entries. */
export const getList = call<unknown[]>('get', list);
/** A list for which an empty body means no entries. */
export const getOptionalList = call<unknown[]>('get', (body) => list(body ?? []));
export const getText = call<string>('get', (body) => (isFilledText(body) ? body : unusable));

// A write accepts any body, also none, unless it `needs` a field.
export const post = call('post');
export const put = call('put');
export const patch = call('patch');
export const remove = call('delete');
