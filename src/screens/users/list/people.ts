// Who is listed, and in which section.
import type { LocationUser } from '#/core/api/requests';
import { UserLocationRole } from '#/core/enums';

const { Technician, Owner, Admin, User, ApartmentOwner, ApartmentResident } = UserLocationRole;

/** A user, or an invitation (`pending`). */
export type Person = LocationUser & { pending?: boolean };
export type Viewer = { id: string; role: UserLocationRole | undefined };

const roleOrder: readonly UserLocationRole[] = [Technician, Owner, Admin, User, ApartmentOwner];
const compareRoles = (a: Person, b: Person) => roleOrder.indexOf(a.role) - roleOrder.indexOf(b.role);

const isResident = ({ role }: Person) => role === ApartmentResident;
const withoutResidents = (list: Person[]) => list.filter((person) => !isResident(person)).sort(compareRoles);

export function groupPeople(users: LocationUser[], invitations: LocationUser[], viewer: Viewer) {
  const invited = invitations.map((invitation): Person => ({ ...invitation, pending: true }));
  return {
    active: viewer.role === User ? users.filter(({ id }) => id === viewer.id) : withoutResidents(users),
    invited: withoutResidents(invited),
    activeResidents: users.filter(isResident),
    invitedResidents: invited.filter(isResident),
  };
}
export type People = ReturnType<typeof groupPeople>;

export const residentsOf = (residents: Person[], ownerId: string) =>
  residents.filter(({ apartmentResidentOwner }) => apartmentResidentOwner === ownerId);

type Title = 'activeUsers' | 'invitedUsers' | 'residentsSectionTitle' | 'invitedResidentsSectionTitle';
export type PeopleSection = { key: Title | 'owner'; data: Person[] };

export function locationSections({ active, invited }: People, isAdmin: boolean) {
  const sections: PeopleSection[] = [{ key: 'activeUsers', data: active }];
  if (isAdmin && invited.length > 0) sections.push({ key: 'invitedUsers', data: invited });
  return sections;
}

export function apartmentSections(people: People, ownerId: string, ownerPending: boolean) {
  const owner = (ownerPending ? people.invited : people.active).filter(({ id }) => id === ownerId);
  const active = residentsOf(people.activeResidents, ownerId);
  const invited = residentsOf(people.invitedResidents, ownerId);
  const sections: PeopleSection[] = [{ key: 'owner', data: owner }];
  if (active.length > 0 || invited.length === 0) sections.push({ key: 'residentsSectionTitle', data: active });
  if (invited.length > 0) sections.push({ key: 'invitedResidentsSectionTitle', data: invited });
  return sections;
}
