import type { marketplace as english } from '../../en/screens/marketplace';
import type { Some } from '../../types';

export const marketplace: Some<typeof english> = {
  availableServicesTabLabel: 'Servicios disponibles',
  enabledServicesTabLabel: 'Servicios activados',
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
    shippingCostInfo: 'El envío por pedido de %{formattedPrice} está incluido.',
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
      productsCardHeader: 'Cerradura electrónica',
    },
    energyConsumption: {
      productsCardHeader: 'Consumo de energía',
    },
    mannedSecurity: {
      homeAlarmRequiredMessage: 'Este servicio requiere un servicio de alarma para el hogar de Varnik activado.',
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
