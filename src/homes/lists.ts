type Identified = { id: string };

/** Lays changes over the entry with that id. One that isn't there is not added. */
export function changeEntry<Entry extends Identified>(list: Entry[], id: string, changes: Partial<NoInfer<Entry>>) {
  const entry = list.find((one) => one.id === id);
  if (entry) Object.assign(entry, changes);
}

/** Adds an entry at the end. One that is there already takes the fields where it stands. */
export function putEntry<Entry extends Identified>(list: Entry[], entry: NoInfer<Entry>) {
  const known = list.find(({ id }) => id === entry.id);
  if (known) Object.assign(known, entry);
  else list.push(entry);
}

/** A list without that id stays the same object. */
export function dropEntry(list: Identified[] | undefined, id: string) {
  const at = list?.findIndex((one) => one.id === id) ?? -1;
  if (at >= 0) list?.splice(at, 1);
}
