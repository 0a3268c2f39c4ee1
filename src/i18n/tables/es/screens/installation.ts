import type { installation as english } from '../../en/screens/installation';
import type { Some } from '../../types';

export const installation: Some<typeof english> = {
  scanQR: {
    header: 'Agregar módulo central',
    subheader: 'Escanea el código QR para registrar el módulo central',
    description: 'Lo encontrarás en la parte trasera del módulo central.',
    link: '¿No tienes código QR o no puedes escanearlo?',
    verifying: 'Comprobando el código...',
    verified: 'Código comprobado',
    invalidFormat: 'El código QR tiene un formato inválido.',
    retry: 'Reintentar',
    backdropHeader: 'Escanear código QR',
    invalidQR: 'Este código QR no es de un módulo central.',
    permissionUnauthorized: 'Permiso de cámara no autorizado',
    permissionPending: 'Permiso de cámara pendiente',
  },
  serialNumber: {
    header: 'Agregar módulo central',
    serialNumberDescription:
      'Encontrarás el número de serie (S/N) y el código de instalación (Inst code) en el módulo central.',
    installationCodeDescription:
      'Introduce los 4 últimos dígitos del código de instalación (Inst code) que aparece en el módulo central.',
    serialInputLabel: 'Número de serie (S/N)',
    installationCodeInputLabel: 'Código de instalación (Inst code)',
    validate: 'Comprobar',
  },
  validatedGateway: {
    header: 'Módulo central encontrado',
    description: 'El módulo central está listo para registrarse.',
  },
  selectNetwork: {
    header: 'Seleccionar red',
    addNetwork: 'Agregar red',
    backdropHeader: 'Seleccionar red WiFi',
  },
  enterPassword: {
    header: 'Introducir contraseña',
  },
  installationCompleted: {
    header: 'El módulo central está registrado.',
    instructions:
      'Ya puedes empezar a agregar dispositivos. El módulo central se puede conectar por WiFi, pero recomendamos usar el cable Ethernet.',
    addDevices: 'Agregar dispositivos',
    dashboard: 'Panel',
    screenTitle: 'Instalación completada',
  },
  arcOptionalConfirmationDialogTitle: 'El servicio de central de alarmas no está disponible',
  arcOptionalConfirmationDialogMessage:
    'El servicio de central de alarmas no está disponible en este código postal. ¿Estás seguro de que deseas continuar con la instalación?',
  partnerCode: {
    screenTitle: 'Introducir código de socio',
    enterPartnerPrefix: 'Introduce las 3 primeras letras del nombre del socio.',
    enterPartnerCodeDescription:
      'Introduce un código de %{codeLength} dígitos para identificar a la parte contratante responsable de la suscripción. La parte contratante te facilitará el código.',
  },
  selectLocationType: {
    screenTitle: 'Seleccionar tipo de lugar',
    customTypeFieldLabel: 'Tipo de lugar',
  },
  selectCountry: {
    screenTItle: 'Seleccionar país',
  },
  arcInvalidPostalCodeDialog: {
    title: 'El servicio de central de alarmas no está disponible',
    message: 'El código postal introducido es inválido. ¿Estás seguro de que deseas continuar con la instalación?',
  },
  arcUnhandledCountryDialog: {
    message:
      'El servicio de central de alarmas no está disponible en este país. ¿Estás seguro de que deseas continuar con la instalación?',
    title: 'El servicio de central de alarmas no está disponible',
  },
};
