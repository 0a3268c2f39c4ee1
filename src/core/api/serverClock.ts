// The phone's clock may be minutes off. A response's `Date` header gives the server time, to the second, at some point
// between sending and receiving, so each response narrows the range of possible offsets.
let known = { from: Number.NEGATIVE_INFINITY, to: Number.POSITIVE_INFINITY };

export function readServerClock(date: string | null, sent: number, received: number) {
  const time = Date.parse(date ?? '');
  if (Number.isNaN(time)) return;
  const measured = { from: time - received, to: time + 1000 - sent };
  const both = { from: Math.max(known.from, measured.from), to: Math.min(known.to, measured.to) };
  // Disjoint ranges mean that the phone's clock was changed: start over.
  known = both.from <= both.to ? both : measured;
}

/** Milliseconds to add to the phone's time to get the server's. */
export function serverTimeOffset(): number {
  const { from, to } = known;
  return from <= 0 && to >= 0 ? 0 : Math.round((from + to) / 2);
}

/** The current time on the server's clock. */
export const serverTime = () => new Date(Date.now() + serverTimeOffset());

/** The earliest that the server's clock can have shown at a time of the phone's: no later event has an older stamp. */
export const earliestServerTime = (phoneTime: number) =>
  new Date(phoneTime + (Number.isFinite(known.from) ? known.from : 0));
