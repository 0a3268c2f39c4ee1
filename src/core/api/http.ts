/** A request as it went out. */
export type RequestConfig = {
  method: string;
  /** Path and query, without the host. */
  url: string;
  headers: Record<string, string>;
  body?: unknown;
  isRetryRequest?: true;
};
export type Answer<T = unknown> = { status: number; data: T; headers: Headers; config: RequestConfig };

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text || undefined;
  }
};

/** Sends a request and gives its answer, whatever the status. Throws when none comes in time, or when it is aborted. */
export async function exchange<T>(
  host: string,
  config: RequestConfig,
  limit: number,
  signal?: AbortSignal,
): Promise<Answer<T>> {
  const ending = new AbortController();
  const end = () => ending.abort();
  const timer = setTimeout(end, limit);
  signal?.addEventListener('abort', end);
  if (signal?.aborted) end();
  const { method, url, headers, body } = config;
  const json = body !== undefined;
  try {
    const answer = await fetch(`${host.replace(/\/+$/, '')}/${url.replace(/^\/+/, '')}`, {
      method,
      headers: json ? { ...headers, 'content-type': 'application/json' } : headers,
      body: json ? JSON.stringify(body) : undefined,
      signal: ending.signal,
    });
    return { status: answer.status, data: parse(await answer.text()) as T, headers: answer.headers, config };
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', end);
  }
}

export const succeeded = ({ status }: Answer) => status >= 200 && status < 300;

export const isHttpResponse = (value: unknown): value is Answer =>
  typeof value === 'object' && value !== null && 'config' in value && 'status' in value;
