/*
 * Provides the Spanish text for the gateway's status, networks, SIM cards, power readings and
 * tamper alert. Short labels sit flat at the top level, while texts chosen by a state or grouped
 * as help are nested: connectionType and connectionStatus map a key to a word, and information
 * pairs a title with a message for each topic. All values are complete strings without %{...}
 * markers, so measured values have to be shown next to the labels rather than inside them.
 */
import type { gatewayDetails as english } from '../../en/screens/gatewayDetails';
import type { Some } from '../../types';

/**
 * The networks help text quotes two labels inside <u> tags, 'Configurar WiFi' and 'Configurar
 * GSM'. They repeat the configure labels above letter for letter, so rewording a label means
 * rewording the help too, or users are told to press something that is not on the screen. Its
 * count of 3 connection types matches the ethernet, wifi and gsm keys of connectionType.
 * configureWiFiLabel and configureWifiLabel differ only in the case of one letter and are separate
 * keys. The steps in sabotageAlert.instructionContent are numbered by hand in one string, with \n
 * between them, so adding a step means extending that numbering.
 */
export const gatewayDetails: Some<typeof english> = {
  statusSectionTitle: 'Estado',
  connectionStatusLabel: 'Estado de la conexión',
  activeConnectionLabel: 'Conexión activa',
  networksSectionTitle: 'Redes',
  configureWiFiLabel: 'Configurar WiFi',
  gsmStatusLabel: 'Estado de GSM',
  gsmNetworkLabel: 'Red GSM',
  gsmSignalLabel: 'Intensidad de la señal GSM',
  configureGsmLabel: 'Configurar GSM',
  infoSectionTitle: 'Info',
  certificationLabel: 'Certificación',
  serialNumberLabel: 'Número de serie',
  firmwareLabel: 'Firmware',
  manufacturerLabel: 'Fabricante',
  ethernetStatusLabel: 'Ethernet',
  wifiNetworkLabel: 'Red WiFi',
  wifiSignalLabel: 'Intensidad de la señal WiFi',
  configureWifiLabel: 'Configurar WiFi',
  gsmServiceModeLabel: 'Modo de servicio GSM',
  gsmStatusSectionTitle: 'Estado de GSM',
  simCardSectionTitle: 'Tarjeta SIM',
  apnLabel: 'APN',
  pinLabel: 'PIN',
  embeddedSimCardSectionTitle: 'Tarjeta SIM integrada',
  activeSimLabel: 'SIM activa',
  embeddedSimCardLabel: 'SIM integrada',
  simCardLabel: 'Tarjeta SIM',
  configureGsmScreenTitle: 'Configurar GSM',
  editApnFieldLabel: 'APN',
  editPinFieldLabel: 'PIN',
  editApnDialogTitle: 'Editar APN',
  editPinDialogTitle: 'Editar PIN de la tarjeta SIM',
  sabotageDetected: 'Sabotaje detectado',
  switchActiveSimConfirmationTitle: '¿Seleccionar nueva SIM activa?',
  switchActiveSimConfirmationMessage:
    'Para cambiar de tarjeta SIM se necesitan los ajustes correctos de la nueva tarjeta. Si GSM es tu conexión activa, el módulo central se quedará sin conexión durante el cambio.\n\n¿Quieres continuar con el cambio de tarjeta SIM?',
  activeSimSwitchLabel: 'Activa',
  wifiNotConnectedError: 'Intenta conectarte de nuevo a tu WiFi.',
  batteryVoltageLabel: 'Tensión de la batería',
  batteryVoltageValuePlaceholder: 'Sin batería',
  powerSourceVoltageLabel: 'Tensión de la fuente de alimentación',
  resetWiFiSettingsDialogMessage:
    '<b>NOTA:</b> Si borras los ajustes WiFi actuales, tu módulo central no tendrá conexión a internet si no hay un cable Ethernet conectado o si la calidad de la señal GSM es mala.\n\nDebes introducir tu contraseña para poder confirmar el borrado de los ajustes WiFi.',
  removeWifiSettingsLabel: 'Borrar los ajustes WiFi actuales',
  resetWiFiSettingsConfirmationButtonLabel: 'Borrar',
  connectionType: {
    ethernet: 'Ethernet',
    wifi: 'WiFi',
    gsm: 'GSM',
  },
  connectionStatus: {
    connected: 'Conectado',
    disconnected: 'Desconectado',
  },
  information: {
    headerTitle: 'Detalles del módulo central',
    status: {
      title: 'Estado',
      message: 'Muestra si el módulo central está en línea y qué conexión está usando ahora.',
    },
    networks: {
      title: 'Redes',
      message:
        'Muestra la configuración y el estado de los 3 tipos de conexión disponibles para este módulo central: Ethernet, WiFi y GSM. Ethernet o WiFi son el tipo de conexión principal.\n\nConfigura la WiFi o la SIM GSM pulsando <u>Configurar WiFi</u> o <u>Configurar GSM</u>.',
    },
    certificationInfo: {
      title: 'Certificación',
      message: 'Certificación (EN 50131) solo si la instalación está en modo EN.',
    },
    wifi: {
      title: 'Red WiFi',
      message:
        'El módulo central solo es compatible con la banda de 2,4 GHz. Por eso, las redes de 5 GHz no aparecerán en la lista de redes disponibles.',
    },
    removeWifiSettings: {
      title: 'Borrar los ajustes WiFi actuales',
      message:
        'Si borras los ajustes WiFi, más adelante necesitarás un nuevo SSID y una contraseña para conectarte a una WiFi que funcione.',
    },
  },
  sabotageAlert: {
    title: 'Sabotaje en el módulo central',
    message: 'Se ha detectado sabotaje en el módulo central. Ya no se puede armar. Revisa tu dispositivo.',
    instructionHeader: 'Para poner fin al sabotaje, comprueba lo siguiente:',
    instructionContent:
      '1. Comprueba si el módulo central ha sufrido algún daño\n2. Comprueba si el soporte de seguridad está suelto o se ha retirado',
  },
};
