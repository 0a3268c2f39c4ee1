type Time = string | Date | null | undefined;
export type Timestamps = Time | readonly Time[];

/** The latest of the times that are set and valid, in milliseconds. */
export function latestTime(timestamps: Timestamps) {
  const times = [timestamps]
    .flat()
    .map((time) => (time ? new Date(time).getTime() : Number.NaN))
    .filter(Number.isFinite);
  return times.length > 0 ? Math.max(...times) : undefined;
}
