/*
 * Supplies the Swedish texts for listing, adding, configuring and removing devices. The groups
 * follow the steps of adding one: choosing a manufacturer, scanning a code or typing a serial
 * number, searching through the gateway, activating the device and confirming the result. Others
 * cover device settings, rooms and search fields. It is a constant object with no logic, so the
 * order of the groups has no effect on which text is shown; a reader picks one by its key path.
 * Several steps repeat the same wording under separate keys, such as headerVendorTitle and
 * vendorHeaderTitle, so a change of term has to be made in each place.
 */
import type { devices as english } from '../../en/screens/devices';
import type { Some } from '../../types';

/**
 * Some messages come in variants that the reading code must choose between.
 * removeDeviceDescription asks about one device, while removeLastDeviceDescription also warns that
 * the group and its scenes go too, and needs both deviceName and groupName. moreInfoUrl needs a
 * url, moreInfo needs nothing. oneDeviceAdded and manyDevicesAdded are separate keys because the
 * Swedish noun changes with number. For a device assigned to AMS, the edit alert is a reminder,
 * whereas the delete alert says removal must wait. Placeholders keep their names: strength 3 turns
 * networkLinkStrength into "Nätverksstyrka: 3". The bold tags in setupInstruction must stay paired
 * when a text is reworded.
 */
