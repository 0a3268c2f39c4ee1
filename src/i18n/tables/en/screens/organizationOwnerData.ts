export const organizationOwnerData = {
  title: 'Enter owner info',
  country: 'Country',
  organizationNumber: 'Organization number',
  organizationName: 'Organization name',
  organizationEmail: 'Email',
  prefix: 'Country prefix',
  phoneNumber: 'Phone number',
  checkingOrganizationNumber: 'Checking organization number',
  countryFieldLabel: 'Country',
  typeFieldLabel: 'Organization type',
  type: {
    housingCommunity: 'Housing community',
    rentalCompany: 'Rental company',
    other: 'Other',
    organizationType: 'Organization type',
  },
  countries: {
    country: 'Country',
    norway: 'Norway',
    sweden: 'Sweden',
    denmark: 'Denmark',
  },
};
