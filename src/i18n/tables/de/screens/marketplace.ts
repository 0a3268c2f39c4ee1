import type { marketplace as english } from '../../en/screens/marketplace';
import type { Some } from '../../types';

export const marketplace: Some<typeof english> = {
  availableServicesTabLabel: 'Verfügbar',
  enabledServicesTabLabel: 'Aktiviert',
  servicesListHeader: 'Dienste',
  orderedStatusLabel: 'Bestellt',
  enabledStatusLabel: 'Aktiviert',
  servicesListSubHeader: 'Wählen Sie einen Dienst, um mehr darüber zu erfahren und ihn zu bestellen.',
  orderConfirmationAlertTitle: 'Vielen Dank für Ihre Bestellung',
  orderConfirmationAlertMessage: 'Ihre Bestellung ist eingegangen.',
  serviceInformation: {
    screenTitle: 'Informationen zum Dienst',
    productsPriceSummaryTitle: 'Preisübersicht',
    productsPriceSummaryTotalPriceLabel: 'Gesamtpreis',
    productsPriceSummaryTaxInfoLabel: 'MwSt.',
    productsPriceSummaryTaxIncludedLabel: 'Inkl. MwSt.',
    monthlySubscriptionLabel: 'Monatsabonnement',
    orderProductsSectionTitle: 'Produkte bestellen',
    shippingAddressFieldTitle: 'Lieferadresse',
    purchaseConditionsCheckboxLabel: 'Ich akzeptiere die Kaufbedingungen',
    serviceConditionsCheckboxLabel: 'Ich akzeptiere die Dienstbedingungen',
    buyButtonLabel: 'Kaufen',
    aboutSectionHeader: 'Über den Dienst',
    taxIncludedInformation: 'Alle Preise inkl. MwSt.',
    additionalFeeInformation: '* Zusätzliche Gebühr pro Einsatz NOK 499,00',
    coNamePrefix: 'c/o',
    shippingCostInfo: 'Die Versandkosten von %{formattedPrice} pro Bestellung sind enthalten.',
    productGroups: {
      burglary: 'Einbruch',
      fireAndWater: 'Brand und Wasser',
      energy: 'Energie',
      other: 'Sonstiges',
    },
    homeAlarm: {
      freePilotPeriodInfo: '* Während der Pilotphase erhalten Sie 6 Monate lang einen kostenlosen Heimalarm.',
    },
    electronicDoorLock: {
      productsCardHeader: 'Schlüsselloses Türschloss',
    },
    energyConsumption: {
      productsCardHeader: 'Energieverbrauch',
    },
    mannedSecurity: {
      homeAlarmRequiredMessage: 'Für diesen Dienst muss der Dienst „Heimalarm“ von Varnik aktiviert sein.',
    },
  },
  shippingAddressForm: {
    fullNameFieldLabel: 'Vollständiger Name',
    postalCodeFieldLabel: 'Postleitzahl',
    cityFieldLabel: 'Ort',
    countryFieldLabel: 'Land',
    coNameFieldLabel: 'c/o-Name',
    addressFieldLabel: 'Adresse',
    screenTitle: 'Lieferadresse',
  },
};
