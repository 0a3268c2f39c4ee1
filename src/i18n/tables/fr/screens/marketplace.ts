import type { marketplace as english } from '../../en/screens/marketplace';
import type { Some } from '../../types';

export const marketplace: Some<typeof english> = {
  availableServicesTabLabel: 'Disponibles',
  enabledServicesTabLabel: 'Activés',
  servicesListHeader: 'Services',
  orderedStatusLabel: 'Commandé',
  enabledStatusLabel: 'Activé',
  servicesListSubHeader: 'Choisissez un service pour en savoir plus et le commander.',
  orderConfirmationAlertTitle: 'Merci pour votre commande',
  orderConfirmationAlertMessage: 'Votre commande a été reçue.',
  serviceInformation: {
    screenTitle: 'Informations sur le service',
    productsPriceSummaryTitle: 'Récapitulatif des prix',
    productsPriceSummaryTotalPriceLabel: 'Prix total',
    productsPriceSummaryTaxInfoLabel: 'TVA',
    productsPriceSummaryTaxIncludedLabel: 'TVA incluse',
    monthlySubscriptionLabel: 'Abonnement mensuel',
    orderProductsSectionTitle: 'Commander des produits',
    shippingAddressFieldTitle: 'Adresse de livraison',
    purchaseConditionsCheckboxLabel: "J'accepte les conditions d'achat",
    serviceConditionsCheckboxLabel: "J'accepte les conditions du service",
    buyButtonLabel: 'Acheter',
    aboutSectionHeader: 'À propos du service',
    taxIncludedInformation: 'Tous les prix incluent la TVA.',
    additionalFeeInformation: '* Frais supplémentaires par intervention NOK 499,00',
    coNamePrefix: 'c/o',
    shippingCostInfo: 'Frais de port inclus (%{formattedPrice} par commande).',
    productGroups: {
      burglary: 'Intrusion',
      fireAndWater: 'Incendie et eau',
      energy: 'Energie',
      other: 'Autre',
    },
    homeAlarm: {
      freePilotPeriodInfo:
        "* Pendant la période pilote, vous bénéficiez d'une alarme domestique gratuite pendant 6 mois.",
    },
    electronicDoorLock: {
      productsCardHeader: 'Serrure sans clé',
    },
    energyConsumption: {
      productsCardHeader: "Consommation d'énergie",
    },
    mannedSecurity: {
      homeAlarmRequiredMessage: 'Pour ce service, le service «Alarme domestique» de Varnik doit être activé.',
    },
  },
  shippingAddressForm: {
    fullNameFieldLabel: 'Nom complet',
    postalCodeFieldLabel: 'Code postal',
    cityFieldLabel: 'Ville',
    countryFieldLabel: 'Pays',
    coNameFieldLabel: 'Nom c/o',
    addressFieldLabel: 'Adresse',
    screenTitle: 'Adresse de livraison',
  },
};
