// How housing units, their members and their access points are ordered and described.
import type { HousingUnit, HousingUnitAccessPoint, HousingUnitMember } from '#/core/api/requests';
import { formatPhone } from '#/core/countries';
import { compareText, type Translate } from '#/core/i18n';
import { useAppSelector } from '#/core/store/rootState';
import { placeFormats, tidyAddress } from '#/core/utils/formatters/places';
import { entryById } from '#/core/utils/records';
import { rolesMessages } from '#/core/utils/rolesMessages';

export const useHousingUnit = (id: string) =>
  useAppSelector(({ keychain }) => entryById(keychain.usersManagement.housingUnits, id));

/** By code unit; a missing value comes last. */
function comparePlain(a?: string | null, b?: string | null) {
  if (typeof a !== 'string' || typeof b !== 'string')
    return Number(typeof a !== 'string') - Number(typeof b !== 'string');
  return Number(a > b) - Number(a < b);
}

export const sortUnits = (units: HousingUnit[]) =>
  [...units].sort(
    (a, b) =>
      comparePlain(a.name, b.name) ||
      comparePlain(a.address?.street, b.address?.street) ||
      comparePlain(a.address?.streetNumber, b.address?.streetNumber),
  );

export const memberName = ({ firstName, lastName }: HousingUnitMember) => [firstName, lastName].join(' ').trim();

export const sortUsers = (members: HousingUnitMember[], language: string) =>
  [...members].sort((a, b) => compareText(language)(memberName(a), memberName(b)));

export const sortAccessPoints = (points: HousingUnitAccessPoint[], language: string) =>
  [...points].sort((a, b) => compareText(language)(a.name?.toLowerCase() ?? '', b.name?.toLowerCase() ?? ''));

/** The values of an address template. A missing part is empty. */
export const addressParts = (address?: HousingUnit['address']) => ({
  street: address?.street ?? '',
  streetNumber: address?.streetNumber ?? '',
  postalCode: address?.postalCode ?? '',
  city: address?.city ?? '',
});

export function describeUnit({ address }: HousingUnit, t: Translate) {
  const { street, streetNumber, postalCode, city } = addressParts(address);
  const line = tidyAddress(`${street} ${streetNumber}, ${postalCode} ${city}`);
  const floor = address?.floor;
  if (!floor) return line;
  return `${line}, ${/\d/.test(floor) ? t('screens.keychain.userManagement.floorNumber', { floorNumber: floor }) : floor}`;
}

export function describeMember({ userRole, countryCode, phoneNumber }: HousingUnitMember, t: Translate) {
  const roleKey: (typeof rolesMessages)[typeof userRole] | undefined = rolesMessages[userRole];
  return [roleKey && t(roleKey), formatPhone(countryCode, phoneNumber)].filter(Boolean).join(' / ');
}

export function describeAccessPoint({ address, locationRoomName }: HousingUnitAccessPoint, t: Translate) {
  const { formatFloorName, formatRoomName } = placeFormats(t);
  return `${formatFloorName(address?.floor)} | ${formatRoomName(locationRoomName)}`;
}
