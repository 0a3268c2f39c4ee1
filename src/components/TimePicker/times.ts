/** Times are wall-clock minutes since midnight, which differ from elapsed time on daylight saving days. */
export const minutesOf = (hours: number, minutes: number) => hours * 60 + minutes;
export const hoursAndMinutes = (time: number) => ({ hours: Math.floor(time / 60), minutes: time % 60 });

export const LAST_TIME = minutesOf(23, 59);

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);

/** The wheels' items: the hours within the limits, and the minutes allowed for the selected hour. */
export function wheelsFor(time: number, min: number, max: number) {
  const [first, last] = [hoursAndMinutes(min), hoursAndMinutes(max)];
  const { hours } = hoursAndMinutes(time);
  return {
    hours: range(first.hours, last.hours),
    minutes: range(hours === first.hours ? first.minutes : 0, hours === last.hours ? last.minutes : 59),
  };
}

export const within = (time: number, min: number, max: number) => Math.min(Math.max(time, min), max);
