// The phone's clock may be minutes off. An answer's `Date` tells the server's time to the second, some time between
// sending and receiving: each answer narrows down how far the two clocks are apart.
let known = { from: Number.NEGATIVE_INFINITY, to: Number.POSITIVE_INFINITY };

export function readServerClock(date: string | null, sent: number, received: number) {
  const time = Date.parse(date ?? '');
  if (Number.isNaN(time)) return;
  const told = { from: time - received, to: time + 1000 - sent };
  const both = { from: Math.max(known.from, told.from), to: Math.min(known.to, told.to) };
  // Where they contradict each other, the phone's clock was set meanwhile.
  known = both.from <= both.to ? both : told;
}

/** Milliseconds to add to the phone's time to get the server's. */
export function serverTimeOffset(): number {
  const { from, to } = known;
  return from <= 0 && to >= 0 ? 0 : Math.round((from + to) / 2);
}

/** Now, as the server dates its events and answers. */
export const serverTime = () => new Date(Date.now() + serverTimeOffset());
