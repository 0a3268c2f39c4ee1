export type Sent = { method: string; headers?: Record<string, string>; body?: string };
export type Received = { status: number; headers: Headers; text: string };

/**
 * Sends a request and gives the whole answer, whatever its status. Fails when that has not come within `limit`
 * milliseconds, or when the request is aborted. A phone never tells when the connection breaks off within an answer, so
 * this does not wait for it.
 */
export function exchange(url: string, sent: Sent, limit: number, signal?: AbortSignal): Promise<Received> {
  const ending = new AbortController();
  let end = () => {};
  const ended = new Promise<never>((_, fail) => {
    end = () => {
      ending.abort();
      fail(new Error('No answer'));
    };
  });
  const timer = setTimeout(end, limit);
  signal?.addEventListener('abort', end);
  if (signal?.aborted) end();

  const answer = fetch(url, { ...sent, signal: ending.signal }).then(async (answer) => {
    const { status, headers } = answer;
    return { status, headers, text: await answer.text() };
  });
  return Promise.race([answer, ended]).finally(() => {
    clearTimeout(timer);
    signal?.removeEventListener('abort', end);
  });
}
