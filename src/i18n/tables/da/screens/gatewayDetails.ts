/*
 * Provides the Danish wording for the Gateway detail screen: connection status, the Ethernet, WiFi
 * and GSM sections, SIM card settings, power readings and sabotage messages. Short labels sit at
 * the top level, while the longer help texts are grouped under information and sabotageAlert.
 * Actions that can cost the Gateway its connection, such as switching the active SIM card or
 * deleting the WiFi settings, have longer dialog texts that state the consequence first. All of it
 * is constant data with no logic, and the type-only imports leave nothing behind at run time.
 */
import type { gatewayDetails as english } from '../../en/screens/gatewayDetails';
import type { Some } from '../../types';

/**
 * Keys are case-sensitive: configureWiFiLabel and configureWifiLabel are two separate entries with
 * the same text, so a change to one does not reach the other. The networks help text quotes
 * "Konfigurér WiFi" and "Konfigurér GSM" inside <u> tags, so it must be reworded together with
 * those labels or it will point to names the user cannot find. The <b> and <u> pairs and the \n
 * breaks are part of the strings and must survive editing. In instructionContent the step numbers
 * are typed into one string, so adding a step means numbering it by hand.
 */
export const gatewayDetails: Some<typeof english> = {
  statusSectionTitle: 'Status',
  connectionStatusLabel: 'Forbindelsesstatus',
  activeConnectionLabel: 'Aktiv forbindelse',
  networksSectionTitle: 'Netværk',
  configureWiFiLabel: 'Konfigurér WiFi',
  gsmStatusLabel: 'GSM-status',
  gsmNetworkLabel: 'GSM-netværk',
  gsmSignalLabel: 'GSM-signalstyrke',
  configureGsmLabel: 'Konfigurér GSM',
  infoSectionTitle: 'Info',
  certificationLabel: 'Certificering',
  serialNumberLabel: 'Serienummer',
  firmwareLabel: 'Firmware',
  manufacturerLabel: 'Producent',
  ethernetStatusLabel: 'Ethernet',
  wifiNetworkLabel: 'WiFi-netværk',
  wifiSignalLabel: 'WiFi-signalstyrke',
  configureWifiLabel: 'Konfigurér WiFi',
  gsmServiceModeLabel: 'GSM-netværkstilstand',
  gsmStatusSectionTitle: 'GSM-status',
  simCardSectionTitle: 'SIM-kort',
  apnLabel: 'APN',
  pinLabel: 'PIN',
  embeddedSimCardSectionTitle: 'Indbygget SIM-kort',
  activeSimLabel: 'Aktivt SIM-kort',
  embeddedSimCardLabel: 'Indbygget SIM-kort',
  simCardLabel: 'SIM-kort',
  configureGsmScreenTitle: 'Konfigurér GSM',
  editApnFieldLabel: 'APN',
  editPinFieldLabel: 'PIN',
  editApnDialogTitle: 'Redigér APN',
  editPinDialogTitle: 'Redigér SIM-kortets PIN',
  sabotageDetected: 'Sabotage registreret',
  switchActiveSimConfirmationTitle: 'Vælg nyt aktivt SIM-kort?',
  switchActiveSimConfirmationMessage:
    'Skift af SIM-kort kræver korrekte indstillinger for det nye SIM-kort. Hvis GSM er din aktive forbindelse, går Gatewayen offline under skiftet.\n\nVil du fortsætte med at skifte SIM-kort?',
  activeSimSwitchLabel: 'Aktiv',
  wifiNotConnectedError: 'Prøv venligst at oprette forbindelse til dit WiFi igen.',
  batteryVoltageLabel: 'Batterispænding',
  batteryVoltageValuePlaceholder: 'Intet batteri',
  powerSourceVoltageLabel: 'Strømkildens spænding',
  resetWiFiSettingsDialogMessage:
    '<b>BEMÆRK:</b> Hvis du sletter de nuværende WiFi-indstillinger, mister din Gateway internetforbindelsen, hvis der ikke er tilsluttet et netværkskabel, eller hvis GSM-signalet er dårligt.\n\nDu skal indtaste din adgangskode, og derefter kan du bekræfte sletningen af WiFi-indstillingerne.',
  removeWifiSettingsLabel: 'Slet nuværende WiFi-indstillinger',
  resetWiFiSettingsConfirmationButtonLabel: 'Slet',
  connectionType: {
    ethernet: 'Ethernet',
    wifi: 'WiFi',
    gsm: 'GSM',
  },
  connectionStatus: {
    connected: 'Forbundet',
    disconnected: 'Afbrudt',
  },
  information: {
    headerTitle: 'Om Gatewayen',
    status: {
      title: 'Status',
      message: 'Viser, om Gatewayen er online, og hvilken forbindelse den bruger lige nu.',
    },
    networks: {
      title: 'Netværk',
      message:
        'Viser konfiguration og status for de 3 forbindelsestyper, som Gatewayen kan bruge: Ethernet, WiFi og GSM. Ethernet eller WiFi er den primære forbindelsestype.\n\nKonfigurér WiFi eller GSM-SIM-kortet ved at trykke på <u>Konfigurér WiFi</u> eller <u>Konfigurér GSM</u>.',
    },
    certificationInfo: {
      title: 'Certificering',
      message: 'Certificering (EN 50131) gælder kun, hvis installationen er i EN-tilstand.',
    },
    wifi: {
      title: 'WiFi-netværk',
      message:
        'Gatewayen understøtter kun 2,4 GHz. Netværk på 5 GHz vises derfor ikke på listen over tilgængelige netværk.',
    },
    removeWifiSettings: {
      title: 'Slet nuværende WiFi-indstillinger',
      message:
        'Hvis du sletter WiFi-indstillingerne, skal du angive SSID og adgangskode igen for at oprette forbindelse til et WiFi senere.',
    },
  },
  sabotageAlert: {
    title: 'Sabotage på Gatewayen',
    message:
      'Der er registreret sabotage på Gatewayen. Alarmen kan ikke længere slås til. Kontrollér venligst enheden.',
    instructionHeader: 'Kontrollér venligst følgende for at stoppe sabotagen:',
    instructionContent:
      '1. Kontrollér, om Gatewayen er blevet beskadiget\n2. Kontrollér, om sikkerhedsbeslaget er løst eller fjernet',
  },
};
