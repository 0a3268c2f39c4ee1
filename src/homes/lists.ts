type Identified = { id: string };

/** Merges changes into the entry with that id. Does nothing if there is none. */
export function changeEntry<Entry extends Identified>(list: Entry[], id: string, changes: Partial<NoInfer<Entry>>) {
  const entry = list.find((one) => one.id === id);
  if (entry) Object.assign(entry, changes);
}

/** Upsert: appends the entry, or merges it into the existing one in place. */
export function putEntry<Entry extends Identified>(list: Entry[], entry: NoInfer<Entry>) {
  const stored = list.find(({ id }) => id === entry.id);
  if (stored) Object.assign(stored, entry);
  else list.push(entry);
}

/** Leaves the list untouched (same reference) if the id is not in it. */
export function dropEntry(list: Identified[] | undefined, id: string) {
  const index = list?.findIndex((one) => one.id === id) ?? -1;
  if (index >= 0) list?.splice(index, 1);
}
