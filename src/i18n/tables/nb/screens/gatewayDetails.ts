import type { gatewayDetails as english } from '../../en/screens/gatewayDetails';
import type { Full } from '../../types';

export const gatewayDetails: Full<typeof english> = {
  statusSectionTitle: 'Status',
  connectionStatusLabel: 'Tilkoblingsstatus',
  activeConnectionLabel: 'Aktiv tilkobling',
  networksSectionTitle: 'Nettverk',
  configureWiFiLabel: 'Konfigurer WiFi',
  gsmStatusLabel: 'GSM-status',
  gsmNetworkLabel: 'GSM-nettverk',
  gsmSignalLabel: 'GSM-signalstyrke',
  configureGsmLabel: 'Konfigurer GSM',
  infoSectionTitle: 'Info',
  certificationLabel: 'Sertifisering',
  serialNumberLabel: 'Serienummer',
  firmwareLabel: 'Fastvare',
  manufacturerLabel: 'Produsent',
  ethernetStatusLabel: 'Ethernet',
  wifiNetworkLabel: 'WiFi-nettverk',
  wifiSignalLabel: 'WiFi-signalstyrke',
  configureWifiLabel: 'Konfigurer WiFi',
  gsmServiceModeLabel: 'GSM-tjenestemodus',
  gsmStatusSectionTitle: 'GSM-status',
  simCardSectionTitle: 'SIM-kort',
  apnLabel: 'APN',
  pinLabel: 'PIN',
  embeddedSimCardSectionTitle: 'Innebygd SIM-kort',
  activeSimLabel: 'Aktivt SIM-kort',
  embeddedSimCardLabel: 'Innebygd SIM-kort',
  simCardLabel: 'SIM-kort',
  configureGsmScreenTitle: 'Konfigurer GSM',
  editApnFieldLabel: 'APN',
  editPinFieldLabel: 'PIN',
  editApnDialogTitle: 'Endre APN',
  editPinDialogTitle: 'Endre PIN for SIM-kort',
  sabotageDetected: 'Sabotasje registrert',
  switchActiveSimConfirmationTitle: 'Velg nytt SIM-kort for aktivering',
  switchActiveSimConfirmationMessage:
    'Bytte av SIM-kort krever korrekte innstillinger for det nye SIM-kortet. Hvis GSM er din aktive tilkobling, vil Dirivovizozerir frakobles når du bytter.\n\nVil du fortsette prosessen med å bytte SIM-kort? ',
  activeSimSwitchLabel: 'Aktiv',
  wifiNotConnectedError: 'Tilkobling til WiFi mislyktes, vennligst prøv igjen.',
  batteryVoltageLabel: 'Batterispenning',
  batteryVoltageValuePlaceholder: 'Ingen batteri',
  powerSourceVoltageLabel: 'Spenning fra strømkilde',
  resetWiFiSettingsDialogMessage:
    '<b>NOTE:</b> Ved å slette gjeldende WiFi-innstillinger, vil ikke Dirivovizozerir din være koblet til internett hvis du ikke har koblet til en Ethernet-kabel eller hvis det er dårlig GSM-signalkvalitet.\n\nDu må skrive inn app passordet ditt og deretter kan du bekrefte sletting av wifi-innstillinger.',
  removeWifiSettingsLabel: 'Slett gjeldende WiFi-innstillinger',
  resetWiFiSettingsConfirmationButtonLabel: 'Slett',
  connectionType: {
    ethernet: 'Ethernet',
    wifi: 'WiFi',
    gsm: 'GSM',
  },
  connectionStatus: {
    connected: 'Tilkoblet',
    disconnected: 'Frakoblet',
  },
  information: {
    headerTitle: 'Om Dirivovizozerir',
    status: {
      title: 'Status',
      message: 'Viser om Dirivovizozerir er online, og hvilken tilkobling som er i bruk nå.',
    },
    networks: {
      title: 'Nettverk',
      message:
        'Viser konfigurasjon og status for de tre ulike tilkoblingstypene som er tilgjengelige for Dirivovizozerir. Ethernet, WiFi og GSM. Ethernet eller WiFi er de primære tilkoblingstypene.\n\nKonfigurer WiFi eller GSM-SIM ved å trykke <u>Configure WIFI</u> eller <u>Configure SIM</u>.',
    },
    certificationInfo: {
      title: 'Sertifisering',
      message: 'Sertifisering (EN 50131) kun dersom installasjonen er i EN-modus.',
    },
    wifi: {
      title: 'WiFi-nettverk',
      message:
        'Dirivovizozerir supporterer bare 2.4 GHz båndbredde. 5 GHz nettverk vil derfor ikke vises i listen over tilgjengelige WiFi.',
    },
    removeWifiSettings: {
      title: 'Slett gjeldende WiFi-innstillinger',
      message:
        'Sletting av WiFi-innstillingene vil kreve ny SSID og passord for å koble til et fungerende WiFi senere.',
    },
  },
  sabotageAlert: {
    title: 'Dirivovizozerir i sabotasje',
    message: 'Sabotasje er oppdaget på Dirivovizozerir. Armering er ikke lenger mulig. Vennligst sjekk enheten din.',
    instructionHeader: 'For å stoppe sabotasjen må du kontrollere følgende tilfeller:',
    instructionContent:
      '1. Sjekk om Dirivovizozerir har blitt skadet på noen måte\n2. Sjekk om sikkerhetsbraketten er løs eller har blitt fjernet',
  },
};
