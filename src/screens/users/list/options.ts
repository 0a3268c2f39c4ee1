// What a viewer may do with a row of the users list.
import { isCommunityType, type LocationType, UserLocationRole } from '#/core/enums';
import type { People, Person } from './people';

const { Technician, Owner, Admin, User, ApartmentOwner, ApartmentResident } = UserLocationRole;

export type UserListOptionKey =
  'MANAGE_ALARM_TAG' | 'EDIT_ROLE' | 'EDIT_OWNER_DATA' | 'DELETE_USER' | 'REVOKE_INVITATION';
type Option = {
  key: UserListOptionKey;
  availableForTargetsRole: readonly UserLocationRole[];
  availableForOwnRole: readonly UserLocationRole[];
};

const admins = [Owner, Technician, Admin];
const removal = {
  availableForTargetsRole: [Admin, User, ApartmentOwner, ApartmentResident],
  availableForOwnRole: [...admins, User, ApartmentOwner],
};
const activeUserOptions: Option[] = [
  { key: 'MANAGE_ALARM_TAG', availableForTargetsRole: [Owner, Admin, User], availableForOwnRole: admins },
  { key: 'EDIT_ROLE', availableForTargetsRole: [Admin, User], availableForOwnRole: admins },
  { key: 'DELETE_USER', ...removal },
];
const invitedUserOptions: Option[] = [
  { key: 'EDIT_OWNER_DATA', availableForTargetsRole: [Owner], availableForOwnRole: [Technician] },
  { key: 'REVOKE_INVITATION', ...removal },
];

/** None while the own role is unknown. `tagsAvailable`: the home has a tag keypad and the edition an alarm. */
export const optionsFor = (person: Person, ownRole: UserLocationRole | undefined, tagsAvailable: boolean) =>
  (person.pending ? invitedUserOptions : activeUserOptions)
    .filter(({ availableForTargetsRole }) => availableForTargetsRole.includes(person.role))
    .filter(({ availableForOwnRole }) => ownRole && availableForOwnRole.includes(ownRole))
    .map(({ key }) => key)
    .filter((key) => key !== 'MANAGE_ALARM_TAG' || tagsAvailable);

/** A building that is run by an organisation must keep one administrator, active or invited. */
export const isLastAdmin = ({ role }: Person, { active, invited }: People, locationType?: LocationType) =>
  role === Admin &&
  isCommunityType(locationType) &&
  [...active, ...invited].filter((other) => other.role === Admin).length < 2;

/** The title and message of the question before a removal. */
export function removalTexts({ pending, role, hasDoorlockAccess }: Person, own: boolean) {
  if (pending) return ['deleteInvitationConfirmationTitle', 'deleteInvitationConfirmationMessage'] as const;
  const ownsApartment = role === ApartmentOwner;
  if (own) {
    const message = ownsApartment ? 'leaveWithApartmentResidentsConfirmationMessage' : 'leaveConfirmationMessage';
    return ['leaveConfirmationTitle', message] as const;
  }
  const title = 'deleteUserConfirmationTitle';
  if (ownsApartment) return [title, 'deleteApartmentResidentConfirmationMessage'] as const;
  if (hasDoorlockAccess) return [title, 'deleteUserWithDoorLockAccessConfirmationMessage'] as const;
  return [title, 'deleteUserConfirmationMessage'] as const;
}
