import type { services as english } from '../../en/screens/services';
import type { Some } from '../../types';

export const services: Some<typeof english> = {
  list: {
    screenTitle: 'Tjänsteöversikt',
    availableServices: 'Tjänster',
    arc: 'Larmcentralstjänst',
    notAvailable: 'Inte tillgänglig',
    noLocation: 'Det finns inget hem kopplat till ditt konto. Vänligen lägg till ett hem för att hantera tjänster.',
    enterPassword: 'Ange lösenord',
    serviceEnabled: 'Tjänsten är aktiverad',
    serviceNotEnabled: 'Tjänsten är inte aktiverad',
    arcNotAvailableAlertTitle: 'Tjänsten är inte tillgänglig',
    arcNotAvailableAlertMessage:
      'Larmcentralstjänst är inte tillgänglig på din adress. Vänligen kontakta kundsupport om du vill aktivera tjänsten.',
    ezviz: 'Ezviz kameralösning',
    worksWithSectionTitle: 'Fungerar med',
    liveMonitoring: 'Larmövervakning 24/7',
    remoteConnection: 'Fjärranslutning',
    unavailableServices: 'Inaktiverade tjänster',
    onlineStore: 'Webbutik',
    varnikNo: 'varnik.example.com',
    varnikNoStatusText: 'Köp fler produkter',
    lumbra: 'Lumbra',
    servicesAvailableLaterPlaceholderText: 'Tjänster blir tillgängliga senare.',
    ustrelMyPages: 'Mina sidor - ustrel.example.com',
    accessManagementSystem: 'Access Management System',
    aubrel: 'Aubrel',
    dorrant: 'Tjänsteåtkomst hos Dorrant',
    movrasen: {
      subtitle: 'Köp fler enheter',
    },
  },
  arc: {
    headerTitle: 'Larmcentralstjänst',
    phoneNumber: 'Telefonnummer dygnet runt',
    codeWord: 'Kodord',
    emergencyDoorCode: 'Dörrkod för nödsituationer',
    additionalInformation:
      'Registrera uppgifter om de personer som larmcentralen ska kontakta när ett larm har utlösts. Du kan registrera upp till 4 kontaktpersoner.\nDu måste också välja ett kodord som används för verifiering vid kontakt med larmcentralen.',
    contacts: 'Kontaktpersoner för larm',
    addLabel: 'Lägg till kontaktperson för larm',
    backdropHeader: 'Kontaktpersoner för larm',
    atLeast1ContactRequired: 'Registrera minst en kontaktperson.',
    installationFlowInfoTolvmark:
      'Registrera dina kontaktpersoner för larm och välj ett kodord för att slutföra larmcentralstjänsten.',
  },
  codeWord: {
    headerTitle: 'Kodord',
    description: 'Kodordet måste uppges vid kontakt med larmcentralen.',
    currentCodeWord: 'Nuvarande kodord',
    setNewCodeWord: 'Välj nytt kodord',
    advice: 'Vänligen välj ett kodord som är lätt att komma ihåg för alla i hushållet.',
  },
  emergencyDoorCode: {
    headerTitle: 'Dörrkod för nödsituationer',
    description:
      'Dörrkoderna skickas till larmcentralen, som kan lämna dem vidare till väktare och räddningstjänst i en nödsituation.',
    currentDoorCode: 'Nuvarande dörrkod',
    setNewDoorCode: 'Välj ny dörrkod',
    advice:
      'Om man måste passera både en gemensam entrédörr och en lägenhetsdörr anger du båda koderna.\nExempel: Gemensam 1234 / Privat 5678',
  },
  emergencyContact: {
    newContact: 'Ny kontaktperson',
    editContact: 'Ändra kontaktperson',
    firstNameLabel: 'Förnamn',
    lastNameLabel: 'Efternamn',
    phonePrefixLabel: 'Landskod',
    phoneNumberLabel: 'Telefonnummer',
    priorityLabel: 'Prioritet',
    descriptionLabel: 'Relation',
    descriptionHelper: 't.ex. ägare, pappa, dotter',
    addContact: 'Spara',
    selectPriority: 'Välj prioritet',
    information: 'Larmcentralen ringer kontaktpersonerna i prioritetsordning när ett larm har utlösts.',
    alreadyExists: 'Telefonnumret finns redan hos en annan kontaktperson.',
  },
  ezviz: {
    screenTitle: 'Ezviz kameralösning',
    camerasNotInBuild: 'Den här versionen av appen kan inte visa kameror.',
    previewUnavailablePlaceholder: 'Referensbild är inte tillgänglig',
    encryptedVideoPasswordInstruction:
      'Videon är krypterad av säkerhetsskäl. Ange enhetens lösenord för att se den. Standardlösenordet är den kod som heter "Verification Code" på produktetiketten.',
    serviceDisabledErrorMessage:
      'Tjänsten är inaktiverad. Vänligen logga in på tjänsten igen för att få åtkomst till kamerorna.',
    openInEzvizAppButtonLabel: 'Öppna i Ezviz-appen',
    signIn: {
      signInButtonLabel: 'Logga in',
      emailFieldLabel: 'E-post',
      passwordFieldLabel: 'Lösenord',
      title: 'Logga in på Ezviz',
      subtitle: 'Logga in med ditt Ezviz-konto för att få åtkomst till dina kameror.',
    },
    settings: {
      screenTitle: 'Tjänstens inställningar',
      logOutButtonLabel: 'Logga ut',
      logOutAlert: {
        title: 'Logga ut',
        message: 'Är du säker på att du vill logga ut från Ezviz kameralösning?',
      },
    },
    devices: {
      devicesSectionHeader: 'Kameror',
    },
    tokenExpiredAlert: {
      message: 'Din åtkomst till Ezviz-kontot har gått ut. Vänligen logga in på tjänsten igen.',
      loginButtonLabel: 'Logga in på Ezviz',
      title: 'Åtkomsten har gått ut',
    },
    captureReferencePictureConfirmationAlert: {
      title: 'Ta en referensbild',
      message: 'Är du säker på att du vill ändra referensbilden?',
      captureButtonLabel: 'Ta bild',
    },
  },
  brostal: {
    liveMonitoringScreenTitle: 'Larmövervakning 24/7',
    liveMonitoringServiceDescription:
      'Tjänsten ansluter din Brostal-installation till en certifierad larmcentral som är tillgänglig dygnet runt.\n\nLarmcentralen hanterar inbrotts-, brand- och vattenlarm och bidrar till att förhindra falsklarm.\n\nTjänsten blir tillgänglig under 2022.',
    liveMonitoringServiceName: 'Larmövervakning 24/7',
    enabled: 'Denna tjänst är aktiverad',
    notEnabled: 'Denna tjänst är inte tillgänglig än',
    moreInfoLabel: 'Vill du veta mer?',
    moreInfoEmailPart: 'Vi svarar gärna på alla dina frågor via e-post: ',
    moreInfoPhonePart: 'eller per telefon kl. 9-17 måndag till fredag (utom helgdagar) på',
    remoteConnectionScreenTitle: 'Fjärranslutning',
    remoteConnectionServiceDescription:
      'Fjärranslutningen ger dig åtkomst till din Brostal-installation var du än är.\n\nTjänsten omfattar en 4G-reservanslutning som håller igång installationen om internetanslutningen bryts.',
    remoteConnectionServiceName: 'Fjärranslutning',
  },
  lumbra: {
    screenTitle: 'Lumbra',
    informationPage: {
      serviceConditionsCheckboxLabel: 'Jag godkänner villkoren för tjänsten',
      enableServiceButtonLabel: 'Aktivera tjänst',
      subscriptionCostDetails: 'Abonnemangskostnad',
      freeServiceLabel: 'Kostnadsfritt',
      description: {
        paragraph1: '<b>Lumbra</b> är en tjänst som du kan ansluta till ditt hem.',
        paragraph2: 'Godkänn villkoren för tjänsten och aktivera den för att börja använda <b>Lumbra</b>.',
      },
      subscriptionPeriod: {
        monthly: 'per månad',
        annual: 'per år',
        daily: 'per dag',
        weekly: 'per vecka',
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
            'Med Access Management System (AMS) kan din organisation hantera åtkomsten till dörrarna i detta hem.\n\nEn dörr måste ha en dörrlåsenhet som är tillagd i en accesspunkt innan den kan användas i AMS.\n\nLÄGG TILL NY ACCESSPUNKT\nVälj detta om dörren inte är registrerad i AMS än. Du väljer dörrlåsenheten och fyller i uppgifterna för den nya accesspunkten.\n\nLÄGG TILL ENHET I BEFINTLIG ACCESSPUNKT\nVälj detta om accesspunkten redan är registrerad i AMS men saknar dörrlåsenhet. Du väljer dörrlåsenheten och den accesspunkt som den hör till.',
        },
        section2: {
          title: 'Accesspunkt',
          content:
            'En accesspunkt är en dörr eller grind som är registrerad i AMS, med adress och en beskrivning av var den finns.',
        },
        section3: {
          title: 'Accessenhet',
          content: 'En accessenhet är den dörrlåsenhet som låser och låser upp accesspunkten.',
        },
        section4: {
          title: 'Ta bort eller byta ut en enhet',
          content:
            'En enhet kan tas bort från sin accesspunkt och ersättas med en annan. Accesspunkten finns kvar i AMS men är inaktiv tills en ny enhet har lagts till.',
        },
      },
      screenTitle: 'Access Management System',
      description: 'Lägg till dörrlåsenheter i Access Management System för att hantera åtkomsten till dina dörrar.',
      organizationProfileSectionTitle: 'Organisationsprofil',
      countryItemLabel: 'Land',
      organizationNumberItemLabel: 'Organisationsnummer',
      nameItemLabel: 'Namn',
      organizationProfileUpdateInfo: 'Kontakta support för att uppdatera organisationsprofilen.',
      doorLockDevicesSectionTitle: 'Dörrlåsenheter',
      addDeviceItemLabel: 'Lägg till ny accesspunkt',
      replaceDeviceItemLabel: 'Lägg till enhet i befintlig accesspunkt',
      organizationTypeItemLabel: 'Typ av organisation',
      externalManagementSystemItemLabel: 'Externt bokningssystem',
      replaceDeviceValidationAlert: {
        title: 'Inga tillgängliga accesspunkter',
        message:
          'Det finns inga accesspunkter i din organisationsprofil som du kan lägga till en enhet i.\nDu kan i stället skapa en ny accesspunkt.',
      },
    },
    selectDevice: {
      add: {
        description: 'Välj den dörrlåsenhet som du vill lägga till som ny accesspunkt.',
        screenTitle: 'Lägg till ny accesspunkt',
      },
      noDevicesPlaceholder: 'Inga enheter är tillgängliga.',
      ioModuleOutput1DefaultName: 'Utgång 1',
      replace: {
        screenTitle: 'Lägg till enhet i befintlig accesspunkt',
        description: 'Välj den dörrlåsenhet som du vill lägga till i en befintlig accesspunkt.',
      },
    },
    enableDevice: {
      add: {
        screenTitle: 'Lägg till enhet - AMS',
      },
      deviceDetailsSectionTitle: 'Enhetsdetaljer',
      externalIdItemLabel: 'Externt ID',
      productTypeItemLabel: 'Produkttyp',
      floorItemLabel: 'Våningsplan',
      roomItemLabel: 'Rum',
      accessTypeItemLabel: 'Åtkomsttyp',
      accessMethodItemLabel: 'Åtkomstmetod',
      deviceNameItemLabel: 'Enhetens namn',
      barrierTypeItemLabel: 'Typ av barriär',
      gpsCoordinatesItemLabel: 'GPS-koordinater',
      addressItemLabel: 'Adress',
      descriptionSectionTitle: 'Beskrivning - var den finns',
      descriptionFieldLabel: 'Beskrivning av accesspunkten',
      externalIdInputLabel: 'Ange externt ID',
      commonDoorItemLabel: 'Gemensam dörr',
      noFloorPlaceholder: 'Inget våningsplan',
      noRoomPlaceholder: 'Inget rum',
      removeDeviceButtonLabel: 'Ta bort enhet',
      accessMethodNoValuePlaceholder: 'Inga värden har lagts till',
      enabledAtDorrant: 'Aktiverad hos Dorrant',
      addressTemplate: '%{street} %{number}\n%{zipCode} %{city}, %{country}',
      unsupportedAccessMethodsErrorMessage:
        'Denna accesspunkt kan inte användas eftersom den valda enheten inte stöder alla åtkomstmetoder. Accesspunkten har registrerats med följande åtkomstmetoder:',
      invalidExternalIdAlert: {
        hasDevicesAssigned: {
          title: 'Ogiltigt externt ID!',
          message:
            'Detta externa ID är redan aktiverat i AMS som enheten <b>%{productType}, %{deviceName}, %{address}</b>.\n\nDet går inte att lägga till din enhet med detta ID. Vänligen kontrollera det externa ID:t innan du sparar enheten.',
        },
        viewDeviceButtonLabel: 'Visa enhet',
        addDeviceButtonLabel: 'Lägg till enhet',
        changeIdButtonLabel: 'Ändra externt ID',
        addressTemplate: '%{street} %{number}, %{zipCode} %{city}, %{country}',
        noDevicesAssigned: {
          message:
            'Det finns redan en accesspunkt med detta externa ID i AMS, men den har ingen dörrlåsenhet. Vill du lägga till enheten i den befintliga accesspunkten?\n\nAccesspunkt:\n<b>%{deviceName}</b>\n<b>%{address}</b>',
          title: 'Obs!',
        },
      },
      externalIdValidation: {
        errorMessage: {
          invalidValue: 'Ogiltigt värde.',
          invalidFormat: 'Ogiltigt format.',
        },
      },
      accessMethod: {
        command: 'Kommando',
        doorCode: 'Dörrkod',
        keyTag: 'Nyckelbricka',
        fingerprint: 'Fingeravtryck',
        digitalKey: 'Digital nyckel',
        otp: 'Engångslösenord',
      },
      barrierType: {
        door: 'Dörr',
        gate: 'Grind',
      },
      removeDeviceAlert: {
        title: 'Ta bort enhet',
        message:
          'Är du säker på att du vill ta bort enheten från Access Management System?\nEnheten tas då bort från accesspunkten, som blir inaktiv i AMS.',
        removeButtonLabel: 'Ta bort',
      },
      confirmChangeAlert: {
        commonDoor: {
          title: 'Gemensam dörr',
          message:
            'Är du säker på att du vill ändra typen av gemensam dörr? Ändringen kan påverka de åtkomster som har tilldelats i Access Management System.',
        },
        accessType: {
          title: 'Åtkomsttyp',
          message:
            'Är du säker på att du vill ändra åtkomsttypen? Ändringen kan påverka de åtkomster som har tilldelats i Access Management System.',
        },
      },
      edit: {
        screenTitle: 'Enhetsdetaljer - AMS',
      },
    },
    addressForm: {
      screenTitle: 'Ändra adress - AMS-enhet',
      streetFieldLabel: 'Gata',
      zipCodeFieldLabel: 'Postnummer',
      streetNumberFieldLabel: 'Gatunummer',
      countryFieldLabel: 'Land',
      cityFieldLabel: 'Ort',
    },
    selectAccessPoint: {
      description: {
        paragraph1:
          'Välj den accesspunkt som du vill lägga till enheten i. Endast accesspunkter utan dörrlåsenhet visas.',
        paragraph2: 'Tillgängliga accesspunkter',
      },
      screenTitle: 'Välj accesspunkt',
      addressTemplate: '%{street} %{number}, %{city}',
      itemExternalIdLabel: 'Externt ID: %{externalId}',
    },
    coordinates: {
      screenTitle: 'Ändra koordinater',
    },
    grovant: {
      overview: {
        information: {
          header: 'Om Access Management System',
          section1: {
            content:
              'Med Access Management System (AMS) kan du hantera åtkomsten till dörrarna i detta hem.\n\nUTHYRNINGSENHETER OCH EXTERNA BOKNINGSSYSTEM\nOm du hyr ut enheten via ett externt bokningssystem kan dörren anslutas till det systemet via AMS. Gäster kan då få åtkomst till dörren under den period som de har bokat.\n\nLÄGG TILL EN DÖRR\nVälj "Lägg till ny accesspunkt" om dörren inte är registrerad i AMS än. Välj "Lägg till enhet i befintlig accesspunkt" om accesspunkten redan är registrerad men saknar dörrlåsenhet.',
          },
          section2: {
            title: 'Accesspunkt',
            content:
              'En accesspunkt är en dörr eller grind som är registrerad i AMS, med adress och en beskrivning av var den finns.',
          },
          section3: {
            title: 'Accessenhet',
            content: 'En accessenhet är den dörrlåsenhet som låser och låser upp accesspunkten.',
          },
          section4: {
            title: 'Ta bort eller byta ut en enhet',
            content:
              'En enhet kan tas bort från sin accesspunkt och ersättas med en annan. Accesspunkten finns kvar i AMS men är inaktiv tills en ny enhet har lagts till.',
          },
        },
        description:
          'Lägg till dörrlåsenheter i Access Management System för att hantera åtkomsten till din uthyrningsenhet.',
      },
      selectDevice: {
        add: {
          description: 'Välj den dörrlåsenhet som du vill lägga till som ny accesspunkt.',
          screenTitle: 'Lägg till ny accesspunkt',
        },
        replace: {
          description: 'Välj den dörrlåsenhet som du vill lägga till i en befintlig accesspunkt.',
          screenTitle: 'Lägg till enhet i befintlig accesspunkt',
        },
        noDevicesPlaceholder: 'Inga enheter är tillgängliga.',
        ioModuleOutput1DefaultName: 'Utgång 1',
      },
    },
    selectPartner: {
      screenTitle: 'Välj bokningssystem',
      choosePartnerDescription:
        'Vänligen ange verifieringskoderna för det externa bokningssystem som du vill koppla dörren/accesspunkten till.',
      confirmPartnerDescription:
        'Är detta det externa bokningssystem och den uthyrningspartner som dörren/accesspunkten ska kopplas till?',
      emsTokenInputLabel: 'Ange de 3 första bokstäverna i det externa bokningssystemets namn:',
      verificationCodeInputLabel: 'Ange en 4-siffrig kod:',
      rentalPartnerNameLabel: 'Uthyrningspartnerns namn:',
      externalManagementSystemLabel: 'Externt bokningssystem:',
      noEmsFound: 'Inget externt bokningssystem hittades. Kontrollera bokstäverna du angav.',
      emsCodeOptionLabel: 'Ange kod till det externa administrationssystemet',
      smallOrganizationOptionLabel:
        'Ingen överföring till ett externt administrationssystem. Mer information finns under infoknappen.',
      screenTitleSmallOrganization: 'Välj administrationssystem',
    },
    olsvane: {
      selectPartner: {
        choosePartnerDescription:
          'Vänligen ange verifieringskoden för det externa administrationssystem som du vill koppla dörren/accesspunkten till.',
        rentalPartnerNameLabel: 'Organisationens namn:',
        confirmPartnerDescription:
          'Är detta det externa administrationssystem som dörren/accesspunkten ska kopplas till?',
        externalManagementSystemLabel: 'Externt administrationssystem:',
      },
      overview: {
        externalManagementSystemItemLabel: 'Externt administrationssystem',
      },
    },
  },
};
