// Cheap checks for data from outside. A shape lists only the fields that are read; all others pass.

type Check = (value: unknown) => boolean;
export type Shape = Record<string, Check>;

export const isText: Check = (value) => typeof value === 'string';
export const isBoolean: Check = (value) => typeof value === 'boolean';
export const isNumber: Check = (value) => typeof value === 'number';
/** An id that is only compared and sent back. */
export const isId: Check = (value) => isText(value) || isNumber(value);
export const isTime: Check = (value) =>
  (typeof value === 'string' || typeof value === 'number') && !Number.isNaN(new Date(value).getTime());
/** Text that is safe as an object key: not "__proto__", "constructor" or any other inherited name. */
export const isKey: Check = (value) => typeof value === 'string' && value !== '' && !(value in Object.prototype);
/** An object that is safe to merge into another. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !Object.hasOwn(value, '__proto__');

/** The fields of the shape may be absent or null. */
export const optional = (shape: Shape): Shape =>
  Object.fromEntries(
    Object.entries(shape).map(([name, check]) => [name, (value: unknown) => value == null || check(value)]),
  );

/** The name of the first field that does not fit, if there is one. */
export function misfitOf(record: Record<string, unknown>, shape: Shape) {
  for (const name in shape) if (!shape[name]!(record[name])) return name;
  return undefined;
}

export const listOf =
  (shape: Shape): Check =>
  (value) =>
    Array.isArray(value) && value.every((entry) => isRecord(entry) && !misfitOf(entry, shape));