export const devices: Some<typeof english> = {
  devicesList: {
    listOfPendingDevices: 'Väntande enheter',
    addDevices: 'Lägg till enheter',
    lastEvent: 'Senaste händelse',
    lastMovement: 'Senaste rörelse',
    temperature: 'Temperatur',
    editDevice: 'Ändra enhet',
    deleteDevice: 'Ta bort enhet',
    noLocation: 'Inget hem har valts',
    noGateway: 'Ingen Hemcentral har lagts till',
    title: 'Enheter',
    noDevices: 'Inga enheter har lagts till.',
    gateway: 'Hemcentral',
    enMode: 'EN-läge',
    switch: {
      on: 'PÅ',
      off: 'AV',
    },
  },
  addDevicesStack: {
    headerTitle: 'Lägg till enhet',
    addANewDevice: 'Lägg till ny enhet',
    cancelAlertTitle: 'Avbryt att lägga till enheter',
    cancelAlertMessage: 'Är du säker på att du vill avbryta att lägga till enheter?',
    orderMoreDevices: 'Beställ fler enheter',
    headerVendorTitle: 'Välj tillverkare',
    vendorHeaderTitle: 'Välj tillverkare',
  },
  installationGuideStack: {
    headerTitle: 'Monteringsanvisningar',
    screenTitle: 'Vilken enhet vill du installera?',
  },
  selectDeviceType: {
    screenTitle: 'Välj typ av enhet',
  },
  scanQR: {
    header: 'Skanna koden på enheten',
    description: 'Koden finns på enheten eller på förpackningen.',
    link: 'Kan du inte skanna koden?',
    verifying: 'Kontrollerar koden...',
    invalidFormat: 'Koden har ogiltigt format.',
    noScan: 'Ett fel uppstod vid skanningen. Försök igen eller ange koden manuellt',
    retry: 'Försök igen',
  },
  enterEUI: {
    screenTitle: 'Ange serienummer',
    description: 'Ange enhetens serienummer (EUI) på 16 tecken. Det finns på enheten eller på förpackningen.',
    EUIDeviceNumber: 'Serienummer (EUI)',
    dontHaveEUI: 'Hittar du inte serienumret? Låt Hemcentralen söka efter enheten.',
    openScan: 'Sök efter enheter',
    invalidEUI: 'Ogiltigt serienummer',
    correctEUI: 'Giltigt serienummer',
  },
  pairingInstruction: {
    screenTitle: 'Anslutningsguide',
  },
  openScan: {
    searching: 'Söker efter enheter...',
    foundDevices: 'Sökningen är klar',
    noDevicesFound: 'Hemcentralen har inte hittat några enheter',
    stopScanning: 'Stoppa sökningen',
    reactivateScan: 'Sök igen',
    oneDeviceAdded: 'Enheten har lagts till',
    manyDevicesAdded: 'Enheterna har lagts till',
    followingDevicesHasBeenAdded: 'Hemcentralen har hittat dessa enheter:',
  },
  deviceAdded: {
    successfullyAdded: '%{deviceName} har lagts till',
    dashboard: 'Dashboard',
    addDevices: 'Lägg till fler enheter',
  },
  deviceConfiguration: {
    removeDevice: 'Ta bort enhet',
    deviceName: 'Enhetens namn',
    addRoom: 'Lägg till rum',
    removeDeviceTitle: 'Ta bort enhet',
    removeDeviceDescription: 'Är du säker på att du vill ta bort denna enhet från Hemcentralen?',
    removeLastDeviceDescription:
      'Enheten %{deviceName} är den sista enheten i gruppen %{groupName}. Om du tar bort enheten tas även gruppen och de scener som hör till den bort automatiskt. Är du säker på att du vill ta bort denna enhet?',
    serialNumber: 'Serienummer',
    networkLinkStrength: 'Nätverksstyrka: %{strength}',
    connectedToDevice: 'Ansluten till: %{serialNumber}',
    unknownSerialNumber: 'Okänd enhet',
    connectionInfoNotSupportedLabel: 'Stöds inte',
    commonDoorSwitchLabel: 'Gemensam dörr',
    commonDoorType: 'Typ av gemensam dörr',
    accessTypeFieldLabel: 'Åtkomsttyp',
    gatewayConnectionLabel: 'Hemcentral',
    deviceOfflinePlaceholer: 'Enheten är offline',
    deviceTypeLabel: 'Typ av enhet',
    accessType: {
      sectionInfo: {
        description: 'Åtkomsttypen avgör vem som kan använda dörren.',
        subTitle: 'Välj vem som kan använda dörren',
        title: 'Åtkomsttyp',
        public: {
          title: 'Offentlig',
          description: 'Alla som har åtkomst till byggnaden kan använda dörren.',
        },
        residents: {
          title: 'Boende',
          description: 'Endast boende kan använda dörren.',
        },
        restricted: {
          title: 'Begränsad',
          description: 'Endast utvalda användare kan använda dörren.',
        },
        private: {
          title: 'Privat',
          description: 'Endast hemmets användare kan använda dörren.',
        },
      },
    },
    disableCommonDoorConfirmationAlert: {
      title: 'Inaktivera gemensam dörr',
      message: 'Är du säker på att denna dörr inte längre ska vara en gemensam dörr?',
    },
    deviceAssignedToAmsEditAlert: {
      title: 'Enheten är tilldelad AMS',
      message: 'Denna enhet är tilldelad Access Management System. Kom ihåg att även uppdatera AMS-tjänsten.',
    },
    deviceAssignedToAmsDeleteAlert: {
      message:
        'Denna enhet är tilldelad Access Management System och måste tas bort från tjänsten innan du kan ta bort enheten.',
      title: 'Kan inte ta bort',
    },
    deviceInAubrelRuleAlert: {
      title: 'Uppdatera enhet',
      message: 'Enheten används i en Aubrel-regel. Är du säker på att du vill uppdatera enhetens inställningar?',
    },
  },
  configureLocation: {
    nameLabel: 'Namn',
    floorNameLabel: 'Våningsplan',
    roomNameLabel: 'Rum',
    editLocation: 'Ändra placering',
    deleteLocation: 'Ta bort placering',
    addNewRoom: 'Lägg till nytt rum',
    editRoom: 'Ändra rum',
  },
  setupInstruction: {
    howTo: 'Så <b>aktiverar du enheten.</b>',
    powerUp: 'Anslut <b>enheten till ström.</b>',
    insert: 'Sätt i <b>batterier.</b>',
    remove: 'Ta bort <b>isoleringsremsan.</b>',
    or: 'eller',
    connect: 'Anslut till <b>eluttag.</b>',
    moreInfo: 'Mer information om hur du monterar enheten finns i tillverkarens manual.',
    moreInfoUrl: 'Mer information om hur du monterar enheten finns på %{url}.',
    confirmationCheckboxLabel: 'Enheten är aktiverad',
    cancelAlertTitle: 'Avbryt att lägga till enheter',
    cancelAlertMessage:
      'Enheten tas bort från Hemcentralen. Är du säker på att du vill avbryta att lägga till enheten?',
  },
  pairingInstructionStack: {
    headerTitle: 'Anslutningsguide',
  },
  selectVendor: {
    vendor: 'Tillverkare',
    other: 'Annan',
    screenTitle: 'Välj tillverkare',
    installationGuideScreenTitle: 'Monteringsanvisningar',
    pairingInstructionScreenTitle: 'Anslutningsguide',
    addDeviceScreenTitle: 'Lägg till enhet',
    manufacturerScreenSubTitle: 'Välj enhetens tillverkare',
    deviceScreenSubTitle: 'Välj enhet',
    noDeviceFound: 'Ingen enhet hittades.',
    searchbar: {
      placeholder: 'Sök efter en enhet',
      helperText: 'Ange namnet på enheten eller tillverkaren',
    },
  },
  instructions: {
    searchbar: {
      placeholder: 'Sök efter en enhet',
      helperText: 'Ange namnet på enheten eller tillverkaren',
      noDeviceFound: 'Ingen enhet hittades.',
    },
  },
};
