import type { services as english } from '../../en/screens/services';
import type { Some } from '../../types';

export const services: Some<typeof english> = {
  list: {
    screenTitle: 'Oversigt over tjenester',
    availableServices: 'Tjenester',
    arc: 'Vagtcentraltjeneste',
    notAvailable: 'Ikke tilgængelig',
    noLocation: 'Der er ikke knyttet et hjem til din konto. Tilføj venligst et hjem for at administrere tjenester.',
    enterPassword: 'Indtast adgangskode',
    serviceEnabled: 'Tjenesten er aktiveret',
    serviceNotEnabled: 'Tjenesten er ikke aktiveret',
    arcNotAvailableAlertTitle: 'Tjenesten er ikke tilgængelig',
    arcNotAvailableAlertMessage:
      'Vagtcentraltjenesten er ikke tilgængelig på din adresse. Kontakt venligst dit supportcenter, hvis du ønsker at aktivere tjenesten.',
    ezviz: 'Ezviz kameraløsning',
    worksWithSectionTitle: 'Virker med',
    liveMonitoring: 'Alarmovervågning 24/7',
    remoteConnection: 'Fjernforbindelse',
    unavailableServices: 'Deaktiverede tjenester',
    onlineStore: 'Onlinebutik',
    varnikNo: 'varnik.example.com',
    varnikNoStatusText: 'Køb flere produkter',
    lumbra: 'Lumbra',
    servicesAvailableLaterPlaceholderText: 'Tjenester bliver tilgængelige senere.',
    ustrelMyPages: 'Min side - ustrel.example.com',
    accessManagementSystem: 'Access Management System',
    aubrel: 'Aubrel',
    dorrant: 'Serviceadgang hos Dorrant',
    movrasen: {
      subtitle: 'Køb flere enheder',
    },
  },
  arc: {
    headerTitle: 'Vagtcentraltjeneste',
    phoneNumber: 'Telefonnummer døgnet rundt',
    codeWord: 'Kodeord',
    emergencyDoorCode: 'Dørkode til nødsituationer',
    additionalInformation:
      'Registrér oplysninger om de personer, som vagtcentralen skal kontakte, når en alarm udløses. Du kan registrere op til 4 kontaktpersoner.\nDu skal også vælge et kodeord, som bruges til at bekræfte, hvem du er, når du er i kontakt med vagtcentralen.',
    contacts: 'Alarmkontakter',
    addLabel: 'Tilføj kontaktperson ved alarm',
    backdropHeader: 'Alarmkontakter',
    atLeast1ContactRequired: 'Registrér mindst én kontaktperson.',
    installationFlowInfoTolvmark:
      'Registrér dine alarmkontakter, og vælg et kodeord for at færdiggøre vagtcentraltjenesten.',
  },
  codeWord: {
    headerTitle: 'Kodeord',
    description: 'Kodeordet skal oplyses ved kontakt med vagtcentralen.',
    currentCodeWord: 'Nuværende kodeord',
    setNewCodeWord: 'Vælg nyt kodeord',
    advice: 'Vælg venligst et kodeord, som er let at huske for alle i husstanden.',
  },
  emergencyDoorCode: {
    headerTitle: 'Dørkode til nødsituationer',
    description:
      'Dørkoderne sendes til vagtcentralen, som kan give dem videre til vagter og beredskab i en nødsituation.',
    currentDoorCode: 'Nuværende dørkode',
    setNewDoorCode: 'Vælg ny dørkode',
    advice:
      'Hvis man skal gennem både en fælles indgangsdør og en lejlighedsdør, skal du indtaste begge koder.\nEksempel: Fælles 1234 / Privat 5678',
  },
  emergencyContact: {
    newContact: 'Ny kontaktperson',
    editContact: 'Redigér kontaktperson',
    firstNameLabel: 'Fornavn',
    lastNameLabel: 'Efternavn',
    phonePrefixLabel: 'Landekode',
    phoneNumberLabel: 'Telefonnummer',
    priorityLabel: 'Prioritet',
    descriptionLabel: 'Relation',
    descriptionHelper: 'f.eks. ejer, far, datter',
    addContact: 'Gem',
    selectPriority: 'Vælg prioritet',
    information: 'Vagtcentralen ringer til kontaktpersonerne i prioriteret rækkefølge, når en alarm udløses.',
    alreadyExists: 'Telefonnummeret bruges allerede af en anden kontaktperson.',
  },
  ezviz: {
    screenTitle: 'Ezviz kameraløsning',
    camerasNotInBuild: 'Denne version af appen kan ikke vise kameraer.',
    previewUnavailablePlaceholder: 'Referencebillede er ikke tilgængeligt',
    encryptedVideoPasswordInstruction:
      'Videoen er krypteret af sikkerhedshensyn. Indtast enhedens adgangskode for at se den. Standardadgangskoden er den "Verification Code", der er trykt på produktetiketten.',
    serviceDisabledErrorMessage:
      'Tjenesten er deaktiveret. Log venligst ind på tjenesten igen for at få adgang til kameraerne.',
    openInEzvizAppButtonLabel: 'Åbn i Ezviz-appen',
    signIn: {
      signInButtonLabel: 'Log ind',
      emailFieldLabel: 'E-mail',
      passwordFieldLabel: 'Adgangskode',
      title: 'Log ind på Ezviz',
      subtitle: 'Log ind med din Ezviz-konto for at få adgang til dine kameraer.',
    },
    settings: {
      screenTitle: 'Tjenesteindstillinger',
      logOutButtonLabel: 'Log ud',
      logOutAlert: {
        title: 'Log ud',
        message: 'Er du sikker på, at du vil logge ud af Ezviz kameraløsningen?',
      },
    },
    devices: {
      devicesSectionHeader: 'Kameraer',
    },
    tokenExpiredAlert: {
      message: 'Din adgang til Ezviz-kontoen er udløbet. Log venligst ind på tjenesten igen.',
      loginButtonLabel: 'Log ind på Ezviz',
      title: 'Adgang udløbet',
    },
    captureReferencePictureConfirmationAlert: {
      title: 'Tag et referencebillede',
      message: 'Er du sikker på, at du vil ændre referencebilledet?',
      captureButtonLabel: 'Tag billede',
    },
  },
  brostal: {
    liveMonitoringScreenTitle: 'Alarmovervågning 24/7',
    liveMonitoringServiceDescription:
      'Tjenesten forbinder din Brostal-installation til en certificeret vagtcentral, der er åben døgnet rundt.\n\nVagtcentralen håndterer indbruds-, brand- og vandalarmer og hjælper med at undgå falske alarmer.\n\nTjenesten bliver tilgængelig i løbet af 2022.',
    liveMonitoringServiceName: 'Alarmovervågning 24/7',
    enabled: 'Denne tjeneste er aktiveret',
    notEnabled: 'Denne tjeneste er ikke tilgængelig endnu',
    moreInfoLabel: 'Vil du vide mere?',
    moreInfoEmailPart: 'Vi besvarer gerne alle dine spørgsmål på e-mail: ',
    moreInfoPhonePart: 'eller på telefon mellem kl. 9 og 17 mandag til fredag (undtagen helligdage) på',
    remoteConnectionScreenTitle: 'Fjernforbindelse',
    remoteConnectionServiceDescription:
      'Fjernforbindelsen giver dig adgang til din Brostal-installation, uanset hvor du er.\n\nTjenesten omfatter en 4G-nødforbindelse, som holder installationen i gang, hvis internetforbindelsen falder ud.',
    remoteConnectionServiceName: 'Fjernforbindelse',
  },
  lumbra: {
    screenTitle: 'Lumbra',
    informationPage: {
      serviceConditionsCheckboxLabel: 'Jeg accepterer tjenestens vilkår',
      enableServiceButtonLabel: 'Aktivér tjeneste',
      subscriptionCostDetails: 'Abonnementspris',
      freeServiceLabel: 'Gratis',
      description: {
        paragraph1: '<b>Lumbra</b> er en tjeneste, du kan knytte til dit hjem.',
        paragraph2: 'Acceptér tjenestens vilkår, og aktivér tjenesten for at begynde at bruge <b>Lumbra</b>.',
      },
      subscriptionPeriod: {
        monthly: 'pr. måned',
        annual: 'pr. år',
        daily: 'pr. dag',
        weekly: 'pr. uge',
        quarterly: 'pr. kvartal',
      },
    },
  },
  ams: {
    overview: {
      information: {
        header: 'Om Access Management System',
        section1: {
          content:
            'Med Access Management System (AMS) kan din organisation administrere adgangen til dørene i dette hjem.\n\nEn dør skal have en dørlåsenhed, der er føjet til et adgangspunkt, før den kan bruges i AMS.\n\nTILFØJ NYT ADGANGSPUNKT\nVælg dette, hvis døren endnu ikke er registreret i AMS. Du vælger dørlåsenheden og udfylder oplysningerne om det nye adgangspunkt.\n\nTILFØJ ENHED TIL EKSISTERENDE ADGANGSPUNKT\nVælg dette, hvis adgangspunktet allerede er registreret i AMS, men mangler en dørlåsenhed. Du vælger dørlåsenheden og det adgangspunkt, den hører til.',
        },
        section2: {
          title: 'Adgangspunkt',
          content:
            'Et adgangspunkt er en dør eller port, der er registreret i AMS med adresse og en beskrivelse af, hvor den findes.',
        },
        section3: {
          title: 'Adgangsenhed',
          content: 'En adgangsenhed er den dørlåsenhed, der låser adgangspunktet og låser det op.',
        },
        section4: {
          title: 'Fjern eller udskift en enhed',
          content:
            'En enhed kan fjernes fra sit adgangspunkt og erstattes af en anden. Adgangspunktet bliver i AMS, men er inaktivt, indtil der tilføjes en ny enhed.',
        },
      },
      screenTitle: 'Access Management System',
      description: 'Føj dørlåsenheder til Access Management System for at administrere adgangen til dine døre.',
      organizationProfileSectionTitle: 'Organisationsprofil',
      countryItemLabel: 'Land',
      organizationNumberItemLabel: 'Organisationsnummer',
      nameItemLabel: 'Navn',
      organizationProfileUpdateInfo: 'Kontakt support for at opdatere organisationsprofilen.',
      doorLockDevicesSectionTitle: 'Dørlåsenheder',
      addDeviceItemLabel: 'Tilføj nyt adgangspunkt',
      replaceDeviceItemLabel: 'Tilføj enhed til eksisterende adgangspunkt',
      organizationTypeItemLabel: 'Organisationstype',
      externalManagementSystemItemLabel: 'Eksternt bookingsystem',
      replaceDeviceValidationAlert: {
        title: 'Ingen tilgængelige adgangspunkter',
        message:
          'Der er ikke knyttet nogen adgangspunkter til din organisationsprofil, som du kan føje en enhed til.\nDu kan i stedet oprette den som et nyt adgangspunkt.',
      },
    },
    selectDevice: {
      add: {
        description: 'Vælg den dørlåsenhed, du vil tilføje som nyt adgangspunkt.',
        screenTitle: 'Tilføj nyt adgangspunkt',
      },
      noDevicesPlaceholder: 'Der er ingen tilgængelige enheder.',
      ioModuleOutput1DefaultName: 'Udgang 1',
      replace: {
        screenTitle: 'Tilføj enhed til eksisterende adgangspunkt',
        description: 'Vælg den dørlåsenhed, du vil føje til et eksisterende adgangspunkt.',
      },
    },
    enableDevice: {
      add: {
        screenTitle: 'Tilføj enhed - AMS',
      },
      deviceDetailsSectionTitle: 'Enhedsdetaljer',
      externalIdItemLabel: 'Eksternt id',
      productTypeItemLabel: 'Produkttype',
      floorItemLabel: 'Etage',
      roomItemLabel: 'Rum',
      accessTypeItemLabel: 'Adgangstype',
      accessMethodItemLabel: 'Adgangsmetode',
      deviceNameItemLabel: 'Enhedens navn',
      barrierTypeItemLabel: 'Barrieretype',
      gpsCoordinatesItemLabel: 'GPS-koordinater',
      addressItemLabel: 'Adresse',
      descriptionSectionTitle: 'Beskrivelse - hvor døren findes',
      descriptionFieldLabel: 'Beskrivelse af adgangspunktet',
      externalIdInputLabel: 'Indtast eksternt id',
      commonDoorItemLabel: 'Fællesdør',
      noFloorPlaceholder: 'Ingen etage',
      noRoomPlaceholder: 'Intet rum',
      removeDeviceButtonLabel: 'Fjern enhed',
      accessMethodNoValuePlaceholder: 'Ingen værdier tilføjet',
      enabledAtDorrant: 'Aktiveret hos Dorrant',
      addressTemplate: '%{street} %{number}\n%{zipCode} %{city}, %{country}',
      unsupportedAccessMethodsErrorMessage:
        'Dette adgangspunkt kan ikke bruges, fordi den valgte enhed ikke understøtter alle adgangsmetoder. Adgangspunktet er registreret med følgende adgangsmetoder:',
      invalidExternalIdAlert: {
        hasDevicesAssigned: {
          title: 'Ugyldigt eksternt id!',
          message:
            'Dette eksterne id er allerede aktiveret i AMS som enheden <b>%{productType}, %{deviceName}, %{address}</b>.\n\nDet er ikke muligt at tilføje din enhed med dette id. Kontrollér venligst det eksterne id, før du gemmer enheden.',
        },
        viewDeviceButtonLabel: 'Vis enhed',
        addDeviceButtonLabel: 'Tilføj enhed',
        changeIdButtonLabel: 'Ændr eksternt id',
        addressTemplate: '%{street} %{number}, %{zipCode} %{city}, %{country}',
        noDevicesAssigned: {
          message:
            'Der findes et adgangspunkt med det angivne eksterne id i AMS, men det har ingen dørlåsenhed. Vil du føje enheden til det eksisterende adgangspunkt?\n\nAdgangspunkt:\n<b>%{deviceName}</b>\n<b>%{address}</b>',
          title: 'Advarsel!',
        },
      },
      externalIdValidation: {
        errorMessage: {
          invalidValue: 'Ugyldig værdi.',
          invalidFormat: 'Ugyldigt format.',
        },
      },
      accessMethod: {
        command: 'Kommando',
        doorCode: 'Dørkode',
        keyTag: 'Nøglebrik',
        fingerprint: 'Fingeraftryk',
        digitalKey: 'Digital nøgle',
        otp: 'Engangskode',
      },
      barrierType: {
        door: 'Dør',
        gate: 'Port',
      },
      removeDeviceAlert: {
        title: 'Fjern enhed',
        message:
          'Er du sikker på, at du vil fjerne enheden fra Access Management System?\nEnheden bliver fjernet fra adgangspunktet, og adgangspunktet bliver inaktivt i AMS.',
        removeButtonLabel: 'Fjern',
      },
      confirmChangeAlert: {
        commonDoor: {
          title: 'Fællesdør',
          message:
            'Er du sikker på, at du vil ændre typen af fællesdør? Ændringen kan påvirke de adgange, der er givet i Access Management System.',
        },
        accessType: {
          title: 'Adgangstype',
          message:
            'Er du sikker på, at du vil ændre adgangstypen? Ændringen kan påvirke de adgange, der er givet i Access Management System.',
        },
      },
      edit: {
        screenTitle: 'Enhedsdetaljer - AMS',
      },
    },
    addressForm: {
      screenTitle: 'Redigér adresse - AMS-enhed',
      streetFieldLabel: 'Vej',
      zipCodeFieldLabel: 'Postnummer',
      streetNumberFieldLabel: 'Husnummer',
      countryFieldLabel: 'Land',
      cityFieldLabel: 'By',
    },
    selectAccessPoint: {
      description: {
        paragraph1: 'Vælg det adgangspunkt, du vil føje enheden til. Kun adgangspunkter uden dørlåsenhed vises.',
        paragraph2: 'Tilgængelige adgangspunkter',
      },
      screenTitle: 'Vælg adgangspunkt',
      addressTemplate: '%{street} %{number}, %{city}',
      itemExternalIdLabel: 'Eksternt id: %{externalId}',
    },
    coordinates: {
      screenTitle: 'Redigér koordinater',
    },
    grovant: {
      overview: {
        information: {
          header: 'Om Access Management System',
          section1: {
            content:
              'Med Access Management System (AMS) kan du administrere adgangen til dørene i dette hjem.\n\nUDLEJNINGSENHEDER OG EKSTERNE BOOKINGSYSTEMER\nHvis du udlejer enheden gennem et eksternt bookingsystem, kan døren forbindes til dette system via AMS. Gæster kan så få adgang til døren i den periode, de har booket.\n\nTILFØJ EN DØR\nVælg "Tilføj nyt adgangspunkt", hvis døren endnu ikke er registreret i AMS. Vælg "Tilføj enhed til eksisterende adgangspunkt", hvis adgangspunktet allerede er registreret, men mangler en dørlåsenhed.',
          },
          section2: {
            title: 'Adgangspunkt',
            content:
              'Et adgangspunkt er en dør eller port, der er registreret i AMS med adresse og en beskrivelse af, hvor den findes.',
          },
          section3: {
            title: 'Adgangsenhed',
            content: 'En adgangsenhed er den dørlåsenhed, der låser adgangspunktet og låser det op.',
          },
          section4: {
            title: 'Fjern eller udskift en enhed',
            content:
              'En enhed kan fjernes fra sit adgangspunkt og erstattes af en anden. Adgangspunktet bliver i AMS, men er inaktivt, indtil der tilføjes en ny enhed.',
          },
        },
        description:
          'Føj dørlåsenheder til Access Management System for at administrere adgangen til din udlejningsenhed.',
      },
      selectDevice: {
        add: {
          description: 'Vælg den dørlåsenhed, du vil tilføje som nyt adgangspunkt.',
          screenTitle: 'Tilføj nyt adgangspunkt',
        },
        replace: {
          description: 'Vælg den dørlåsenhed, du vil føje til et eksisterende adgangspunkt.',
          screenTitle: 'Tilføj enhed til eksisterende adgangspunkt',
        },
        noDevicesPlaceholder: 'Der er ingen tilgængelige enheder.',
        ioModuleOutput1DefaultName: 'Udgang 1',
      },
    },
    selectPartner: {
      screenTitle: 'Vælg bookingsystem',
      choosePartnerDescription:
        'Indtast venligst verifikationskoderne til det eksterne bookingsystem, som døren/adgangspunktet skal knyttes til.',
      confirmPartnerDescription:
        'Er dette det eksterne bookingsystem og den udlejningspartner, som døren/adgangspunktet skal knyttes til?',
      emsTokenInputLabel: 'Indtast de første 3 bogstaver i navnet på det eksterne bookingsystem:',
      verificationCodeInputLabel: 'Indtast en kode på 4 cifre:',
      rentalPartnerNameLabel: 'Udlejningspartnerens navn:',
      externalManagementSystemLabel: 'Eksternt bookingsystem:',
      noEmsFound: 'Der blev ikke fundet noget eksternt bookingsystem. Kontrollér de bogstaver, du indtastede.',
      emsCodeOptionLabel: 'Indtast koden til det eksterne administrationssystem',
      smallOrganizationOptionLabel:
        'Ingen overførsel til et eksternt administrationssystem. Se flere oplysninger under infoknappen.',
      screenTitleSmallOrganization: 'Vælg administrationssystem',
    },
    olsvane: {
      selectPartner: {
        choosePartnerDescription:
          'Indtast venligst verifikationskoden til det eksterne administrationssystem, som døren/adgangspunktet skal knyttes til.',
        rentalPartnerNameLabel: 'Organisationens navn:',
        confirmPartnerDescription:
          'Er dette det eksterne administrationssystem, som døren/adgangspunktet skal knyttes til?',
        externalManagementSystemLabel: 'Eksternt administrationssystem:',
      },
      overview: {
        externalManagementSystemItemLabel: 'Eksternt administrationssystem',
      },
    },
  },
};
