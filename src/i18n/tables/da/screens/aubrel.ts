/*
 * Holds the Danish text for a home-care service that warns relatives about missing movement, long
 * stays in a room and abnormal room temperature. The groups follow the user's path: enabling the
 * service, setting up and editing rules, then reading and confirming the alerts those rules raise.
 * Rule groups are split further by setup step, so the same phrase often appears under several
 * keys, and changing one leaves the others as they were. Nothing is computed here; tokens such as
 * %{name} stay in the strings until the caller's translation step fills them in.
 */
import type { aubrel as english } from '../../en/screens/aubrel';
import type { Some } from '../../types';

/**
 * Token names must stay exactly as written, since a translated name would no longer match the
 * value passed in. Units need care: alarmMovementDetails ends its period in "timer" and
 * alarmMovementMinutesDetails in "minutter", so a value of 3 reads as three hours or three minutes
 * depending on the key. The room occupancy text adds no unit, so its value must bring one, for
 * example "30 min". With limits 18 and 25 and a reading of 27, alarmTemperatureDetails gives
 * "(18-25℃) og nåede 27℃". The description under enableService is repeated word for word under
 * infoPage, so edit both together.
 */
export const aubrel: Some<typeof english> = {
  details: {
    screenTitle: 'Aubrel',
    servicesSectionTitle: 'Tjenester',
    otherSettingsSectionTitle: 'Andre indstillinger',
    servicesSectionDescription:
      'Du kan konfigurere en række Aubrel-tjenester, så du kan holde øje med dine nærmeste i hjemmet.',
    disableServiceButtonLabel: 'Deaktivér tjeneste',
    alarmsSectionTitle: 'Log over advarsler',
    alarmsLabel: 'Advarsler',
    userSectionTitle: 'Brugeroplysninger',
    userNameItemLabel: 'Navn',
    userPhoneItemLabel: 'Telefonnummer',
    alarmsSectionDescription:
      'Alle advarsler skal bekræftes af en bruger.\nDer udløses ikke nye advarsler for den samme tjeneste (regel), så længe der er en aktiv advarsel.',
    serviceActivityLabel: 'Tjenestens aktivitetslog',
    services: {
      lackOfMovement: 'Manglende bevægelse',
      roomOccupancy: 'Opholdstid i rum',
      roomTemperature: 'Rumtemperatur',
    },
    otherSettings: {
      relatives: 'Pårørende',
      messages: 'Beskeder',
    },
  },
  enableService: {
    screenTitle: 'Aubrel',
    enableServiceButtonLabel: 'Aktivér tjeneste',
    description:
      'Aubrel hjælper mennesker med at bo trygt hjemme længere.\n\nDu opretter regler for bevægelse, opholdstid i rum og rumtemperatur. Hvis noget afviger fra de normale rutiner, får de pårørende besked i appen.\n\nSikkerhedssensorer i hjemmet kan også advare om brand og vandlækage.\n\nMed en digital dørlås kan hjemmeplejen og andre leverandører lukkes ind uden nøgle.',
    checkboxLabel: 'Jeg accepterer <link>tjenestens vilkår</link>',
    phone: 'Telefonnummer',
    phonePrefix: 'Landekode',
    userName: 'Brugernavn',
    userNameSectionTitle: 'Brugernavn',
    subscriptionDetails: {
      monthlySubscription: 'Månedligt abonnement',
      taxIncluded: 'Inkl. moms',
    },
  },
  temperature: {
    overview: {
      screenTitle: 'Temperatur',
      alertsSectionTitle: 'Advarsler',
      addAlertItemLabel: 'Tilføj ny advarsel',
      description: 'Få en advarsel, når temperaturen i et rum bliver for lav eller for høj.',
    },
    settingUpSectionTitle: 'Opret temperaturadvarsel',
    settingUpSectionDescription: 'Giv advarslen et navn, og angiv en nedre grænse, en øvre grænse eller begge dele.',
    dateSelectionSectionDescription: 'Vælg, hvilke dage reglen skal gælde:',
    temperatureAlertSectionDescription: 'Angiv de temperaturgrænser, der skal udløse en advarsel:',
    addTemperatureAlertItem: 'Tilføj temperaturadvarsel',
    alertNameInputPlaceholder: 'Advarslens navn',
    lowerLimitSectionTitle: 'Nedre grænse',
    upperLimitSectionTitle: 'Øvre grænse',
    upperLimitItemLabel: 'Øvre grænse',
    lowerLimitItemLabel: 'Nedre grænse',
    enableItemLabel: 'Aktiveret',
    addRoomsSectionTitle: 'Vælg tilhørende temperaturenheder',
    upperLimitValueItemLabel: 'Temperaturværdi',
    lowerLimitValueItemLabel: 'Temperaturværdi',
    addRoomsSectionDescription: 'Husk, at enheder, der er offline, ikke kan redigeres',
    screenTitle: {
      edit: 'Redigér temperaturadvarsel',
      add: 'Tilføj temperaturadvarsel',
    },
    editService: {
      screenTitle: 'Redigér temperaturadvarsel',
      timeSettingSectionTitle: 'Tidsindstillinger',
      temperatureAlertsSectionTitle: 'Temperaturadvarsler',
      addTemperatureAlertItem: 'Tilføj temperaturadvarsel',
    },
    deleteLastRangeAlert: {
      title: 'Slet temperaturregel',
      message:
        'Hvis du sletter den sidste temperaturadvarsel, slettes temperaturreglen automatisk. Vil du fortsætte og slette temperaturreglen?',
    },
  },
  movement: {
    days: {
      screenTitle: 'Manglende bevægelse',
      settingUpSectionTitle: 'Opret advarsel om manglende bevægelse',
      settingUpSectionDescription:
        'Få en advarsel, når der ikke er registreret bevægelse i hjemmet i et stykke tid. Begynd med at give advarslen et navn.',
      dateSelectionSectionDescription: 'Vælg, hvilke dage reglen skal gælde:',
      alertNameInputPlaceholder: 'Advarslens navn',
    },
    time: {
      screenTitle: 'Manglende bevægelse',
      timeSettingsSectionTitle: 'Tidsindstillinger',
      timeSettingsSectionDescription:
        'Om natten er det naturligt med ingen eller kun lidt bevægelse. Her angiver du det tidsrum, hvor det er naturligt, at du ikke får besked.',
      notificationSettingsSectionDescription:
        'Vælg, hvor længe der skal gå uden bevægelse, før der sendes en notifikation.',
      notificationSettingsSectionTitle: 'Indstillinger for notifikationer',
      bedTimeItemLabel: 'Sengetid',
      wakeTimeItemLabel: 'Opvågning',
      lackOfMovementPeriodItemLabel: 'Periode uden bevægelse',
    },
    rooms: {
      screenTitle: 'Manglende bevægelse',
      monitoringSectionTitle: 'Hvilke rum skal overvåges?',
      monitoringSectionDescription:
        'Vælg de enheder, der skal overvåge bevægelse. En enhed skal være online for at kunne tilføjes.',
    },
    editRule: {
      screenTitle: 'Redigér advarsel',
      timeSettingsSectionTitle: 'Tidsindstillinger',
      notificationSettingsSectionTitle: 'Indstillinger for notifikationer',
      bedTimeItemLabel: 'Sengetid',
      wakeTimeItemLabel: 'Opvågning',
      lackOfMovementPeriodItemLabel: 'Periode uden bevægelse',
      monitoringSectionTitle: 'Hvilke rum skal overvåges?',
      alertNameInputPlaceholder: 'Advarslens navn',
    },
    screenTitle: 'Manglende bevægelse',
    overview: {
      description:
        'Advarsler om manglende bevægelse giver dig besked, når brugeren ikke har bevæget sig i en bestemt periode i den valgte del af hjemmet.',
      alertsSectionTitle: 'Advarsler',
      screenTitle: 'Manglende bevægelse',
      addAlertItemLabel: 'Tilføj ny advarsel',
    },
  },
  bathroomTime: {
    screenTitle: 'Tid på badeværelset',
    settingUpSectionTitle: 'Opret advarsel om tid på badeværelset',
    settingUpSectionDescription: 'Få en advarsel, når nogen er på badeværelset længere end normalt.',
    dateSelectionSectionDescription: 'Vælg, hvilke dage reglen skal gælde:',
    timeInRoomSectionDescription: 'Vælg, hvor længe nogen kan være på badeværelset, før der sendes en notifikation.',
    timeInRoomItemLabel: 'Tid på badeværelset',
    monitoringSectionTitle: 'Hvilke rum skal overvåges?',
    monitoringSectionDescription: 'Vælg de enheder, der skal overvåge bevægelse.',
    editService: {
      monitoringSectionTitle: 'Hvilke rum skal overvåges?',
      timeSettingSectionTitle: 'Tidsindstillinger',
      timeInRoomItemLabel: 'Tid på badeværelset',
      screenTitle: 'Redigér advarsel',
    },
  },
  deleteRuleAlertTitle: 'Slet regel',
  deleteRuleAlertDescription: 'Er du sikker på, at du vil slette reglen: %{name}?',
  alarms: {
    detailsHeader: 'Om advarslen',
    noAlarms: 'Ingen advarsler',
    showOnlyUnresolvedSwitchLabel: 'Vis kun aktive advarsler',
    detailsButtonLabel: 'Detaljer',
    resolveButtonLabel: 'Bekræft',
    minutes: '%{value} minutter',
    hours: '%{value} timer',
    active: 'Aktiv',
    resolved: 'Bekræftet',
    screenTitle: 'Aubrel-advarsler',
    eventList: {
      resolvedBy: 'Bekræftet af %{resolvedBy} %{resolvedAt}',
      resolvedByYou: 'Bekræftet af dig',
      markAsResolved: 'Bekræft',
      alarmTemperatureDetails:
        'Temperaturen overskred de angivne grænser (%{minTemperature}-%{maxTemperature}℃) og nåede %{temperatureReached}℃',
      alarmRoomOccupancyDetails:
        'Personen har ikke forladt rummet inden for den angivne tid på %{roomOccupancyTime}.\nSeneste bevægelse registreret %{lastMovement}.',
      alarmMovementDetails:
        'Ingen bevægelse registreret de seneste %{noMovementPeriod} timer.\nSeneste bevægelse registreret %{lastMovement}.',
      alarmReachedLowerTemperatureDetails: 'Temperaturen nåede den angivne nedre grænse %{minTemperature}℃',
      alarmExceedLowerTemperatureDetails:
        'Temperaturen kom under den angivne nedre grænse (%{minTemperature}℃) og nåede %{temperatureReached}℃',
      alarmExceedUpperTemperatureDetails:
        'Temperaturen overskred den angivne øvre grænse (%{maxTemperature}℃) og nåede %{temperatureReached}℃',
      alarmReachedUpperTemperatureDetails: 'Temperaturen nåede den angivne øvre grænse %{maxTemperature}℃',
      alarmReachedTemperatureDetails:
        'Temperaturen nåede de angivne grænser (%{minTemperature}-%{maxTemperature}℃) og blev målt til %{temperatureReached}℃',
      alarmMovementMinutesDetails:
        'Ingen bevægelse registreret de seneste %{noMovementPeriod} minutter.\nSeneste bevægelse registreret %{lastMovement}.',
      alertType: 'Type af advarsel: %{type}',
      userName: 'Brugernavn: %{userName}',
      address: 'Adresse: %{address}',
      confirmedByYou: 'dig',
    },
    type: {
      movement: 'Advarsel om manglende bevægelse',
      temperature: 'Temperaturadvarsel',
      roomOccupancy: 'Advarsel om opholdstid i rum',
    },
    timePeriod: {
      hours: '%{value} t',
      minutes: '%{value} min',
    },
  },
  noDevicesAssignedToRoomsAlert: {
    title: 'Knyt enheder til rum',
    description: 'Der skal være tilføjet bevægelsessensorer til et rum, før du kan bruge denne regel.',
  },
  roomOccupancy: {
    overview: {
      screenTitle: 'Opholdstid i rum',
      description: 'Få en advarsel, når nogen er i et rum længere end den tid, du har angivet.',
      alertsSectionTitle: 'Advarsler',
      addAlertItemLabel: 'Tilføj ny advarsel',
    },
    setup: {
      screenTitle: 'Opholdstid i rum',
      settingUpSectionTitle: 'Opret advarsel om opholdstid i rum',
      settingUpSectionDescription: 'Giv advarslen et navn, og vælg det rum, der skal overvåges.',
      alertNameInputPlaceholder: 'Advarslens navn',
      roomItemLabel: 'Rum',
      timeInRoomItemLabel: 'Opholdstid i rummet',
      timeInRoomSectionDescription:
        'Vælg, hvor lang tid der skal gå, før der sendes en notifikation, hvis nogen ikke forlader rummet. Systemet nulstiller tiden efter hver bevægelse.',
    },
    roomSelection: {
      screenTitle: 'Vælg rum',
    },
    insideDevices: {
      devicesSectionTitle: 'Hvilke enheder skal overvåge bevægelse i rummet?',
      devicesSectionDescription:
        'Vælg den eller de enheder, der skal overvåge bevægelse i rummet. Der kræves mindst én sensor.',
    },
    outsideDevices: {
      devicesSectionDescription:
        'Vælg, hvilke enheder der skal overvåge bevægelse uden for rummet. Når personen går ind i rummet, bruges bevægelser fra disse enheder til at kontrollere, om personen har forladt rummet igen. Der kræves mindst én sensor.',
      devicesSectionTitle: 'Hvilke enheder uden for det valgte rum skal indgå i overvågningen?',
      noDevicesAlertDescription:
        'Denne regel kræver, at du har enheder uden for det rum, du vil overvåge.\nDer er i øjeblikket ikke installeret enheder i andre rum, så reglen kan ikke oprettes.',
      noDevicesAlertTitle: 'Der blev ikke fundet enheder uden for rummet',
    },
    editRule: {
      screenTitle: 'Redigér advarsel',
      alertNameInputPlaceholder: 'Advarslens navn',
      timeSettingSectionTitle: 'Opholdstid i rum',
      timeInRoomItemLabel: 'Tid i rummet',
      insideDevicesSectionTitle: 'Bevægelsessensorer i rummet',
      insideDevicesItemLabel: 'Administrér enheder',
      outsideDevicesItemLabel: 'Administrér enheder',
      outsideDevicesSectionTitle: 'Bevægelsessensorer uden for rummet',
    },
  },
  alarm: {
    information: {
      title: 'Alarminformation',
      status: 'Status',
      alarmTriggered: 'Alarm udløst',
      user: 'Bruger',
      address: 'Adresse',
      unresolved: 'Ikke bekræftet',
    },
    unresolved: {
      callUser: 'Ring til bruger',
      confirmAlarm: {
        title: 'Bekræft alarm',
        label: 'Handling',
        commentPlaceholder: 'Kommentar',
        action: {
          allOk: 'Alt er i orden',
          calledEmergencyService: 'Ringede efter nødhjælp',
          noContactWithUser: 'Ingen kontakt med brugeren',
        },
      },
    },
    resolved: {
      confirmationData: {
        title: 'Bekræftelse',
        resolvedBy: 'Bekræftet af',
        comment: 'Kommentar',
        resolvedAt: 'Bekræftet',
        confirmedByYou: 'Dig',
        action: {
          label: 'Handling',
          allOk: 'Alt er i orden',
          calledEmergencyService: 'Ringede efter nødhjælp',
          noContactWithUser: 'Ingen kontakt med brugeren',
        },
      },
    },
  },
  infoPage: {
    screenTitle: 'Aubrel',
    description:
      'Aubrel hjælper mennesker med at bo trygt hjemme længere.\n\nDu opretter regler for bevægelse, opholdstid i rum og rumtemperatur. Hvis noget afviger fra de normale rutiner, får de pårørende besked i appen.\n\nSikkerhedssensorer i hjemmet kan også advare om brand og vandlækage.\n\nMed en digital dørlås kan hjemmeplejen og andre leverandører lukkes ind uden nøgle.',
  },
  activityLog: {
    eventTitle: {
      activated: 'Aubrel aktiveret',
      deactivated: 'Aubrel deaktiveret',
    },
    screenTitle: 'Aktivitetslog',
    noActivityPlaceholder: 'Ingen aktivitet',
  },
};
