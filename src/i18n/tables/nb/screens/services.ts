import type { services as english } from '../../en/screens/services';
import type { Full } from '../../types';

export const services: Full<typeof english> = {
  list: {
    screenTitle: 'Tjenesteoversikt',
    availableServices: 'Tjenester',
    arc: 'Alarmstasjonstjeneste',
    notAvailable: 'Ikke tilgjengelig',
    noLocation:
      'Det er ikke registrert et HJEM til din konto. Vennligst legg til nytt HJEM for å administrere tjenester.',
    enterPassword: 'Skriv inn passord',
    serviceEnabled: 'Tjenesten er aktivert',
    serviceNotEnabled: 'Tjenesten er ikke aktivert',
    arcNotAvailableAlertTitle: 'Tjeneste ikke tilgjengelig',
    arcNotAvailableAlertMessage:
      'Alarmstasjontjeneste er ikke tilgjengelig på din adresse. Vennligst kontakt ditt supportsenter hvis du ønsker å aktivere tjenesten.',
    ezviz: 'Ezviz kameratjeneste',
    worksWithSectionTitle: 'Fungerer med',
    liveMonitoring: 'Alarmovervåking 24/7',
    remoteConnection: 'Fjerntilkobling',
    unavailableServices: 'Deaktiverte tjenester',
    onlineStore: 'Nettbutikk',
    varnikNo: 'varnik.example.com',
    varnikNoStatusText: 'Kjøp flere produkter',
    lumbra: 'Lumbra',
    servicesAvailableLaterPlaceholderText: 'Tjenester blir tilgjengelige senere.',
    ustrelMyPages: 'Min side - ustrel.example.com',
    accessManagementSystem: 'Access Management System',
    aubrel: 'Aubrel',
    dorrant: 'Tjenestetilgang hos Dorrant',
    movrasen: {
      subtitle: 'Kjøp flere enheter',
    },
  },
  arc: {
    headerTitle: 'Alarmstasjonstjeneste',
    phoneNumber: 'Døgnåpen telefon\n24/7',
    codeWord: 'Kodeord',
    emergencyDoorCode: 'Dørkode for nødstilfeller',
    additionalInformation:
      'Registrer informasjon om personer som skal kontaktes av alarmstasjonen ved utløst alarm. Du kan registrere opp til 4 kontaktpersoner. \nDu skal også velge et kodeord som skal benyttes for verifisering ved kontakt med alarmstasjonen.',
    contacts: 'Alarmkontakter',
    addLabel: 'Legg til alarmkontakt',
    backdropHeader: 'Alarmkontakter',
    atLeast1ContactRequired: 'Registrer minimum én kontaktperson.',
    installationFlowInfoTolvmark: 'Registrer alarmkontakter og velg et kodeord for å fullføre alarmstasjonstjenesten.',
  },
  codeWord: {
    headerTitle: 'Kodeord',
    description: 'Kodeordet må oppgis ved kontakt med alarmstasjonen.',
    currentCodeWord: 'Nåværende kodeord',
    setNewCodeWord: 'Velg nytt kodeord',
    advice: 'Velg et kodeord som er lett å huske for alle i husstanden.',
  },
  emergencyDoorCode: {
    headerTitle: 'Dørkode for nødstilfeller',
    description:
      'Dørkodene sendes til alarmstasjonen, som kan gi dem videre til vektere og nødetater i en nødssituasjon.',
    currentDoorCode: 'Nåværende dørkode',
    setNewDoorCode: 'Velg ny dørkode',
    advice:
      'Hvis man må gjennom både en felles inngangsdør og en leilighetsdør, må du oppgi begge kodene.\nEksempel: Fel. 1234 / Priv. 5678',
  },
  emergencyContact: {
    newContact: 'Ny kontaktperson',
    editContact: 'Endre kontaktperson',
    firstNameLabel: 'Fornavn',
    lastNameLabel: 'Etternavn',
    phonePrefixLabel: 'Landkode',
    phoneNumberLabel: 'Telefonnummer',
    priorityLabel: 'Prioritet',
    descriptionLabel: 'Relasjon',
    descriptionHelper: 'f.eks. eier, far, datter',
    addContact: 'LAGRE',
    selectPriority: 'Velg prioritet',
    information: 'Alarmstasjonen ringer kontaktpersonene i prioritert rekkefølge når en alarm utløses.',
    alreadyExists: 'Telefonnummeret finnes på annen kontaktperson.',
  },
  ezviz: {
    screenTitle: 'Ezviz kameratjeneste',
    camerasNotInBuild: 'Denne versjonen av appen kan ikke vise kameraer.',
    previewUnavailablePlaceholder: 'Referansebilde er ikke tilgjengelig',
    encryptedVideoPasswordInstruction:
      'Videoen er kryptert av sikkerhetshensyn. Skriv inn enhetens passord for å se den. Standardpassordet er koden merket "Verification Code" på produktetiketten.',
    serviceDisabledErrorMessage: 'Tjenesten er deaktivert. Du må logge inn på nytt for å få tilgang til dine kamera.',
    openInEzvizAppButtonLabel: 'Åpne i Ezviz-appen',
    signIn: {
      signInButtonLabel: 'Logg inn',
      emailFieldLabel: 'E-post',
      passwordFieldLabel: 'Passord',
      title: 'Logg inn på Ezviz',
      subtitle: 'Logg inn med din Ezviz-konto for å få tilgang til dine kameraer.',
    },
    settings: {
      screenTitle: 'Tjenesteinnstillinger',
      logOutButtonLabel: 'Logg ut',
      logOutAlert: {
        title: 'Logg ut',
        message: 'Er du sikker på at du ønsker å logge ut av Ezviz kameratjenesten?',
      },
    },
    devices: {
      devicesSectionHeader: 'Kameraer',
    },
    tokenExpiredAlert: {
      message: 'Din tilgang til Ezviz-kontoen er utløpt. Vennligst logg inn på nytt.',
      loginButtonLabel: 'Logg inn på Ezviz',
      title: 'Tilgang utløpt',
    },
    captureReferencePictureConfirmationAlert: {
      title: 'Ta et referansebilde',
      message: 'Er du sikker på at du vil endre referansebildet?',
      captureButtonLabel: 'Ta bilde',
    },
  },
  brostal: {
    liveMonitoringScreenTitle: 'Alarmovervåking 24/7',
    liveMonitoringServiceDescription:
      'Tjenesten kobler din Brostal-installasjon til en sertifisert alarmstasjon som er tilgjengelig døgnet rundt.\n\nAlarmstasjonen håndterer innbrudds-, brann- og vannalarmer og bidrar til å forhindre falske alarmer.\n\nTjenesten blir tilgjengelig i løpet av 2022.',
    liveMonitoringServiceName: 'Alarmovervåking 24/7',
    enabled: 'Denne tjenesten er aktivert',
    notEnabled: 'Denne tjenesten er ikke tilgjengelig pr dato',
    moreInfoLabel: 'Vil du vite mer?',
    moreInfoEmailPart: 'Vi svarer gjerne på alle dine spørsmål på e-post:',
    moreInfoPhonePart: 'eller på telefon mellom kl. 9 og 17 mandag til fredag (unntatt helligdager):',
    remoteConnectionScreenTitle: 'Fjerntilkobling',
    remoteConnectionServiceDescription:
      'Fjerntilkobling gir deg tilgang til din Brostal-installasjon uansett hvor du er.\n\nTjenesten inkluderer en 4G-reserveforbindelse som holder installasjonen i gang hvis internettforbindelsen faller ut.',
    remoteConnectionServiceName: 'Fjerntilkobling',
  },
  lumbra: {
    screenTitle: 'Lumbra',
    informationPage: {
      serviceConditionsCheckboxLabel: 'Jeg aksepterer vilkår for tjenesten',
      enableServiceButtonLabel: 'Aktiver tjeneste',
      subscriptionCostDetails: 'Abonnementskostnad',
      freeServiceLabel: 'Kostnadsfritt',
      description: {
        paragraph1: '<b>Lumbra</b> er en tjeneste du kan koble til hjemmet ditt.',
        paragraph2: 'Aksepter vilkårene og aktiver tjenesten for å ta i bruk <b>Lumbra</b>.',
      },
      subscriptionPeriod: {
        monthly: 'per måned',
        annual: 'per år',
        daily: 'per dag',
        weekly: 'per uke',
        quarterly: 'per kvartal',
      },
    },
  },
  ams: {
    overview: {
      information: {
        header: 'Om Access Management System',
        section1: {
          content:
            'Med Access Management System (AMS) kan din organisasjon administrere tilgang til dørene på denne lokasjonen.\n\nEn dør må ha en dørlåsenhet som er lagt til et aksesspunkt før den kan brukes i AMS.\n\nLEGG TIL NYTT AKSESSPUNKT\nVelg dette hvis døren ikke er registrert i AMS ennå. Du velger dørlåsenheten og fyller ut detaljene for det nye aksesspunktet.\n\nLEGG TIL ENHET PÅ EKSISTERENDE AKSESSPUNKT\nVelg dette hvis aksesspunktet allerede er registrert i AMS, men mangler dørlåsenhet. Du velger dørlåsenheten og aksesspunktet den hører til.',
        },
        section2: {
          title: 'Aksesspunkt',
          content:
            'Et aksesspunkt er en dør eller port som er registrert i AMS, med adresse og en beskrivelse av hvor den finnes.',
        },
        section3: {
          title: 'Aksessenhet',
          content: 'En aksessenhet er dørlåsenheten som låser og låser opp aksesspunktet.',
        },
        section4: {
          title: 'Slett eller bytt enhet',
          content:
            'En enhet kan slettes fra aksesspunktet og erstattes med en annen. Aksesspunktet blir værende i AMS, men er inaktivt til en ny enhet er lagt til.',
        },
      },
      screenTitle: 'Access Management System',
      description: 'Legg til dørlåsenheter i Access Management System for å administrere tilgang til dørene dine.',
      organizationProfileSectionTitle: 'Organisasjonsprofil',
      countryItemLabel: 'Land',
      organizationNumberItemLabel: 'Organisasjonsnummer',
      nameItemLabel: 'Navn',
      organizationProfileUpdateInfo: 'Kontakt support for å oppdatere organisasjonsprofilen.',
      doorLockDevicesSectionTitle: 'Dørlåsenheter',
      addDeviceItemLabel: 'Legg til nytt aksesspunkt',
      replaceDeviceItemLabel: 'Legg til enhet på eksisterende aksesspunkt',
      organizationTypeItemLabel: 'Organisasjonstype',
      externalManagementSystemItemLabel: 'Eksternt bookingsystem',
      replaceDeviceValidationAlert: {
        title: 'Ingen tilgjengelige aksesspunkter',
        message:
          'Det er ingen aksesspunkter tilordnet denne organisasjonsprofilen som du kan tilknytte denne døren til. \nDu kan legge den til som nytt aksesspunkt.',
      },
    },
    selectDevice: {
      add: {
        description: 'Velg dørlåsenheten du vil legge til som nytt aksesspunkt.',
        screenTitle: 'Legg til nytt aksesspunkt',
      },
      noDevicesPlaceholder: 'Ingen enheter er tilgjengelige.',
      ioModuleOutput1DefaultName: 'Utgang 1',
      replace: {
        screenTitle: 'Legg til enhet på eksisterende aksesspunkt',
        description: 'Velg dørlåsenheten du vil legge til et eksisterende aksesspunkt.',
      },
    },
    enableDevice: {
      add: {
        screenTitle: 'Legg til enhet - AMS',
      },
      deviceDetailsSectionTitle: 'Enhetsdetaljer',
      externalIdItemLabel: 'Ekstern ID',
      productTypeItemLabel: 'Produkttype',
      floorItemLabel: 'Etasje',
      roomItemLabel: 'Rom',
      accessTypeItemLabel: 'Tilgangstype',
      accessMethodItemLabel: 'Aksessmetode',
      deviceNameItemLabel: 'Enhetens navn',
      barrierTypeItemLabel: 'Barrieretype',
      gpsCoordinatesItemLabel: 'GPS-koordinater',
      addressItemLabel: 'Adresse',
      descriptionSectionTitle: 'Beskrivelse - hvor døren finnes',
      descriptionFieldLabel: 'Beskrivelse av aksesspunkt',
      externalIdInputLabel: 'Skriv inn ekstern ID',
      commonDoorItemLabel: 'Fellesdør',
      noFloorPlaceholder: 'Etasje ikke registrert',
      noRoomPlaceholder: 'Rom ikke registrert',
      removeDeviceButtonLabel: 'Slett enhet',
      accessMethodNoValuePlaceholder: 'Ingen verdier lagt til',
      enabledAtDorrant: 'Aktivert hos Dorrant',
      addressTemplate: '%{street} %{number}\n%{zipCode} %{city}, %{country}',
      unsupportedAccessMethodsErrorMessage:
        'Dette aksesspunktet kan ikke velges, fordi den valgte enheten ikke støtter alle aksessmetoder. Valgt aksesspunkt er registrert med følgende metoder:',
      invalidExternalIdAlert: {
        hasDevicesAssigned: {
          title: 'Ugyldig ekstern ID!',
          message:
            'Denne eksterne ID-en er allerede aktivert i AMS som enhet <b>%{productType}, %{deviceName}, %{address}</b>.\n\nDet er ikke mulig å legge til enheten med denne ID-en. Kontroller den eksterne ID-en før du lagrer enheten.',
        },
        viewDeviceButtonLabel: 'Vis enhet',
        addDeviceButtonLabel: 'Legg til enhet',
        changeIdButtonLabel: 'Endre ekstern ID',
        addressTemplate: '%{street} %{number}, %{zipCode} %{city}, %{country}',
        noDevicesAssigned: {
          message:
            'Et aksesspunkt med samme ekstern ID finnes allerede på denne organisasjonen i AMS, men den har ingen dørlåsenhet lagt til. Vil du legge til enheten til det eksisterende aksesspunktet?\n\nAksesspunkt:\n<b>%{deviceName}</b>\n<b>%{address}</b>',
          title: 'Advarsel!',
        },
      },
      externalIdValidation: {
        errorMessage: {
          invalidValue: 'Ugyldig verdi',
          invalidFormat: 'Ugyldig format.',
        },
      },
      accessMethod: {
        command: 'Kommando',
        doorCode: 'Dørkode',
        keyTag: 'Nøkkelbrikke',
        fingerprint: 'Fingeravtrykk',
        digitalKey: 'Digital nøkkel',
        otp: 'Engangspassord',
      },
      barrierType: {
        door: 'Dør',
        gate: 'Port',
      },
      removeDeviceAlert: {
        title: 'Slett enhet',
        message:
          'Er du sikker på at du vil slette enheten fra Access Management systemet?\nEnheten vil da bli slettet fra aksesspunktet som vil bli satt som inaktiv.',
        removeButtonLabel: 'Slett',
      },
      confirmChangeAlert: {
        commonDoor: {
          title: 'Fellesdør',
          message:
            'Er du sikker på at du vil endre dette parameteret? Endringen kan påvirke tilgangene som er registrert i Access Management System.',
        },
        accessType: {
          title: 'Tilgangstype',
          message:
            'Er du sikker på at du vil endre tilgangstypen? Endringen kan påvirke tilgangene som er registrert i Access Management System.',
        },
      },
      edit: {
        screenTitle: 'Enhetsdetaljer - AMS',
      },
    },
    addressForm: {
      screenTitle: 'Endre adresse - AMS-enhet',
      streetFieldLabel: 'Gate',
      zipCodeFieldLabel: 'Postnummer',
      streetNumberFieldLabel: 'Gatenummer',
      countryFieldLabel: 'Land',
      cityFieldLabel: 'Poststed',
    },
    selectAccessPoint: {
      description: {
        paragraph1: 'Velg aksesspunktet du vil legge enheten til. Bare aksesspunkter uten dørlåsenhet vises.',
        paragraph2: 'Tilgjengelige aksesspunkter',
      },
      screenTitle: 'Velg aksesspunkt',
      addressTemplate: '%{street} %{number}, %{city}',
      itemExternalIdLabel: 'Ekstern ID: %{externalId}',
    },
    coordinates: {
      screenTitle: 'Endre koordinater - AMS-enhet',
    },
    grovant: {
      overview: {
        information: {
          header: 'Om Access Management System',
          section1: {
            content:
              'Med Access Management System (AMS) kan du administrere tilgang til dørene på denne lokasjonen.\n\nUTLEIEENHETER OG EKSTERNE BOOKINGSYSTEMER\nHvis du leier ut enheten gjennom et eksternt bookingsystem, kan døren kobles til dette systemet via AMS. Gjester kan da få tilgang til døren i perioden de har booket.\n\nLEGG TIL EN DØR\nVelg "Legg til nytt aksesspunkt" hvis døren ikke er registrert i AMS ennå. Velg "Legg til enhet på eksisterende aksesspunkt" hvis aksesspunktet allerede er registrert, men mangler dørlåsenhet.',
          },
          section2: {
            title: 'Aksesspunkt',
            content:
              'Et aksesspunkt er en dør eller port som er registrert i AMS, med adresse og en beskrivelse av hvor den finnes.',
          },
          section3: {
            title: 'Aksessenhet',
            content: 'En aksessenhet er dørlåsenheten som låser og låser opp aksesspunktet.',
          },
          section4: {
            title: 'Slett eller bytt enhet',
            content:
              'En enhet kan slettes fra aksesspunktet og erstattes med en annen. Aksesspunktet blir værende i AMS, men er inaktivt til en ny enhet er lagt til.',
          },
        },
        description:
          'Legg til dørlåsenheter i Access Management System for å administrere tilgang til utleieenheten din.',
      },
      selectDevice: {
        add: {
          description: 'Velg dørlåsenheten du vil legge til som nytt aksesspunkt.',
          screenTitle: 'Legg til nytt aksesspunkt',
        },
        replace: {
          description: 'Velg dørlåsenheten du vil legge til et eksisterende aksesspunkt.',
          screenTitle: 'Legg til enhet på eksisterende aksesspunkt',
        },
        noDevicesPlaceholder: 'Ingen enheter er tilgjengelige.',
        ioModuleOutput1DefaultName: 'Utgang 1',
      },
    },
    selectPartner: {
      screenTitle: 'Velg eksternt bookingsystem',
      choosePartnerDescription:
        'Skriv inn verifiseringskodene til det eksterne bookingsystemet du vil tilordne døren/aksesspunktet til.',
      confirmPartnerDescription:
        'Er dette det eksterne bookingsystemet og utleiepartneren døren/aksesspunktet skal tilordnes til?',
      emsTokenInputLabel: 'Skriv inn de tre første bokstavene i navnet til det eksterne bookingsystemet:',
      verificationCodeInputLabel: 'Skriv inn en firesifret kode:',
      rentalPartnerNameLabel: 'Navn på utleiepartner:',
      externalManagementSystemLabel: 'Eksternt bookingsystem:',
      noEmsFound: 'Fant ikke noe eksternt bookingsystem. Sjekk bokstavene du skrev inn.',
      emsCodeOptionLabel: 'Skriv inn kode til tredjeparts administrasjonssystem',
      smallOrganizationOptionLabel:
        'Ingen overføring til tredjeparts administrasjonssystem. Se flere detaljer under infoknappen.',
      screenTitleSmallOrganization: 'Velg administrasjonssystem',
    },
    olsvane: {
      selectPartner: {
        choosePartnerDescription:
          'Skriv inn verifiseringskoden til tredjeparts administrasjonssystemet du vil tilordne døren/aksesspunktet til.',
        rentalPartnerNameLabel: 'Organisasjonens navn:',
        confirmPartnerDescription:
          'Er dette tredjeparts administrasjonssystemet døren/aksesspunktet skal tilordnes til?',
        externalManagementSystemLabel: 'Tredjeparts administrasjonssystem:',
      },
      overview: {
        externalManagementSystemItemLabel: 'Tredjeparts administrasjonssystem',
      },
    },
  },
};
