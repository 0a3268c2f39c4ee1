// Validates and types request fields.
import { type Fields, reject } from './router';

type Reader<T> = (value: unknown) => T | undefined;
type Shape = Record<string, Reader<unknown>>;
type Known<S extends Shape> = {
  [K in keyof S]: Exclude<ReturnType<S[K]>, undefined> | Extract<ReturnType<S[K]>, null>;
};

const MISSING_PARAMS = 2502;
const WRONG_PARAMS = 2503;

export const text: Reader<string> = (value) => (typeof value === 'string' ? value : undefined);
export const number: Reader<number> = (value) => (typeof value === 'number' ? value : undefined);
export const flag: Reader<boolean> = (value) => (typeof value === 'boolean' ? value : undefined);
export const record: Reader<Fields> = (value) =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? (value as Fields) : undefined;
export const list =
  <T>(entry: Reader<T>): Reader<T[]> =>
  (value) => {
    if (!Array.isArray(value)) return undefined;
    const entries = value.map(entry).filter((one) => one !== undefined);
    return entries.length === value.length ? (entries as T[]) : undefined;
  };
export const oneOf =
  <T extends string | number>(...values: T[]): Reader<T> =>
  (value) =>
    values.find((one) => one === value);
/** Accepts a missing or null value. */
export const maybe =
  <T>(reader: Reader<T>): Reader<T | null> =>
  (value) =>
    value === undefined || value === null ? null : reader(value);

export function read<S extends Shape>(from: Fields, shape: S): Known<S> {
  const found: Fields = {};
  for (const [name, reader] of Object.entries(shape)) {
    found[name] = reader(from[name]);
    if (found[name] !== undefined) continue;
    reject(from[name] === undefined ? MISSING_PARAMS : WRONG_PARAMS, `"${name}" is missing or wrong`);
  }
  return found as Known<S>;
}

/** A required query parameter. */
export const requiredParam = (query: URLSearchParams, name: string): string =>
  query.get(name) ?? reject(MISSING_PARAMS, `"${name}" is missing`);
