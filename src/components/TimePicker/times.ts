/** Times are minutes since midnight: on the days when the clocks change, the time elapsed since then is another. */
export const minutesOf = (hours: number, minutes: number) => hours * 60 + minutes;
export const hoursAndMinutes = (time: number) => ({ hours: Math.floor(time / 60), minutes: time % 60 });

export const LAST_TIME = minutesOf(23, 59);

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, at) => from + at);

/** What the two wheels offer: the hours between the bounds, and the minutes that go with the hour they stand on. */
export function wheelsFor(time: number, min: number, max: number) {
  const [first, last] = [hoursAndMinutes(min), hoursAndMinutes(max)];
  const { hours } = hoursAndMinutes(time);
  return {
    hours: range(first.hours, last.hours),
    minutes: range(hours === first.hours ? first.minutes : 0, hours === last.hours ? last.minutes : 59),
  };
}

export const within = (time: number, min: number, max: number) => Math.min(Math.max(time, min), max);
