type FormValues = Record<string, unknown>;

const isObject = (value: unknown): value is FormValues => typeof value === 'object' && value !== null;
const isBlank = (value: unknown) => value === undefined || value === null || value === '';

/** Deep equality of field values. `undefined`, `null` and '' are all "not filled in", and so equal. */
export function sameValue(a: unknown, b: unknown): boolean {
  if (Object.is(a, b) || (isBlank(a) && isBlank(b))) return true;
  if (!isObject(a) || !isObject(b)) return false;
  if (a instanceof Date || b instanceof Date) return a.valueOf() === b.valueOf();
  if (Array.isArray(a) && a.length !== b.length) return false;
  return Object.keys({ ...a, ...b }).every((key) => sameValue(a[key], b[key]));
}

/** The entries of `next` that differ from `previous`. */
export const changedFields = <Values extends object>(previous: Values, next: Partial<Values>) =>
  Object.fromEntries(
    Object.entries(next).filter(([name, value]) => !sameValue(value, previous[name as keyof Values])),
  ) as Partial<Values>;

/** Whether a stored record has all `values`. */
export const hasValues = (stored: object, values: object) => Object.keys(changedFields(stored, values)).length === 0;

/** What a form starts from: the `stored` values, overlaid with `saved` ones that the store does not reflect yet. */
export type Baseline<Values> = { stored: Values; saved: Partial<Values> };

const without = <Values extends object>(values: Partial<Values>, drop: (name: keyof Values) => boolean) =>
  Object.fromEntries(Object.entries(values).filter(([name]) => !drop(name as keyof Values))) as Partial<Values>;

/** Takes new stored values. A field that changed in the store is newer than its saved value. */
export const withStored = <Values extends object>(baseline: Baseline<Values>, stored: Values): Baseline<Values> => ({
  stored,
  saved: without(baseline.saved, (name) => !sameValue(stored[name], baseline.stored[name])),
});

/** Takes a successful save. Fields that the store has changed since `storedAtSubmit` keep the store's value. */
export const withSaved = <Values extends object>(baseline: Baseline<Values>, sent: Values, storedAtSubmit: Values) =>
  withStored({ stored: storedAtSubmit, saved: sent }, baseline.stored);
