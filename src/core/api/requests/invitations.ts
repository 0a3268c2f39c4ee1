import type { UserLocationRole } from '#/core/enums';
import type { LocationUser } from './locations';
import { getList, patch, post, remove } from './send';

type Invited = { firstName?: string; lastName?: string; email: string; phoneCountryCode?: string; phone?: string };
export type InvitationBody = Invited & {
  locationId: string;
  role: UserLocationRole;
  /** The owner of the apartment that a resident is invited to, by user id. */
  apartmentResidentOwner?: string;
  phonePrefix?: string;
  companyId?: string;
};

export const createInvitationRequest = post<[body: InvitationBody]>('/invitations');
export const updateUserInvitationRequest = patch<[id: string, body: Partial<Invited>]>('/invitations/:id');
export const deleteInvitationRequest = remove<[id: string]>('/invitations/:id');
export const getSentInvitationsRequest = getList<[locationId: string], LocationUser[]>('/invitations/sent/:locationId');
