/** Weekday numbers as rules store them: 0 is Monday. */
export const daysOfWeek = [0, 1, 2, 3, 4, 5, 6] as const;

export type DaysMode = {
  multiselect?: boolean;
  /** Without `multiselect`: tapping the selected day selects none. */
  deselectable?: boolean;
};

/** The selection after a tap on `day`. Days stay in the order in which they were picked. */
export function toggleDay(selected: readonly number[], day: number, { multiselect = true, deselectable }: DaysMode) {
  if (multiselect) return selected.includes(day) ? selected.filter((other) => other !== day) : [...selected, day];
  return deselectable && selected.includes(day) ? [] : [day];
}
