import { exchange as send } from '#/platform/http';

/** A request as it went out. */
export type RequestConfig = {
  method: string;
  /** Path and query, without the host. */
  url: string;
  headers: Record<string, string>;
  body?: unknown;
  isRetryRequest?: true;
};
export type ApiResponse<T = unknown> = { status: number; data: T; headers: Headers; config: RequestConfig };

/** JSON where it is JSON, else the text itself. Fails for an answer that broke off on its way. */
function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (fault) {
    if (/^\s*[[{]/.test(text)) throw fault;
    return text || undefined;
  }
}

/** Sends a request and gives its answer, whatever the status. Throws when none comes in time, or when it is aborted. */
export async function exchange<T>(
  host: string,
  config: RequestConfig,
  limit: number,
  signal?: AbortSignal,
): Promise<ApiResponse<T>> {
  const { method, url, headers, body } = config;
  const json = body !== undefined;
  const { text, ...answer } = await send(
    `${host.replace(/\/+$/, '')}/${url.replace(/^\/+/, '')}`,
    {
      method,
      headers: json ? { ...headers, 'content-type': 'application/json' } : headers,
      body: json ? JSON.stringify(body) : undefined,
    },
    limit,
    signal,
  );
  return { ...answer, data: parse(text) as T, config };
}

export const succeeded = ({ status }: ApiResponse) => status >= 200 && status < 300;

export const isHttpResponse = (value: unknown): value is ApiResponse =>
  typeof value === 'object' && value !== null && 'config' in value && 'status' in value;
