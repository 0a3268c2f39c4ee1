import type { marketplace as english } from '../../en/screens/marketplace';
import type { Some } from '../../types';

export const marketplace: Some<typeof english> = {
  availableServicesTabLabel: 'Disponibles',
  enabledServicesTabLabel: 'Activados',
  servicesListHeader: 'Servicios',
  orderedStatusLabel: 'Pedido',
  enabledStatusLabel: 'Activado',
  servicesListSubHeader: 'Elige un servicio para leer más sobre él y pedirlo.',
  orderConfirmationAlertTitle: 'Gracias por tu pedido',
  orderConfirmationAlertMessage: 'Hemos recibido tu pedido.',
  serviceInformation: {
    screenTitle: 'Información del servicio',
    productsPriceSummaryTitle: 'Resumen de precios',
    productsPriceSummaryTotalPriceLabel: 'Precio total',
    productsPriceSummaryTaxInfoLabel: 'IVA',
    productsPriceSummaryTaxIncludedLabel: 'IVA incluido',
    monthlySubscriptionLabel: 'Suscripción mensual',
    orderProductsSectionTitle: 'Pedir productos',
    shippingAddressFieldTitle: 'Dirección de envío',
    purchaseConditionsCheckboxLabel: 'Acepto las condiciones de compra',
    serviceConditionsCheckboxLabel: 'Acepto las condiciones del servicio',
    buyButtonLabel: 'Comprar',
    aboutSectionHeader: 'Acerca del servicio',
    taxIncludedInformation: 'Todos los precios incluyen el IVA.',
    additionalFeeInformation: '* Cargo adicional por intervención: NOK 499,00',
    coNamePrefix: 'c/o',
    shippingCostInfo: 'El envío está incluido (%{formattedPrice} por pedido).',
    productGroups: {
      burglary: 'Robo',
      fireAndWater: 'Incendio y agua',
      energy: 'Energía',
      other: 'Otros',
    },
    homeAlarm: {
      freePilotPeriodInfo: '* Durante el periodo piloto recibes una alarma para el hogar gratis durante 6 meses.',
    },
    electronicDoorLock: {
      productsCardHeader: 'Cerradura sin llave',
    },
    energyConsumption: {
      productsCardHeader: 'Consumo de energía',
    },
    mannedSecurity: {
      homeAlarmRequiredMessage: 'Para este servicio debe estar activado el servicio «Alarma para el hogar» de Varnik.',
    },
  },
  shippingAddressForm: {
    fullNameFieldLabel: 'Nombre completo',
    postalCodeFieldLabel: 'Código postal',
    cityFieldLabel: 'Ciudad',
    countryFieldLabel: 'País',
    coNameFieldLabel: 'Nombre c/o',
    addressFieldLabel: 'Dirección',
    screenTitle: 'Dirección de envío',
  },
};
