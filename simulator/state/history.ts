// What the people of a demo home did in the past days, at the times of day when people do it.
import { ago } from './state';

/** The time of day, some days ago. */
export function dayTime(daysAgo: number, time: string) {
  const [hour = 0, minute = 0] = time.split(':').map(Number);
  const now = new Date();
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() - daysAgo, hour, minute).toISOString();
}

/** When it was last one of these times of day, at least so many minutes ago. */
export const lastTime = (times: string[], minutes = 0) =>
  [1, 0].flatMap((daysAgo) => times.map((time) => dayTime(daysAgo, time))).findLast((time) => time <= ago(minutes)) ??
  ago(minutes);

type Timed<Event> = Event & { time: string };

/** The same events every day, up to now. `once` adds those of a single day. Newest first. */
export function pastDays<Event extends object>(
  days: number,
  daily: Record<string, Event>,
  once: [daysAgo: number, time: string, event: Event][] = [],
): Timed<Event>[] {
  const repeated = Array.from({ length: days }, (_, daysAgo) =>
    Object.entries(daily).map(([time, event]) => ({ ...event, time: dayTime(daysAgo, time) })),
  );
  const now = new Date().toISOString();
  return [...repeated.flat(), ...once.map(([daysAgo, time, event]) => ({ ...event, time: dayTime(daysAgo, time) }))]
    .filter(({ time }) => time < now)
    .sort((a, b) => b.time.localeCompare(a.time));
}

/** Drops the newest events up to one that the present state agrees with. */
export const endingWith = <Event>(events: Event[], agrees: (event: Event) => boolean) =>
  events.slice(events.findIndex(agrees));
