import type { marketplace as english } from '../../en/screens/marketplace';
import type { Some } from '../../types';

export const marketplace: Some<typeof english> = {
  availableServicesTabLabel: 'Tilgængelige',
  enabledServicesTabLabel: 'Aktiverede',
  servicesListHeader: 'Tjenester',
  orderedStatusLabel: 'Bestilt',
  enabledStatusLabel: 'Aktiveret',
  servicesListSubHeader: 'Vælg en tjeneste for at læse mere om den og bestille den.',
  orderConfirmationAlertTitle: 'Tak for din bestilling',
  orderConfirmationAlertMessage: 'Vi har modtaget din bestilling.',
  serviceInformation: {
    screenTitle: 'Information om tjenesten',
    productsPriceSummaryTitle: 'Prisoversigt',
    productsPriceSummaryTotalPriceLabel: 'Samlet pris',
    productsPriceSummaryTaxInfoLabel: 'Moms',
    productsPriceSummaryTaxIncludedLabel: 'Inkl. moms',
    monthlySubscriptionLabel: 'Månedligt abonnement',
    orderProductsSectionTitle: 'Bestil produkter',
    shippingAddressFieldTitle: 'Leveringsadresse',
    purchaseConditionsCheckboxLabel: 'Jeg accepterer købsbetingelserne',
    serviceConditionsCheckboxLabel: 'Jeg accepterer tjenestens vilkår',
    buyButtonLabel: 'Køb',
    aboutSectionHeader: 'Om tjenesten',
    taxIncludedInformation: 'Alle priser er inkl. moms.',
    additionalFeeInformation: '* Ekstra gebyr pr. udrykning NOK 499,00',
    coNamePrefix: 'c/o',
    shippingCostInfo: 'Fragt på %{formattedPrice} pr. ordre er inkluderet.',
    productGroups: {
      burglary: 'Indbrud',
      fireAndWater: 'Brand og vand',
      energy: 'Energi',
      other: 'Andet',
    },
    homeAlarm: {
      freePilotPeriodInfo: '* I pilotperioden får du gratis boligalarm i 6 måneder.',
    },
    electronicDoorLock: {
      productsCardHeader: 'Nøglefri dørlås',
    },
    energyConsumption: {
      productsCardHeader: 'Strømforbrug',
    },
    mannedSecurity: {
      homeAlarmRequiredMessage: 'Denne tjeneste kræver, at tjenesten Boligalarm fra Varnik er aktiveret.',
    },
  },
  shippingAddressForm: {
    fullNameFieldLabel: 'Fulde navn',
    postalCodeFieldLabel: 'Postnummer',
    cityFieldLabel: 'By',
    countryFieldLabel: 'Land',
    coNameFieldLabel: 'c/o-navn',
    addressFieldLabel: 'Adresse',
    screenTitle: 'Leveringsadresse',
  },
};
