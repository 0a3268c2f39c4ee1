/*
 * Holds the Danish wording for the device screens: the device list, adding a device by scanned
 * code, typed serial number or Gateway search, the pairing and activation steps, and the settings
 * of a single device. It is one constant object with a nested group per screen or step, and it has
 * no functions or state. Both imports are type-only, so they vanish at compile time and the
 * English table is not loaded through here; it only supplies the shape the Danish object is
 * checked against. Texts with %{...} markers are stored unfilled, so the values have to be put in
 * where the text is used.
 */
import type { devices as english } from '../../en/screens/devices';
import type { Some } from '../../types';

/**
 * Words inside %{...} are parameter names, not Danish text, so translating or renaming one breaks
 * the link to the value passed in. With deviceName "Lampe", successfullyAdded reads "Lampe er
 * tilføjet"; removeLastDeviceDescription needs both deviceName and groupName. The setupInstruction
 * steps carry <b> pairs around part of a sentence, so keep each pair closed when rewording. The
 * two cancelAlertTitle texts are equal, but their messages differ: the one in setupInstruction
 * also warns that the device is removed from the Gateway. The 16 characters named in enterEUI are
 * plain text; nothing here checks the length.
 */
export const devices: Some<typeof english> = {
  devicesList: {
    listOfPendingDevices: 'Afventende enheder',
    addDevices: 'Tilføj enheder',
    lastEvent: 'Seneste hændelse',
    lastMovement: 'Seneste bevægelse',
    temperature: 'Temperatur',
    editDevice: 'Redigér enhed',
    deleteDevice: 'Slet enhed',
    noLocation: 'Der er ikke valgt et hjem',
    noGateway: 'Der er ikke tilføjet en Gateway',
    title: 'Enheder',
    noDevices: 'Der er ikke tilføjet nogen enheder.',
    gateway: 'Gateway',
    enMode: 'EN-tilstand',
    switch: {
      on: 'TIL',
      off: 'FRA',
    },
  },
  addDevicesStack: {
    headerTitle: 'Tilføj enhed',
    addANewDevice: 'Tilføj enhed',
    cancelAlertTitle: 'Annullér tilføjelse af enheder',
    cancelAlertMessage: 'Er du sikker på, at du vil annullere tilføjelsen af enheder?',
    orderMoreDevices: 'Bestil flere enheder',
    headerVendorTitle: 'Vælg producent',
    vendorHeaderTitle: 'Vælg producent',
  },
  installationGuideStack: {
    headerTitle: 'Installationsvejledninger',
    screenTitle: 'Hvilken enhed vil du installere?',
  },
  selectDeviceType: {
    screenTitle: 'Vælg enhedstype',
  },
  scanQR: {
    header: 'Scan koden på enheden',
    description: 'Du finder koden på enheden eller på emballagen.',
    link: 'Kan du ikke scanne koden?',
    verifying: 'Kontrollerer koden...',
    invalidFormat: 'Koden har et ugyldigt format.',
    noScan: 'Der opstod en fejl under scanningen. Prøv igen, eller indtast koden manuelt',
    retry: 'Prøv igen',
  },
  enterEUI: {
    screenTitle: 'Indtast serienummer',
    description: 'Indtast enhedens serienummer (EUI) på 16 tegn. Du finder det på enheden eller på emballagen.',
    EUIDeviceNumber: 'Serienummer (EUI)',
    dontHaveEUI: 'Kan du ikke finde serienummeret? Lad Gatewayen søge efter enheden.',
    openScan: 'Søg efter enheder',
    invalidEUI: 'Ugyldigt serienummer',
    correctEUI: 'Gyldigt serienummer',
  },
  pairingInstruction: {
    screenTitle: 'Parringsvejledninger',
  },
  openScan: {
    searching: 'Søger efter enheder...',
    foundDevices: 'Søgningen er færdig',
    noDevicesFound: 'Gatewayen har ikke fundet nogen enheder',
    stopScanning: 'Stop søgningen',
    reactivateScan: 'Søg igen',
    oneDeviceAdded: 'Enheden er tilføjet',
    manyDevicesAdded: 'Enhederne er tilføjet',
    followingDevicesHasBeenAdded: 'Gatewayen har fundet disse enheder:',
  },
  deviceAdded: {
    successfullyAdded: '%{deviceName} er tilføjet',
    dashboard: 'Dashboard',
    addDevices: 'Tilføj flere enheder',
  },
  deviceConfiguration: {
    removeDevice: 'Slet enhed',
    deviceName: 'Enhedens navn',
    addRoom: 'Tilføj rum',
    removeDeviceTitle: 'Slet enhed',
    removeDeviceDescription: 'Er du sikker på, at du vil fjerne denne enhed fra Gatewayen?',
    removeLastDeviceDescription:
      'Enheden %{deviceName} er den sidste enhed i gruppen %{groupName}. Hvis du sletter enheden, slettes gruppen og de scener, der er knyttet til den, automatisk. Er du sikker på, at du vil slette denne enhed?',
    serialNumber: 'Serienummer',
    networkLinkStrength: 'Netværksstyrke: %{strength}',
    connectedToDevice: 'Forbundet til: %{serialNumber}',
    unknownSerialNumber: 'Ukendt enhed',
    connectionInfoNotSupportedLabel: 'Understøttes ikke',
    commonDoorSwitchLabel: 'Fællesdør',
    commonDoorType: 'Type af fællesdør',
    accessTypeFieldLabel: 'Adgangstype',
    gatewayConnectionLabel: 'Gateway',
    deviceOfflinePlaceholer: 'Enheden er offline',
    deviceTypeLabel: 'Enhedstype',
    accessType: {
      sectionInfo: {
        description: 'Adgangstypen bestemmer, hvem der kan bruge døren.',
        subTitle: 'Vælg, hvem der kan bruge døren',
        title: 'Adgangstype',
        public: {
          title: 'Offentlig',
          description: 'Alle, der har adgang til bygningen, kan bruge døren.',
        },
        residents: {
          title: 'Beboere',
          description: 'Kun beboere kan bruge døren.',
        },
        restricted: {
          title: 'Begrænset',
          description: 'Kun udvalgte brugere kan bruge døren.',
        },
        private: {
          title: 'Privat',
          description: 'Kun brugere af dette hjem kan bruge døren.',
        },
      },
    },
    disableCommonDoorConfirmationAlert: {
      title: 'Deaktivér fællesdør',
      message: 'Er du sikker på, at denne dør ikke længere skal være en fællesdør?',
    },
    deviceAssignedToAmsEditAlert: {
      title: 'Enheden er knyttet til AMS',
      message: 'Denne enhed er knyttet til Access Management System. Husk også at opdatere AMS-tjenesten.',
    },
    deviceAssignedToAmsDeleteAlert: {
      message:
        'Denne enhed er knyttet til Access Management System og skal fjernes fra tjenesten, før du kan slette den.',
      title: 'Kan ikke fjernes',
    },
    deviceInAubrelRuleAlert: {
      title: 'Opdatér enhed',
      message: 'Enheden bruges i en Aubrel-regel. Er du sikker på, at du vil opdatere enhedens indstillinger?',
    },
  },
  configureLocation: {
    nameLabel: 'Navn',
    floorNameLabel: 'Etage',
    roomNameLabel: 'Rum',
    editLocation: 'Redigér placering',
    deleteLocation: 'Slet placering',
    addNewRoom: 'Tilføj nyt rum',
    editRoom: 'Redigér rum',
  },
  setupInstruction: {
    howTo: 'Sådan <b>aktiverer du enheden.</b>',
    powerUp: 'Giv <b>enheden strøm.</b>',
    insert: 'Indsæt <b>batterierne.</b>',
    remove: 'Fjern <b>isoleringsstrimlen.</b>',
    or: 'eller',
    connect: 'Tilslut til <b>en stikkontakt.</b>',
    moreInfo: 'Se producentens manual for mere information om montering af enheden.',
    moreInfoUrl: 'Se %{url} for mere information om montering af enheden.',
    confirmationCheckboxLabel: 'Enheden er aktiveret',
    cancelAlertTitle: 'Annullér tilføjelse af enheder',
    cancelAlertMessage:
      'Enheden fjernes fra Gatewayen. Er du sikker på, at du vil annullere tilføjelsen af denne enhed?',
  },
  pairingInstructionStack: {
    headerTitle: 'Parringsvejledninger',
  },
  selectVendor: {
    vendor: 'Producent',
    other: 'Andre',
    screenTitle: 'Vælg producent',
    installationGuideScreenTitle: 'Installationsvejledninger',
    pairingInstructionScreenTitle: 'Parringsvejledninger',
    addDeviceScreenTitle: 'Tilføj enhed',
    manufacturerScreenSubTitle: 'Vælg enhedens producent',
    deviceScreenSubTitle: 'Vælg enhed',
    noDeviceFound: 'Der blev ikke fundet nogen enhed.',
    searchbar: {
      placeholder: 'Søg efter en enhed',
      helperText: 'Indtast navnet på enheden eller dens producent',
    },
  },
  instructions: {
    searchbar: {
      placeholder: 'Søg efter en enhed',
      helperText: 'Indtast navnet på enheden eller dens producent',
      noDeviceFound: 'Der blev ikke fundet nogen enhed.',
    },
  },
};
