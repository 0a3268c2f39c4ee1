import { EditionConfig } from '#/core/config';
import { LocationType, UserLocationRole } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { rolesMessages } from '#/core/utils/rolesMessages';
import { useLocation } from '#/homes/hooks';

const { User, Admin, ApartmentOwner } = UserLocationRole;

/** The roles that an invitation or a role change can give in the selected home, as picker items. */
export function useAssignableRoles() {
  const t = useTexts();
  const locationType = useLocation((home) => home.location.locationType);
  const hasApartments = locationType === LocationType.ApartmentBuilding && EditionConfig.apartmentBuildingRolesEnabled;
  const roles = hasApartments ? [User, Admin, ApartmentOwner] : [User, Admin];
  return roles.map((role) => ({ value: role, label: t(rolesMessages[role]) }));
}
