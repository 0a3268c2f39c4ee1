import { exchange as send } from '#/platform/http';

/** A request as it was sent. */
export type RequestConfig = {
  method: string;
  /** Path and query, without the host. */
  url: string;
  headers: Record<string, string>;
  body?: unknown;
  isRetryRequest?: true;
};
export type ApiResponse<T = unknown> = { status: number; data: T; headers: Headers; config: RequestConfig };

/** Parses JSON, or returns plain text as is. Throws for truncated JSON. */
function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    if (/^\s*[[{]/.test(text)) throw error;
    return text || undefined;
  }
}

/** Resolves with the response, whatever its status. Rejects on a timeout, an abort or a network error. */
export async function exchange<T>(
  host: string,
  config: RequestConfig,
  timeout: number,
  signal?: AbortSignal,
): Promise<ApiResponse<T>> {
  const { method, url, headers, body } = config;
  const json = body !== undefined;
  const { text, ...response } = await send(
    `${host.replace(/\/+$/, '')}/${url.replace(/^\/+/, '')}`,
    {
      method,
      headers: json ? { ...headers, 'content-type': 'application/json' } : headers,
      body: json ? JSON.stringify(body) : undefined,
    },
    timeout,
    signal,
  );
  return { ...response, data: parse(text) as T, config };
}

export const succeeded = ({ status }: ApiResponse) => status >= 200 && status < 300;

export const isHttpResponse = (value: unknown): value is ApiResponse =>
  typeof value === 'object' && value !== null && 'config' in value && 'status' in value;

/** The backend never responds with markup: a page comes from a proxy, which did not pass the request on. */
export const isPage = ({ data }: ApiResponse) => typeof data === 'string' && /^\s*</.test(data);

/** Unauthorized, timed out, too many requests: the same request may succeed later. */
const temporary = [401, 408, 429];
/** The backend has refused the request (4xx): sending the same one again is pointless. */
export const isPermanentError = (value: unknown) =>
  isHttpResponse(value) &&
  value.status >= 400 &&
  value.status < 500 &&
  !temporary.includes(value.status) &&
  !isPage(value);
