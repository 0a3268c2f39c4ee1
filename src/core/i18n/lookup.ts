import type { English } from '#/i18n/tables/en';
import type { Table } from './tables';

type Leaves<T, Path extends string = ''> = {
  [K in keyof T & string]: T[K] extends string ? `${Path}${K}` : Leaves<T[K], `${Path}${K}.`>;
}[keyof T & string];

/** Every key of the English table, so that a wrong one does not compile. */
export type TextKey = Leaves<English>;
export type TextOptions = Record<string, string | number | null | undefined>;

function find(table: Table, path: readonly string[]): string | undefined {
  let node: unknown = table;
  for (const part of path) {
    if (typeof node !== 'object' || node === null || !Object.hasOwn(node, part)) return undefined;
    node = (node as Record<string, unknown>)[part];
  }
  return typeof node === 'string' ? node : undefined;
}

/** The text of a key: from the first table that has it, else undefined. */
export function lookup(tables: readonly Table[], key: string): string | undefined {
  const path = key.split('.');
  for (const table of tables) {
    const text = find(table, path);
    if (text !== undefined) return text;
  }
}

/** Interpolates in one pass, so that placeholders inside a value are not expanded. An absent value leaves no text. */
export const fill = (text: string, options: TextOptions = {}) =>
  text.replace(/%\{(\w+)\}/g, (placeholder, name: string) =>
    Object.hasOwn(options, name) ? String(options[name] ?? '') : placeholder,
  );
