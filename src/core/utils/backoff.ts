const delays = [1000, 2000, 4000, 8000, 16_000, 30_000];

/** The pause before a retry, in milliseconds. The first retry is number 0. */
export const backoff = (retry: number) => delays[Math.min(retry, delays.length - 1)]!;
