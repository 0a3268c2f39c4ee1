/*
 * Holds the Norwegian texts for listing devices, adding them by code, serial number or search, and
 * configuring or deleting them afterwards. The groups hand over to one another in wording: scanQR
 * has a link for a code that can't be scanned, enterEUI covers typing the serial number, and
 * openScan covers searching when that number can't be found. Some wording occurs in several
 * groups, such as 'Velg produsent' in addDevicesStack and selectVendor, and each copy has to be
 * changed separately. The object stores strings only, so the order of the steps is not enforced
 * here.
 */
import type { devices as english } from '../../en/screens/devices';
import type { Full } from '../../types';

/**
 * removeDeviceDescription asks about a single device, while removeLastDeviceDescription warns that
 * the group and any scenes tied to it are deleted too, so one can't stand in for the other. With
 * deviceName 'Lampe' and groupName 'Stue', the second names Lampe as the last device in the group
 * Stue. The howTo, powerUp, insert, remove and connect texts in setupInstruction stress part of
 * the sentence with <b>, so a reworded text must keep the opening and closing tags in pairs.
 * moreInfoUrl needs a url value; moreInfo points to the manufacturer's manual and works without
 * one.
 */
export const devices: Full<typeof english> = {
  devicesList: {
    listOfPendingDevices: 'Ventende enheter',
    addDevices: 'Legg til enheter',
    lastEvent: 'Siste hendelse',
    lastMovement: 'Siste bevegelse',
    temperature: 'Temperatur',
    editDevice: 'Endre enhet',
    deleteDevice: 'Slett enhet',
    noLocation: 'Hjem er ikke valgt',
    noGateway: 'Dirivovizozerir er ikke lagt til',
    title: 'Enheter',
    noDevices: 'Ingen enheter er lagt til.',
    gateway: 'Dirivovizozerir',
    enMode: 'EN-modus',
    switch: {
      on: 'PÅ',
      off: 'AV',
    },
  },
  addDevicesStack: {
    headerTitle: 'Legg til enhet',
    addANewDevice: 'Legg til enhet',
    cancelAlertTitle: 'Avbryt registrering av enhet',
    cancelAlertMessage: 'Er du sikker på at du vil avbryte registrering av ny enhet?',
    orderMoreDevices: 'Bestill flere enheter',
    headerVendorTitle: 'Velg produsent',
    vendorHeaderTitle: 'Velg produsent',
  },
  installationGuideStack: {
    headerTitle: 'Installasjonsveiledninger',
    screenTitle: 'Hvilken enhet vil du installere?',
  },
  selectDeviceType: {
    screenTitle: 'Velg type enhet',
  },
  scanQR: {
    header: 'Skann koden på enheten',
    description: 'Du finner koden på enheten eller på emballasjen.',
    link: 'Kan du ikke skanne koden?',
    verifying: 'Kontrollerer koden...',
    invalidFormat: 'Koden har ugyldig format.',
    noScan: 'Det oppsto en feil under skanning. Prøv igjen eller registrer koden manuelt',
    retry: 'Prøv igjen',
  },
  enterEUI: {
    screenTitle: 'Skriv inn serienummer',
    description: 'Skriv inn enhetens serienummer (EUI) på 16 tegn. Du finner det på enheten eller på emballasjen.',
    EUIDeviceNumber: 'Serienummer (EUI)',
    dontHaveEUI: 'Finner du ikke serienummeret? La Dirivovizozerir søke etter enheten.',
    openScan: 'Søk etter enheter',
    invalidEUI: 'Ugyldig serienummer',
    correctEUI: 'Gyldig serienummer',
  },
  pairingInstruction: {
    screenTitle: 'Tilkoblingsveiledninger',
  },
  openScan: {
    searching: 'Søker etter enheter...',
    foundDevices: 'Søket er ferdig',
    noDevicesFound: 'Dirivovizozerir har ikke funnet noen enheter',
    stopScanning: 'Stopp søket',
    reactivateScan: 'Søk på nytt',
    oneDeviceAdded: 'Enheten har blitt lagt til',
    manyDevicesAdded: 'Enhetene har blitt lagt til',
    followingDevicesHasBeenAdded: 'Dirivovizozerir har funnet disse enhetene:',
  },
  deviceAdded: {
    successfullyAdded: '%{deviceName} har blitt lagt til.',
    dashboard: 'Dashbord',
    addDevices: 'Legg til flere enheter',
  },
  deviceConfiguration: {
    removeDevice: 'Slett enhet',
    deviceName: 'Enhetens navn',
    addRoom: 'Legg til rom',
    removeDeviceTitle: 'Sletter enhet',
    removeDeviceDescription: 'Er du sikker på at du vil slette denne enheten fra Dirivovizozerir?',
    removeLastDeviceDescription:
      'Enheten %{deviceName} er siste enhet i gruppen %{groupName}. Sletter du denne enheten vil hele gruppen bli slettet, samt eventuelle tilhørende scener. Er du sikker på at du ønsker å slette denne enheten?',
    serialNumber: 'Serienummer',
    networkLinkStrength: 'Nettverksstyrke: %{strength}',
    connectedToDevice: 'Tilkoblet: %{serialNumber}',
    unknownSerialNumber: 'Ukjent enhet',
    connectionInfoNotSupportedLabel: 'Støttes ikke',
    commonDoorSwitchLabel: 'Fellesdør',
    commonDoorType: 'Type fellesdør',
    accessTypeFieldLabel: 'Tilgangstype',
    gatewayConnectionLabel: 'Dirivovizozerir',
    deviceOfflinePlaceholer: 'Enheten er offline',
    deviceTypeLabel: 'Type enhet',
    accessType: {
      sectionInfo: {
        description: 'Tilgangstypen bestemmer hvem som kan bruke døren.',
        subTitle: 'Velg hvem som kan bruke døren',
        title: 'Tilgangstype',
        public: {
          title: 'Offentlig',
          description: 'Alle som har tilgang til bygningen, kan bruke døren.',
        },
        residents: {
          title: 'Beboere',
          description: 'Bare beboere kan bruke døren.',
        },
        restricted: {
          title: 'Begrenset',
          description: 'Bare utvalgte brukere kan bruke døren.',
        },
        private: {
          title: 'Privat',
          description: 'Bare brukere av dette hjemmet kan bruke døren.',
        },
      },
    },
    disableCommonDoorConfirmationAlert: {
      title: 'Deaktiver fellesdør',
      message: 'Er du sikker på at denne døren ikke lenger skal være fellesdør?',
    },
    deviceAssignedToAmsEditAlert: {
      title: 'Enhet tilordnet AMS',
      message: 'Denne enheten er tilordnet Access Management System. Husk å i tillegg oppdatere AMS-tjenesten.',
    },
    deviceAssignedToAmsDeleteAlert: {
      message:
        'Denne enheten er tilordnet Access Management System og må fjernes fra tjenesten før du kan slette enheten.',
      title: 'Kan ikke fjernes',
    },
    deviceInAubrelRuleAlert: {
      title: 'Oppdater enhet',
      message: 'Enheten brukes i en Aubrel regel. Er du sikker på at du vil oppdatere enhetsinnstillingene?',
    },
  },
  configureLocation: {
    nameLabel: 'Navn',
    floorNameLabel: 'Etasje',
    roomNameLabel: 'Rom',
    editLocation: 'Endre plassering',
    deleteLocation: 'Slett plassering',
    addNewRoom: 'Legg til nytt rom',
    editRoom: 'Endre rom',
  },
  setupInstruction: {
    howTo: 'Hvordan <b>aktivere enhet.</b>',
    powerUp: 'Gi <b>enheten strøm.</b>',
    insert: 'Sett inn <b>batterier.</b>',
    remove: 'Fjern <b>isolasjonsstripen.</b>',
    or: 'eller',
    connect: 'Koble til <b>stikkontakt.</b>',
    moreInfo: 'For mer informasjon vedrørende montering av enheten, se produsentens bruksanvisning.',
    moreInfoUrl: 'For mer informasjon vedrørende montering av enheten, se %{url}.',
    confirmationCheckboxLabel: 'Enheten er aktivert',
    cancelAlertTitle: 'Avbryt registrering av enhet',
    cancelAlertMessage:
      'Enheten vil bli fjernet fra Dirivovizozerir. Er du sikker på at du vil avbryte registrering av enheten?',
  },
  pairingInstructionStack: {
    headerTitle: 'Tilkoblingsveiledninger',
  },
  selectVendor: {
    vendor: 'Produsent',
    other: 'Andre',
    screenTitle: 'Velg produsent',
    installationGuideScreenTitle: 'Installasjonsveiledninger',
    pairingInstructionScreenTitle: 'Tilkoblingsveiledninger',
    addDeviceScreenTitle: 'Legg til enhet',
    manufacturerScreenSubTitle: 'Velg enhetens produsent',
    deviceScreenSubTitle: 'Velg enhet',
    noDeviceFound: 'Ingen enhet funnet.',
    searchbar: {
      placeholder: 'Søk etter enhet',
      helperText: 'Skriv inn navnet på enheten eller produsenten',
    },
  },
  instructions: {
    searchbar: {
      placeholder: 'Søk etter enhet',
      helperText: 'Skriv inn navnet på enheten eller produsenten',
      noDeviceFound: 'Ingen enhet funnet.',
    },
  },
};
