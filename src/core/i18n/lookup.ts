import type { English } from '#/i18n/tables/en';
import type { Table } from './tables';

type Leaves<T, Path extends string = ''> = {
  [K in keyof T & string]: T[K] extends string ? `${Path}${K}` : Leaves<T[K], `${Path}${K}.`>;
}[keyof T & string];

/** Every key of the English table, so that a wrong one does not compile. */
export type TextKey = Leaves<English>;
export type TextOptions = Record<string, string | number | null | undefined>;

function find(table: Table, path: readonly string[]): string | undefined {
  let at: unknown = table;
  for (const part of path) {
    if (typeof at !== 'object' || at === null || !Object.hasOwn(at, part)) return undefined;
    at = (at as Record<string, unknown>)[part];
  }
  return typeof at === 'string' ? at : undefined;
}

/** The text of a key: from the first table that has it, else undefined. */
export function lookup(tables: readonly Table[], key: string): string | undefined {
  const path = key.split('.');
  for (const table of tables) {
    const text = find(table, path);
    if (text !== undefined) return text;
  }
}

/** One pass, values as they are: what a person has typed can not change the sentence around it. */
export const fill = (text: string, options: TextOptions = {}) =>
  text.replace(/%\{(\w+)\}/g, (placeholder, name: string) =>
    String((Object.hasOwn(options, name) ? options[name] : undefined) ?? placeholder),
  );
