// Operations on a list of emergency contacts. None changes its input.
import type { ArcContact } from '#/core/api/requests';

export const MAX_CONTACTS = 4;

export const byPriority = (list: readonly ArcContact[]) => [...list].sort((a, b) => a.priority - b.priority);

export const mapContacts = (contact: ArcContact, index: number): ArcContact => ({ ...contact, priority: index + 1 });

/** The contact takes the place of its `priority`; those from that place on move down. */
export function addContactToList(list: readonly ArcContact[], contact: ArcContact) {
  const sorted = byPriority(list);
  sorted.splice(contact.priority - 1, 0, contact);
  return sorted.map(mapContacts);
}

const without = (list: readonly ArcContact[], removed?: ArcContact) => list.filter((contact) => contact !== removed);

export function deleteContactFromList(list: readonly ArcContact[], phone: string) {
  const sorted = byPriority(list);
  const removed = sorted.find((contact) => contact.phone === phone);
  return without(sorted, removed).map(mapContacts);
}

function replace(list: readonly ArcContact[], previous: ArcContact | undefined, next: ArcContact) {
  if (!previous) return [...list];
  if (previous.priority === next.priority) return list.map((contact) => (contact === previous ? next : contact));
  return addContactToList(without(list, previous), next);
}

export type ContactChange = { oldContact: ArcContact; newContact: ArcContact };

/** For gathered contacts, which have no `id` yet. */
export function replaceContactOnList(list: readonly ArcContact[], { oldContact, newContact }: ContactChange) {
  const previous = list.find(({ priority }) => priority === oldContact.priority);
  return replace(byPriority(list), previous, newContact);
}

/** For saved contacts. What `changes` lacks stays, as somebody else may have changed it. */
export function updateContactOnList(list: readonly ArcContact[], changes: Partial<ArcContact>) {
  const previous = list.find(({ id }) => id === changes.id);
  return previous ? replace(list, previous, { ...previous, ...changes }) : [...list];
}
