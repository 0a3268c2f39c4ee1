export type Sent = { method: string; headers?: Record<string, string>; body?: string };
export type Received = { status: number; headers: Headers; text: string };

/**
 * Sends a request and resolves with the whole response, whatever its status. Rejects after `limit` milliseconds or on
 * abort. The timeout covers reading the body too: on phones that never settles if the connection drops mid-response.
 */
export function exchange(url: string, sent: Sent, limit: number, signal?: AbortSignal): Promise<Received> {
  const controller = new AbortController();
  let end = () => {};
  const ended = new Promise<never>((_, fail) => {
    end = () => {
      controller.abort();
      fail(new Error('No response'));
    };
  });
  const timer = setTimeout(end, limit);
  signal?.addEventListener('abort', end);
  if (signal?.aborted) end();

  // Android would otherwise write the URL and the response to an unencrypted cache.
  const headers = { ...sent.headers, 'cache-control': 'no-store' };
  const response = fetch(url, { ...sent, headers, signal: controller.signal }).then(async (response) => {
    const { status, headers } = response;
    return { status, headers, text: await response.text() };
  });
  return Promise.race([response, ended]).finally(() => {
    clearTimeout(timer);
    signal?.removeEventListener('abort', end);
  });
}
