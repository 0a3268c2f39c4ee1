/*
 * Supplies the German text for listing, adding, pairing, configuring and installing devices, as
 * one nested constant grouped by screen or flow step. The object holds plain strings and no logic,
 * so choosing a key, filling `%{...}` tokens and rendering `<b>` tags are left to the code that
 * reads it. Its type is derived from the English table, which ties the German keys to the English
 * ones at compile time. The `import type` form is erased on compilation, so loading this table
 * does not load the English strings. Texts that belong together, such as an alert's title and
 * message, sit under one parent key.
 */
import type { devices as english } from '../../en/screens/devices';
import type { Some } from '../../types';

/**
 * Keep tokens such as `%{deviceName}` spelled exactly as they are, since a translated name would
 * no longer match the value passed for it; with strength 80%, `networkLinkStrength` reads
 * "Netzwerkstärke: 80%". Similar keys differ in consequence: `removeLastDeviceDescription` warns
 * that the group and its scenes go too, and the AMS edit alert reminds while the AMS delete alert
 * demands removal from that service first. The `cancelAlertMessage` under `setupInstruction` says
 * the device will be removed from the gateway, which the one under `addDevicesStack` does not.
 * Singular and plural are separate keys, `oneDeviceAdded` and `manyDevicesAdded`, so the reader
 * must pick by count.
 */
