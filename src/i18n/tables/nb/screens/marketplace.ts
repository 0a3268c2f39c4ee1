import type { marketplace as english } from '../../en/screens/marketplace';
import type { Full } from '../../types';

export const marketplace: Full<typeof english> = {
  availableServicesTabLabel: 'Tilgjengelige tjenester',
  enabledServicesTabLabel: 'Aktiverte tjenester',
  servicesListHeader: 'Tjenester',
  orderedStatusLabel: 'Bestilt',
  enabledStatusLabel: 'Aktivert',
  servicesListSubHeader: 'Velg en tjeneste for å lese mer om den og bestille.',
  orderConfirmationAlertTitle: 'Takk for din bestilling',
  orderConfirmationAlertMessage: 'Vi har mottatt din bestilling.',
  serviceInformation: {
    screenTitle: 'Tjenesteinformasjon',
    productsPriceSummaryTitle: 'Prisoversikt',
    productsPriceSummaryTotalPriceLabel: 'Totalpris',
    productsPriceSummaryTaxInfoLabel: 'Mva.',
    productsPriceSummaryTaxIncludedLabel: 'Inkl. mva.',
    monthlySubscriptionLabel: 'Månedsabonnement',
    orderProductsSectionTitle: 'Bestill produkter',
    shippingAddressFieldTitle: 'Leveringsadresse',
    purchaseConditionsCheckboxLabel: 'Jeg aksepterer kjøpsvilkårene',
    serviceConditionsCheckboxLabel: 'Jeg aksepterer vilkår for tjenesten',
    buyButtonLabel: 'Kjøp',
    aboutSectionHeader: 'Om tjenesten',
    taxIncludedInformation: 'Alle priser er inkl. mva.',
    additionalFeeInformation: '* Egenandel per utrykning NOK 499,00',
    coNamePrefix: 'c/o',
    shippingCostInfo: 'Frakt pr ordre %{formattedPrice} inkludert.',
    productGroups: {
      burglary: 'Innbrudd',
      fireAndWater: 'Brann og vann',
      energy: 'Energi',
      other: 'Annet',
    },
    homeAlarm: {
      freePilotPeriodInfo: '* I pilotperioden får du boligalarm kostnadsfritt i 6 måneder.',
    },
    electronicDoorLock: {
      productsCardHeader: 'Nøkkelfri dørlås',
    },
    energyConsumption: {
      productsCardHeader: 'Strømforbruk',
    },
    mannedSecurity: {
      homeAlarmRequiredMessage: 'Denne tjenesten krever at tjenesten Boligalarm er aktivert.',
    },
  },
  shippingAddressForm: {
    fullNameFieldLabel: 'Fullt navn',
    postalCodeFieldLabel: 'Postnummer',
    cityFieldLabel: 'Poststed',
    countryFieldLabel: 'Land',
    coNameFieldLabel: 'c/o-navn',
    addressFieldLabel: 'Adresse',
    screenTitle: 'Leveringsadresse',
  },
};
