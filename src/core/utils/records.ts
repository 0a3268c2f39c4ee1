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
  let at = record;
  for (const step of Array.isArray(path) ? (path as readonly Step[]) : [path as Step]) {
    const [, field, value] = /^([^=]+)=([^=]+)/.exec(String(step)) ?? [];
    at = field ? Object.values(at ?? {}).find((element) => member(element, field) === value) : member(at, step);
  }
  return at === undefined ? fallback : at;
}

export const keys = <Key extends string>(object: Partial<Record<Key, unknown>>) => Object.keys(object) as Key[];

/** One record for each value of `key`, in order of first appearance. What the first one lacks comes from later ones. */
export function mergeUniqBy<Item extends object>(list: readonly Item[], key: keyof Item): Item[] {
  const merged = new Map<unknown, Item>();
  for (const item of list) merged.set(item[key], { ...item, ...merged.get(item[key]) });
  return [...merged.values()];
}

type Identified = { id: string };
const indexes = new WeakMap<readonly Identified[], Map<string, Identified>>();
/**
 * The entry of a stored list with that id, by an index that all who look share: 200 tiles that each search the list cost
 * far more than a live event.
 */
export function entryById<Entry extends Identified>(list: readonly Entry[] | undefined, id: string) {
  if (!list) return undefined;
  let index = indexes.get(list);
  if (!index) {
    index = new Map(list.map((entry) => [entry.id, entry]));
    indexes.set(list, index);
  }
  return index.get(id) as Entry | undefined;
}

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

const idOf = (value: unknown) => (isRecord(value) ? value.id : undefined);

/**
 * The fresh value, in which everything that equals the held one is that very object: what was drawn from it stays.
 * Entries of a list are compared by their `id`, where they have one.
 */
export function shared<Value>(fresh: Value, held: unknown): Value {
  if (fresh === held || !isRecord(fresh) || !isRecord(held) || Array.isArray(fresh) !== Array.isArray(held))
    return fresh;
  const keys = Object.keys(fresh);
  let same = keys.length === Object.keys(held).length;
  let moved: Map<unknown, unknown> | undefined;
  function counterpart(key: string) {
    const there = (held as Record<string, unknown>)[key];
    const id = idOf((fresh as Record<string, unknown>)[key]);
    if (!Array.isArray(held) || id === undefined || idOf(there) === id) return there;
    moved ??= new Map(held.map((entry) => [idOf(entry), entry]));
    return moved.get(id);
  }
  const result: Record<string, unknown> = Array.isArray(fresh) ? ([] as never) : {};
  for (const key of keys) {
    result[key] = shared(fresh[key], counterpart(key));
    same &&= key in held && result[key] === held[key];
  }
  return (same ? held : result) as Value;
}
