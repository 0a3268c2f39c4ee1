/*
 * Supplies the German text for the gateway's detail view: connection status, Ethernet, WLAN and
 * GSM settings, SIM selection, power readings, help texts and the sabotage alert. Short field
 * labels lie flat at the top level, while values shown for a state are grouped by key under
 * `connectionType` and `connectionStatus`. Longer explanations are collected under `information`,
 * each with a title and message. Nothing is computed here; the strings carry their own line breaks
 * and inline tags for the code that displays them. The type is built from the English table, which
 * is imported for its type alone and adds nothing at run time.
 */
import type { gatewayDetails as english } from '../../en/screens/gatewayDetails';
import type { Some } from '../../types';

/**
 * The help text in `information.networks` quotes two labels inside `<u>` tags, "WLAN einrichten"
 * and "GSM einrichten", so rewording `configureWiFiLabel` or `configureGsmLabel` means rewording
 * it as well. That text also speaks of 3 connection kinds, matching `ethernet`, `wifi` and `gsm`
 * in `connectionType`. Keys are case-sensitive: `configureWiFiLabel` and `configureWifiLabel` are
 * two separate entries with the same wording, and editing one leaves the other unchanged. The
 * confirmation messages state consequences the user must know beforehand, such as the gateway
 * going offline during a SIM change when GSM is the active connection. `instructionContent` is a
 * single string whose numbering and `\n` form the list.
 */
export const gatewayDetails: Some<typeof english> = {
  statusSectionTitle: 'Status',
  connectionStatusLabel: 'Verbindungsstatus',
  activeConnectionLabel: 'Aktive Verbindung',
  networksSectionTitle: 'Netzwerke',
  configureWiFiLabel: 'WLAN einrichten',
  gsmStatusLabel: 'GSM-Status',
  gsmNetworkLabel: 'GSM-Netzwerk',
  gsmSignalLabel: 'GSM-Signalstärke',
  configureGsmLabel: 'GSM einrichten',
  infoSectionTitle: 'Info',
  certificationLabel: 'Zertifizierung',
  serialNumberLabel: 'Seriennummer',
  firmwareLabel: 'Firmware',
  manufacturerLabel: 'Hersteller',
  ethernetStatusLabel: 'Ethernet',
  wifiNetworkLabel: 'WLAN-Netzwerk',
  wifiSignalLabel: 'WLAN-Signalstärke',
  configureWifiLabel: 'WLAN einrichten',
  gsmServiceModeLabel: 'GSM-Dienstmodus',
  gsmStatusSectionTitle: 'GSM-Status',
  simCardSectionTitle: 'SIM-Karte',
  apnLabel: 'APN',
  pinLabel: 'PIN',
  embeddedSimCardSectionTitle: 'Integrierte SIM-Karte',
  activeSimLabel: 'Aktive SIM',
  embeddedSimCardLabel: 'Integrierte SIM',
  simCardLabel: 'SIM-Karte',
  configureGsmScreenTitle: 'GSM einrichten',
  editApnFieldLabel: 'APN',
  editPinFieldLabel: 'PIN',
  editApnDialogTitle: 'APN bearbeiten',
  editPinDialogTitle: 'PIN der SIM-Karte bearbeiten',
  sabotageDetected: 'Sabotage erkannt',
  switchActiveSimConfirmationTitle: 'Neue aktive SIM auswählen?',
  switchActiveSimConfirmationMessage:
    'Zum Wechseln der SIM-Karte sind korrekte Einstellungen für die neue SIM-Karte erforderlich. Ist GSM Ihre aktive Verbindung, geht die Zentraleinheit während des Wechsels offline.\n\nMöchten Sie die SIM-Karte wechseln?',
  activeSimSwitchLabel: 'Aktiv',
  wifiNotConnectedError: 'Bitte versuchen Sie erneut, sich mit Ihrem WLAN zu verbinden.',
  batteryVoltageLabel: 'Batteriespannung',
  batteryVoltageValuePlaceholder: 'Keine Batterie',
  powerSourceVoltageLabel: 'Spannung der Stromquelle',
  resetWiFiSettingsDialogMessage:
    '<b>HINWEIS:</b> Wenn Sie die aktuellen WLAN-Einstellungen löschen, ist Ihre Zentraleinheit nicht mit dem Internet verbunden, sofern kein Ethernet-Kabel angeschlossen ist oder das GSM-Signal schwach ist.\n\nSie müssen Ihr Passwort eingeben und können dann das Löschen der WLAN-Einstellungen bestätigen.',
  removeWifiSettingsLabel: 'Aktuelle WLAN-Einstellungen löschen',
  resetWiFiSettingsConfirmationButtonLabel: 'Löschen',
  connectionType: {
    ethernet: 'Ethernet',
    wifi: 'WLAN',
    gsm: 'GSM',
  },
  connectionStatus: {
    connected: 'Verbunden',
    disconnected: 'Getrennt',
  },
  information: {
    headerTitle: 'Details der Zentraleinheit',
    status: {
      title: 'Status',
      message: 'Zeigt, ob die Zentraleinheit online ist und welche Verbindung sie gerade verwendet.',
    },
    networks: {
      title: 'Netzwerke',
      message:
        'Zeigt Konfiguration und Status der 3 Verbindungsarten dieser Zentraleinheit: Ethernet, WLAN und GSM. Ethernet oder WLAN ist die primäre Verbindung.\n\nRichten Sie das WLAN oder die GSM-SIM ein, indem Sie auf <u>WLAN einrichten</u> oder <u>GSM einrichten</u> tippen.',
    },
    certificationInfo: {
      title: 'Zertifizierung',
      message: 'Zertifizierung (EN 50131) nur, wenn sich die Installation im EN-Modus befindet.',
    },
    wifi: {
      title: 'WLAN-Netzwerk',
      message:
        'Die Zentraleinheit unterstützt nur das 2,4-GHz-Band. 5-GHz-Netzwerke erscheinen daher nicht in der Liste der verfügbaren Netzwerke.',
    },
    removeWifiSettings: {
      title: 'Aktuelle WLAN-Einstellungen löschen',
      message:
        'Nach dem Löschen der WLAN-Einstellungen sind SSID und Passwort erneut erforderlich, um sich später mit einem WLAN zu verbinden.',
    },
  },
  sabotageAlert: {
    title: 'Zentraleinheit meldet Sabotage',
    message:
      'An der Zentraleinheit wurde Sabotage erkannt. Scharfschalten ist nicht mehr möglich. Bitte überprüfen Sie Ihr Gerät.',
    instructionHeader: 'Um die Sabotage zu beenden, prüfen Sie bitte Folgendes:',
    instructionContent:
      '1. Prüfen Sie, ob die Zentraleinheit beschädigt wurde\n2. Prüfen Sie, ob die Sicherheitshalterung lose ist oder entfernt wurde',
  },
};
