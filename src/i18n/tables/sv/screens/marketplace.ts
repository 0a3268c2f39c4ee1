import type { marketplace as english } from '../../en/screens/marketplace';
import type { Some } from '../../types';

export const marketplace: Some<typeof english> = {
  availableServicesTabLabel: 'Tillgängliga',
  enabledServicesTabLabel: 'Aktiverade',
  servicesListHeader: 'Tjänster',
  orderedStatusLabel: 'Beställd',
  enabledStatusLabel: 'Aktiverad',
  servicesListSubHeader: 'Välj en tjänst för att läsa mer om den och beställa den.',
  orderConfirmationAlertTitle: 'Tack för din beställning',
  orderConfirmationAlertMessage: 'Vi har tagit emot din beställning.',
  serviceInformation: {
    screenTitle: 'Information om tjänsten',
    productsPriceSummaryTitle: 'Prisöversikt',
    productsPriceSummaryTotalPriceLabel: 'Totalpris',
    productsPriceSummaryTaxInfoLabel: 'Moms',
    productsPriceSummaryTaxIncludedLabel: 'Inkl. moms',
    monthlySubscriptionLabel: 'Månadsabonnemang',
    orderProductsSectionTitle: 'Beställ produkter',
    shippingAddressFieldTitle: 'Leveransadress',
    purchaseConditionsCheckboxLabel: 'Jag godkänner köpvillkoren',
    serviceConditionsCheckboxLabel: 'Jag godkänner villkoren för tjänsten',
    buyButtonLabel: 'Köp',
    aboutSectionHeader: 'Om tjänsten',
    taxIncludedInformation: 'Alla priser är inklusive moms.',
    additionalFeeInformation: '* Extra avgift per utryckning NOK 499,00',
    coNamePrefix: 'c/o',
    shippingCostInfo: 'Frakt på %{formattedPrice} per beställning ingår.',
    productGroups: {
      burglary: 'Inbrott',
      fireAndWater: 'Brand och vatten',
      energy: 'Energi',
      other: 'Annat',
    },
    homeAlarm: {
      freePilotPeriodInfo: '* Under pilotperioden får du hemlarm kostnadsfritt i 6 månader.',
    },
    electronicDoorLock: {
      productsCardHeader: 'Nyckelfritt dörrlås',
    },
    energyConsumption: {
      productsCardHeader: 'Strömförbrukning',
    },
    mannedSecurity: {
      homeAlarmRequiredMessage: 'Denna tjänst kräver att tjänsten Hemlarm från Varnik är aktiverad.',
    },
  },
  shippingAddressForm: {
    fullNameFieldLabel: 'Fullständigt namn',
    postalCodeFieldLabel: 'Postnummer',
    cityFieldLabel: 'Ort',
    countryFieldLabel: 'Land',
    coNameFieldLabel: 'c/o-namn',
    addressFieldLabel: 'Adress',
    screenTitle: 'Leveransadress',
  },
};
