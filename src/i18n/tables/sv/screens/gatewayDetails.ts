import type { gatewayDetails as english } from '../../en/screens/gatewayDetails';
import type { Some } from '../../types';

export const gatewayDetails: Some<typeof english> = {
  statusSectionTitle: 'Status',
  connectionStatusLabel: 'Anslutningsstatus',
  activeConnectionLabel: 'Aktiv anslutning',
  networksSectionTitle: 'Nätverk',
  configureWiFiLabel: 'Konfigurera WiFi',
  gsmStatusLabel: 'GSM-status',
  gsmNetworkLabel: 'GSM-nätverk',
  gsmSignalLabel: 'GSM-signalstyrka',
  configureGsmLabel: 'Konfigurera GSM',
  infoSectionTitle: 'Info',
  certificationLabel: 'Certifiering',
  serialNumberLabel: 'Serienummer',
  firmwareLabel: 'Fast programvara',
  manufacturerLabel: 'Tillverkare',
  ethernetStatusLabel: 'Ethernet',
  wifiNetworkLabel: 'WiFi-nätverk',
  wifiSignalLabel: 'WiFi-signalstyrka',
  configureWifiLabel: 'Konfigurera WiFi',
  gsmServiceModeLabel: 'GSM-nätverksläge',
  gsmStatusSectionTitle: 'GSM-status',
  simCardSectionTitle: 'SIM-kort',
  apnLabel: 'APN',
  pinLabel: 'PIN',
  embeddedSimCardSectionTitle: 'Inbyggt SIM-kort',
  activeSimLabel: 'Aktivt SIM-kort',
  embeddedSimCardLabel: 'Inbyggt SIM-kort',
  simCardLabel: 'SIM-kort',
  configureGsmScreenTitle: 'Konfigurera GSM',
  editApnFieldLabel: 'APN',
  editPinFieldLabel: 'PIN',
  editApnDialogTitle: 'Ändra APN',
  editPinDialogTitle: 'Ändra PIN för SIM-kort',
  sabotageDetected: 'Sabotage har upptäckts',
  switchActiveSimConfirmationTitle: 'Välja nytt aktivt SIM-kort?',
  switchActiveSimConfirmationMessage:
    'Byte av SIM-kort kräver rätt inställningar för det nya SIM-kortet. Om GSM är din aktiva anslutning blir Hemcentralen offline under bytet.\n\nVill du fortsätta och byta SIM-kort?',
  activeSimSwitchLabel: 'Aktiv',
  wifiNotConnectedError: 'Vänligen försök att ansluta till ditt WiFi igen.',
  batteryVoltageLabel: 'Batterispänning',
  batteryVoltageValuePlaceholder: 'Inget batteri',
  powerSourceVoltageLabel: 'Strömkällans spänning',
  resetWiFiSettingsDialogMessage:
    '<b>OBS!</b> Om du tar bort de nuvarande WiFi-inställningarna förlorar Hemcentralen internetanslutningen om ingen nätverkskabel är ansluten eller om GSM-signalen är dålig.\n\nDu måste ange ditt lösenord och kan sedan bekräfta att WiFi-inställningarna ska tas bort.',
  removeWifiSettingsLabel: 'Ta bort nuvarande WiFi-inställningar',
  resetWiFiSettingsConfirmationButtonLabel: 'Ta bort',
  connectionType: {
    ethernet: 'Ethernet',
    wifi: 'WiFi',
    gsm: 'GSM',
  },
  connectionStatus: {
    connected: 'Ansluten',
    disconnected: 'Frånkopplad',
  },
  information: {
    headerTitle: 'Hemcentralsdetaljer',
    status: {
      title: 'Status',
      message: 'Visar om Hemcentralen är online och vilken anslutning den använder just nu.',
    },
    networks: {
      title: 'Nätverk',
      message:
        'Visar konfiguration och status för de 3 anslutningstyper som är tillgängliga för denna Hemcentral: Ethernet, WiFi och GSM. Ethernet eller WiFi är den primära anslutningstypen.\n\nKonfigurera WiFi eller SIM-kortet för GSM genom att trycka på <u>Konfigurera WiFi</u> eller <u>Konfigurera GSM</u>.',
    },
    certificationInfo: {
      title: 'Certifiering',
      message: 'Certifiering (EN 50131) gäller endast om installationen är i EN-läge.',
    },
    wifi: {
      title: 'WiFi-nätverk',
      message:
        'Hemcentralen stöder endast frekvensbandet 2,4 GHz. Nätverk på 5 GHz visas därför inte i listan över tillgängliga nätverk.',
    },
    removeWifiSettings: {
      title: 'Ta bort nuvarande WiFi-inställningar',
      message:
        'Om du tar bort WiFi-inställningarna behöver du ange SSID och lösenord på nytt för att ansluta till ett WiFi-nätverk senare.',
    },
  },
  sabotageAlert: {
    title: 'Sabotage på Hemcentralen',
    message: 'Sabotage har upptäckts på Hemcentralen. Larmet kan inte längre aktiveras. Vänligen kontrollera enheten.',
    instructionHeader: 'Vänligen kontrollera följande för att avsluta sabotagelarmet:',
    instructionContent:
      '1. Kontrollera om Hemcentralen har skadats på något sätt\n2. Kontrollera om säkerhetsfästet är löst eller har tagits bort',
  },
};