export const devices: Some<typeof english> = {
  devicesList: {
    listOfPendingDevices: 'Ausstehende Geräte',
    addDevices: 'Geräte hinzufügen',
    lastEvent: 'Letztes Ereignis',
    lastMovement: 'Letzte Bewegung',
    temperature: 'Temperatur',
    editDevice: 'Gerät bearbeiten',
    deleteDevice: 'Gerät löschen',
    noLocation: 'Kein Standort ausgewählt',
    noGateway: 'Keine Zentraleinheit hinzugefügt',
    title: 'Geräte',
    noDevices: 'Es wurden keine Geräte hinzugefügt.',
    gateway: 'Zentraleinheit',
    enMode: 'EN-Modus',
    switch: {
      on: 'Ein',
      off: 'Aus',
    },
  },
  addDevicesStack: {
    headerTitle: 'Gerät hinzufügen',
    addANewDevice: 'Gerät hinzufügen',
    cancelAlertTitle: 'Hinzufügen abbrechen',
    cancelAlertMessage: 'Möchten Sie das Hinzufügen von Geräten wirklich abbrechen?',
    orderMoreDevices: 'Weitere Geräte bestellen',
    headerVendorTitle: 'Hersteller auswählen',
    vendorHeaderTitle: 'Hersteller auswählen',
  },
  installationGuideStack: {
    headerTitle: 'Installationsanleitungen',
    screenTitle: 'Was möchten Sie installieren?',
  },
  selectDeviceType: {
    screenTitle: 'Geräteart auswählen',
  },
  scanQR: {
    header: 'Code auf dem Gerät scannen',
    description: 'Der Code befindet sich auf dem Gerät oder der Verpackung.',
    link: 'Code lässt sich nicht scannen?',
    verifying: 'Code wird geprüft...',
    invalidFormat: 'Der Code hat ein ungültiges Format.',
    noScan: 'Beim Scannen ist ein Fehler aufgetreten. Versuchen Sie es erneut oder geben Sie den Code manuell ein',
    retry: 'Erneut versuchen',
  },
  enterEUI: {
    screenTitle: 'Seriennummer eingeben',
    description:
      'Geben Sie die 16-stellige Seriennummer (EUI) des Geräts ein. Sie befindet sich auf dem Gerät oder der Verpackung.',
    EUIDeviceNumber: 'Seriennummer (EUI)',
    dontHaveEUI: 'Sie finden die Seriennummer nicht? Lassen Sie die Zentraleinheit nach dem Gerät suchen.',
    openScan: 'Geräte suchen',
    invalidEUI: 'Ungültige Seriennummer',
    correctEUI: 'Gültige Seriennummer',
  },
  pairingInstruction: {
    screenTitle: 'Kopplungsanleitungen',
  },
  openScan: {
    searching: 'Geräte werden gesucht...',
    foundDevices: 'Suche beendet',
    noDevicesFound: 'Die Zentraleinheit hat keine Geräte gefunden',
    stopScanning: 'Suche beenden',
    reactivateScan: 'Erneut suchen',
    oneDeviceAdded: 'Das Gerät wurde erfolgreich hinzugefügt',
    manyDevicesAdded: 'Die Geräte wurden erfolgreich hinzugefügt',
    followingDevicesHasBeenAdded: 'Die Zentraleinheit hat diese Geräte gefunden:',
  },
  deviceAdded: {
    successfullyAdded: '%{deviceName} wurde erfolgreich hinzugefügt',
    dashboard: 'Übersicht',
    addDevices: 'Weitere hinzufügen',
  },
  deviceConfiguration: {
    removeDevice: 'Gerät löschen',
    deviceName: 'Gerätename',
    addRoom: 'Raum hinzufügen',
    removeDeviceTitle: 'Gerät löschen',
    removeDeviceDescription: 'Möchten Sie dieses Gerät wirklich von der Zentraleinheit entfernen?',
    removeLastDeviceDescription:
      'Das Gerät %{deviceName} ist das letzte Gerät in der Gruppe %{groupName}. Wenn Sie das Gerät löschen, werden auch die Gruppe und die ihr zugeordneten Szenen gelöscht. Möchten Sie dieses Gerät wirklich löschen?',
    serialNumber: 'Seriennummer',
    networkLinkStrength: 'Netzwerkstärke: %{strength}',
    connectedToDevice: 'Verbunden mit: %{serialNumber}',
    unknownSerialNumber: 'Unbekanntes Gerät',
    connectionInfoNotSupportedLabel: 'Nicht unterstützt',
    commonDoorSwitchLabel: 'Gemeinschaftstür',
    commonDoorType: 'Art der Gemeinschaftstür',
    accessTypeFieldLabel: 'Zugangsart',
    gatewayConnectionLabel: 'Zentraleinheit',
    deviceOfflinePlaceholer: 'Gerät ist offline',
    deviceTypeLabel: 'Geräteart',
    accessType: {
      sectionInfo: {
        description: 'Die Zugangsart legt fest, wer diese Tür benutzen kann.',
        subTitle: 'Wählen Sie, wer die Tür benutzen kann',
        title: 'Zugangsart',
        public: {
          title: 'Öffentlich',
          description: 'Alle, die Zugang zum Gebäude haben, können die Tür benutzen.',
        },
        residents: {
          title: 'Bewohner',
          description: 'Nur Bewohner können die Tür benutzen.',
        },
        restricted: {
          title: 'Eingeschränkt',
          description: 'Nur ausgewählte Benutzer können die Tür benutzen.',
        },
        private: {
          title: 'Privat',
          description: 'Nur Benutzer dieses Standorts können die Tür benutzen.',
        },
      },
    },
    disableCommonDoorConfirmationAlert: {
      title: 'Gemeinschaftstür deaktivieren',
      message: 'Soll diese Tür wirklich keine Gemeinschaftstür mehr sein?',
    },
    deviceAssignedToAmsEditAlert: {
      title: 'Gerät ist AMS zugeordnet',
      message:
        'Dieses Gerät ist der Zugangsverwaltung (AMS) zugeordnet. Bitte denken Sie daran, auch den AMS-Dienst zu aktualisieren.',
    },
    deviceAssignedToAmsDeleteAlert: {
      message:
        'Dieses Gerät ist der Zugangsverwaltung (AMS) zugeordnet und muss aus diesem Dienst entfernt werden, bevor Sie das Gerät löschen können.',
      title: 'Entfernen nicht möglich',
    },
    deviceInAubrelRuleAlert: {
      title: 'Gerät aktualisieren',
      message:
        'Das Gerät wird in einer Aubrel-Regel verwendet. Möchten Sie die Geräteeinstellungen wirklich aktualisieren?',
    },
  },
  configureLocation: {
    nameLabel: 'Name',
    floorNameLabel: 'Geschoss',
    roomNameLabel: 'Raum',
    editLocation: 'Standort bearbeiten',
    deleteLocation: 'Standort löschen',
    addNewRoom: 'Neuen Raum hinzufügen',
    editRoom: 'Raum bearbeiten',
  },
  setupInstruction: {
    howTo: 'So wird das <b>Gerät aktiviert.</b>',
    powerUp: 'Schalten Sie <b>Ihr Gerät ein.</b>',
    insert: 'Setzen Sie die <b>Batterien ein.</b>',
    remove: 'Entfernen Sie den <b>Isolierstreifen.</b>',
    or: 'oder',
    connect: 'An eine <b>Steckdose anschließen.</b>',
    moreInfo: 'Weitere Informationen zur Montage des Geräts finden Sie im Handbuch des Herstellers.',
    moreInfoUrl: 'Weitere Informationen zur Montage des Geräts finden Sie unter %{url}.',
    confirmationCheckboxLabel: 'Das Gerät ist aktiviert',
    cancelAlertTitle: 'Hinzufügen abbrechen',
    cancelAlertMessage:
      'Das Gerät wird von der Zentraleinheit entfernt. Möchten Sie das Hinzufügen dieses Geräts wirklich abbrechen?',
  },
  pairingInstructionStack: {
    headerTitle: 'Kopplungsanleitungen',
  },
  selectVendor: {
    vendor: 'Hersteller',
    other: 'Andere',
    screenTitle: 'Hersteller auswählen',
    installationGuideScreenTitle: 'Installationsanleitungen',
    pairingInstructionScreenTitle: 'Kopplungsanleitungen',
    addDeviceScreenTitle: 'Gerät hinzufügen',
    manufacturerScreenSubTitle: 'Wählen Sie den Hersteller des Geräts',
    deviceScreenSubTitle: 'Wählen Sie das Gerät',
    noDeviceFound: 'Kein Gerät gefunden.',
    searchbar: {
      placeholder: 'Gerät suchen',
      helperText: 'Geben Sie den Namen des Geräts oder seines Herstellers ein',
    },
  },
  instructions: {
    searchbar: {
      placeholder: 'Gerät suchen',
      helperText: 'Geben Sie den Namen des Geräts oder seines Herstellers ein',
      noDeviceFound: 'Kein Gerät gefunden.',
    },
  },
};
