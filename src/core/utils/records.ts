type Step = string | number;

const member = (value: unknown, step: Step): unknown =>
  typeof value === 'object' && value !== null && Object.hasOwn(value, step)
    ? (value as Record<Step, unknown>)[step]
    : undefined;

/**
 * The value along a path. A step like "locationId=7" picks the first element, of a list or a map, whose field has that
 * text as its value:
 *
 *   getLike(homes, ['rootLocations', `locationId=${id}`, 'name'], '')
 *
 * The type of the result is what the caller expects there; nothing checks it.
 */
export function getLike<Value = unknown>(record: unknown, path: Step | readonly Step[]): Value | undefined;
export function getLike<Value>(record: unknown, path: Step | readonly Step[], fallback: Value): Value;
export function getLike(record: unknown, path: Step | readonly Step[], fallback?: unknown): unknown {
  let node = record;
  for (const step of Array.isArray(path) ? (path as readonly Step[]) : [path as Step]) {
    const [, field, value] = /^([^=]+)=([^=]+)/.exec(String(step)) ?? [];
    node = field ? Object.values(node ?? {}).find((element) => member(element, field) === value) : member(node, step);
  }
  return node === undefined ? fallback : node;
}

export const keys = <Key extends string>(object: Partial<Record<Key, unknown>>) => Object.keys(object) as Key[];

/** A table for keys from outside. It has no inherited members, so "constructor" finds nothing. */
export const tableOf = <Value>(entries: Iterable<readonly [string, Value]>): Record<string, Value | undefined> =>
  Object.assign(Object.create(null), Object.fromEntries(entries));

/** Merges records that share a `key`, in order of first appearance. The first record's fields win. */
export function mergeUniqBy<Item extends object>(list: readonly Item[], key: keyof Item): Item[] {
  const merged = new Map<unknown, Item>();
  for (const item of list) merged.set(item[key], { ...item, ...merged.get(item[key]) });
  return [...merged.values()];
}

type Identified = { id: string };
const indexes = new WeakMap<readonly Identified[], Map<string, Identified>>();
/** Finds an entry by id through an index cached per list, so that hundreds of tile selectors do not each scan it. */
export function entryById<Entry extends Identified>(list: readonly Entry[] | undefined, id: string) {
  if (!list) return undefined;
  let index = indexes.get(list);
  if (!index) {
    index = new Map(list.map((entry) => [entry.id, entry]));
    indexes.set(list, index);
  }
  return index.get(id) as Entry | undefined;
}

const isObject = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/**
 * A response as it is stored: a field that is null counts as absent, at any depth, and a list has no null entries.
 * `keep` names the fields whose null has a meaning of its own.
 */
export function withoutNulls<Value>(value: Value, keep: readonly string[] = []): Value {
  if (!isObject(value)) return value;
  const present = ([name, part]: [string, unknown]) => (part !== null && part !== undefined) || keep.includes(name);
  const parts = Object.entries(value)
    .filter(present)
    .map(([name, part]) => [name, withoutNulls(part, keep)] as const);
  return (Array.isArray(value) ? parts.map(([, entry]) => entry) : Object.fromEntries(parts)) as Value;
}

/** The entries of a list that may be absent or hold nulls. */
export const entriesOf = <Entry>(list: readonly (Entry | null | undefined)[] | null | undefined): Entry[] =>
  Array.isArray(list) ? list.filter((entry) => entry !== null && entry !== undefined) : [];

const idOf = (value: unknown) => (isObject(value) ? value.id : undefined);

/**
 * Structural sharing: returns `fresh`, reusing every part of `stored` that is deeply equal, so that unchanged
 * components do not re-render. Array entries are matched by `id` if they have one.
 */
export function reuseUnchanged<Value>(fresh: Value, stored: unknown): Value {
  if (fresh === stored || !isObject(fresh) || !isObject(stored) || Array.isArray(fresh) !== Array.isArray(stored))
    return fresh;
  const keys = Object.keys(fresh);
  let same = keys.length === Object.keys(stored).length;
  let moved: Map<unknown, unknown> | undefined;
  function counterpart(key: string) {
    const there = (stored as Record<string, unknown>)[key];
    const id = idOf((fresh as Record<string, unknown>)[key]);
    if (!Array.isArray(stored) || id === undefined || idOf(there) === id) return there;
    moved ??= new Map(stored.map((entry) => [idOf(entry), entry]));
    return moved.get(id);
  }
  const result: Record<string, unknown> = Array.isArray(fresh) ? ([] as never) : {};
  for (const key of keys) {
    result[key] = reuseUnchanged(fresh[key], counterpart(key));
    same &&= key in stored && result[key] === stored[key];
  }
  return (same ? stored : result) as Value;
}
