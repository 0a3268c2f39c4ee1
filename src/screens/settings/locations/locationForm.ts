import type { LocationTree } from '#/core/api/records';
import { isCommunityType, LocationType, locationBasicTypes, locationCommunityTypes } from '#/core/enums';
import { messageWith } from '#/core/utils/formatters/messages';
import { nameRule, object, requiredRule, string } from '#/core/utils/validation';

const addressFields = ['street', 'number', 'zipCode', 'city', 'countryCode'] as const;

/** The types that the select lists for a home of the stored type. */
export const locationTypesFor = (stored?: LocationType) => [
  ...(isCommunityType(stored) ? locationCommunityTypes : []),
  ...locationBasicTypes,
  LocationType.Other,
];

/** The backend may hold a building number or postal code as a number. */
const text = (value: unknown) => String(value ?? '');

export const locationValues = ({ name, address, ...location }: Partial<LocationTree> = {}) => ({
  name: text(name),
  locationType: location.locationType,
  locationTypeCustom: text(location.locationTypeCustom),
  gatewayLocationInfo: text(location.gatewayLocationInfo),
  street: text(address?.street),
  number: text(address?.number),
  zipCode: text(address?.zipCode),
  city: text(address?.city),
  countryCode: text(address?.countryCode),
});
export type LocationValues = ReturnType<typeof locationValues>;

const customType = string()
  .min(3, messageWith('validations.min', { min: 3 }))
  .max(25, messageWith('validations.max', { max: 25 }))
  .noEmoji('validations.invalidSymbol')
  .required('validations.required');

/** `withTypes`: the edition lets the user see and change a home's type. */
export const locationSchema = (withTypes: boolean) =>
  object({
    name: nameRule,
    street: nameRule,
    number: nameRule,
    zipCode: nameRule,
    city: nameRule,
    countryCode: requiredRule,
    locationTypeCustom: string().when('locationType', ([type], optional) =>
      withTypes && type === LocationType.Other ? customType : optional,
    ),
    gatewayLocationInfo: string().when('locationType', ([type], optional) =>
      withTypes && isCommunityType(type) ? optional.noEmoji('validations.invalidSymbol') : optional,
    ),
  });

/** Fields that the user left alone go out as stored, with their type. */
export function locationBody(stored: Partial<LocationTree> | undefined, values: LocationValues, withTypes: boolean) {
  const { name, locationType, locationTypeCustom, gatewayLocationInfo, countryCode } = values;
  const before = locationValues(stored);
  const edited = addressFields
    .filter((field) => values[field] !== before[field])
    .map((field) => [field, values[field]]);
  const body = { name, address: { ...stored?.address, ...Object.fromEntries(edited), country: countryCode } };
  if (!withTypes || !locationType) return body;
  const infoEdited = gatewayLocationInfo !== before.gatewayLocationInfo;
  return {
    ...body,
    locationType,
    ...(locationType === LocationType.Other && { locationTypeCustom }),
    ...(isCommunityType(locationType) && {
      gatewayLocationInfo: infoEdited ? gatewayLocationInfo : (stored?.gatewayLocationInfo ?? undefined),
    }),
  };
}
