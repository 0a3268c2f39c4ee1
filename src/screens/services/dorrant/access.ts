import type { DorrantAddress, DorrantServiceAccess, ServiceAccessBody } from '#/core/api/requests';
import { useAddressText } from '#/core/countries/useAddressText';
import { DorrantServiceAccessType } from '#/core/enums';
import type { TextKey } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';

/** The update that leaves a record as it is; without a record, the values of a new one. */
export const toBody = (access?: DorrantServiceAccess): ServiceAccessBody => ({
  active: Boolean(access?.active),
  customName: access?.customName ?? '',
  description: access?.description ?? '',
  type: access?.type ?? DorrantServiceAccessType.OnDoormar,
  address: access?.address ?? {},
  contacts: access?.contacts ?? undefined,
  dorrantAccessPointsIds: access?.accessPointIdList ?? [],
});

/** The last part of each type's text key. */
export const typeKeys = {
  ANY: 'any',
  IN_DOOR: 'inDoor',
  IN_BOX: 'inBox',
  ON_DOORMAT: 'onDoormar',
  COMMON_DOOR: 'commonDoor',
  COMMON_BOX: 'commonBox',
  COMMON_ROOM: 'commonRoom',
  COOLING_ROOM: 'coolingRoom',
  RESTRICTED_AREA: 'restrictedArea',
} as const satisfies Record<DorrantServiceAccessType, string>;

/** Returns the function that writes an address on one line. */
export function useAddressLine(template: TextKey) {
  const addressText = useAddressText();
  return ({ streetNumber, postalCode, ...rest }: DorrantAddress) =>
    addressText(template, { ...rest, number: streetNumber, zipCode: postalCode });
}

/** Returns to the overview after a save, and makes it fetch. */
export const showSaved = (message?: string) =>
  NavigationService.navigate('Dorrant', { fetchOnInitialization: true, message });
