/** The type of a root location. `Other` comes with a name that the user chose (`locationTypeCustom`). */
export const LocationType = {
  ApartmentBuilding: 'APARTMENT_BUILDING',
  OfficeBuilding: 'OFFICE_BUILDING',
  Apartment: 'APARTMENT',
  DetachedHouse: 'DETACHED_HOUSE',
  SemiDetachedHouse: 'SEMI_DETACHED_HOUSE',
  RowHouse: 'ROW_HOUSE',
  SecondaryHome: 'SECONDARY_HOME',
  Dorm: 'DORM',
  Other: 'OTHER',
} as const;
export type LocationType = (typeof LocationType)[keyof typeof LocationType];

/** Types of buildings that are run by an organisation. */
export const locationCommunityTypes: readonly LocationType[] = [
  LocationType.ApartmentBuilding,
  LocationType.OfficeBuilding,
];
/** Types of private homes, in display order. `Other` is in neither list. */
export const locationBasicTypes: readonly LocationType[] = [
  LocationType.Apartment,
  LocationType.DetachedHouse,
  LocationType.SemiDetachedHouse,
  LocationType.RowHouse,
  LocationType.SecondaryHome,
  LocationType.Dorm,
];

/** The kind of organisation that a community location belongs to. */
export const OrganizationType = {
  HousingCommunity: 'HOUSING_COMMUNITY',
  RentalCompany: 'RENTAL_COMPANY',
  Other: 'OTHER',
} as const;
export type OrganizationType = (typeof OrganizationType)[keyof typeof OrganizationType];

export const OrganizationCountryCode = {
  NO: 'NO',
  SE: 'SE',
  DK: 'DK',
} as const;
export type OrganizationCountryCode = (typeof OrganizationCountryCode)[keyof typeof OrganizationCountryCode];

/** A building belongs to an organisation, and its holder is an administrator. */
export const isCommunityType = (type?: string) => locationCommunityTypes.some((community) => community === type);
