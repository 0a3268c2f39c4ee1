const delays = [1000, 2000, 4000, 8000, 16_000, 30_000];

/**
 * The pause before a retry, in milliseconds. The first retry is number 0. A random part is left out, or all phones
 * that lost the backend at once would return to it in the same tenth of a second, again and again.
 */
export const backoff = (retry: number) => delays[Math.min(retry, delays.length - 1)]! * (1 - Math.random() / 4);

/** How long a response or a reconnection may take before another request is sent beside it. */
export const hangTimeout = (retry: number) => backoff(retry + 1);
