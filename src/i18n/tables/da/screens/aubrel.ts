import type { aubrel as english } from '../../en/screens/aubrel';
import type { Some } from '../../types';

export const aubrel: Some<typeof english> = {
  details: {
    screenTitle: 'Aubrel',
    servicesSectionTitle: 'Tjenester',
    otherSettingsSectionTitle: 'Andre indstillinger',
    servicesSectionDescription:
      'Du kan konfigurere en række Aubrel-tjenester, så du kan holde øje med dine nærmeste i hjemmet.',
    disableServiceButtonLabel: 'Deaktivér tjeneste',
    alarmsSectionTitle: 'Log over varsler',
    alarmsLabel: 'Varsler',
    userSectionTitle: 'Brugeroplysninger',
    userNameItemLabel: 'Navn',
    userPhoneItemLabel: 'Telefonnummer',
    alarmsSectionDescription:
      'Alle varsler skal bekræftes af en bruger.\nDer udløses ikke nye varsler for den samme tjeneste (regel), så længe der er et aktivt varsel.',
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
      alertsSectionTitle: 'Varsler',
      addAlertItemLabel: 'Tilføj nyt varsel',
      description: 'Få et varsel, når temperaturen i et rum bliver for lav eller for høj.',
    },
    settingUpSectionTitle: 'Opsætning af temperaturvarsel',
    settingUpSectionDescription: 'Giv varslet et navn, og angiv en nedre grænse, en øvre grænse eller begge dele.',
    dateSelectionSectionDescription: 'Vælg, hvilke dage reglen skal gælde:',
    temperatureAlertSectionDescription: 'Angiv de temperaturgrænser, der skal udløse et varsel:',
    addTemperatureAlertItem: 'Tilføj temperaturvarsel',
    alertNameInputPlaceholder: 'Varslets navn',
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
      edit: 'Redigér temperaturvarsel',
      add: 'Tilføj temperaturvarsel',
    },
    editService: {
      screenTitle: 'Redigér temperaturvarsel',
      timeSettingSectionTitle: 'Tidsindstillinger',
      temperatureAlertsSectionTitle: 'Temperaturvarsler',
      addTemperatureAlertItem: 'Tilføj temperaturvarsel',
    },
    deleteLastRangeAlert: {
      title: 'Slet temperaturregel',
      message:
        'Hvis du sletter det sidste temperaturvarsel, slettes temperaturreglen automatisk. Vil du fortsætte og slette temperaturreglen?',
    },
  },
  movement: {
    days: {
      screenTitle: 'Varsel om manglende bevægelse',
      settingUpSectionTitle: 'Opsætning af varsel om manglende bevægelse',
      settingUpSectionDescription:
        'Få et varsel, når der ikke er registreret bevægelse i hjemmet i et stykke tid. Begynd med at give varslet et navn.',
      dateSelectionSectionDescription: 'Vælg, hvilke dage reglen skal gælde:',
      alertNameInputPlaceholder: 'Varslets navn',
    },
    time: {
      screenTitle: 'Varsel om manglende bevægelse',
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
      screenTitle: 'Varsel om manglende bevægelse',
      monitoringSectionTitle: 'Hvilke rum skal overvåges',
      monitoringSectionDescription:
        'Vælg de enheder, der skal overvåge bevægelse. En enhed skal være online for at kunne tilføjes.',
    },
    editRule: {
      screenTitle: 'Redigér tjenesten Manglende bevægelse',
      timeSettingsSectionTitle: 'Tidsindstillinger',
      notificationSettingsSectionTitle: 'Indstillinger for notifikationer',
      bedTimeItemLabel: 'Sengetid',
      wakeTimeItemLabel: 'Opvågning',
      lackOfMovementPeriodItemLabel: 'Periode uden bevægelse',
      monitoringSectionTitle: 'Hvilke rum skal overvåges',
      alertNameInputPlaceholder: 'Varslets navn',
    },
    screenTitle: 'Manglende bevægelse',
    overview: {
      description:
        'Varsler om manglende bevægelse giver dig besked, når brugeren ikke har bevæget sig i en bestemt periode i den valgte del af hjemmet.',
      alertsSectionTitle: 'Varsler',
      screenTitle: 'Manglende bevægelse',
      addAlertItemLabel: 'Tilføj nyt varsel',
    },
  },
  bathroomTime: {
    screenTitle: 'Tid på badeværelset',
    settingUpSectionTitle: 'Opsætning af varsel om tid på badeværelset',
    settingUpSectionDescription: 'Få et varsel, når nogen er på badeværelset længere end normalt.',
    dateSelectionSectionDescription: 'Vælg, hvilke dage reglen skal gælde:',
    timeInRoomSectionDescription: 'Vælg, hvor længe nogen kan være på badeværelset, før der sendes en notifikation.',
    timeInRoomItemLabel: 'Tid på badeværelset',
    monitoringSectionTitle: 'Hvilke rum skal overvåges',
    monitoringSectionDescription: 'Vælg de enheder, der skal overvåge bevægelse.',
    editService: {
      monitoringSectionTitle: 'Hvilke rum skal overvåges',
      timeSettingSectionTitle: 'Tidsindstillinger',
      timeInRoomItemLabel: 'Tid på badeværelset',
      screenTitle: 'Redigér varsel om tid på badeværelset',
    },
  },
  deleteRuleAlertTitle: 'Sletter regel',
  deleteRuleAlertDescription: 'Er du sikker på, at du vil slette reglen: %{name}?',
  alarms: {
    detailsHeader: 'Varslets detaljer',
    noAlarms: 'Ingen varsler',
    showOnlyUnresolvedSwitchLabel: 'Vis kun aktive varsler',
    detailsButtonLabel: 'Detaljer',
    resolveButtonLabel: 'Bekræft',
    minutes: '%{value} minutter',
    hours: '%{value} timer',
    active: 'Aktiv',
    resolved: 'Bekræftet',
    screenTitle: 'Aubrel-varsler',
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
        'Temperaturen nåede de angivne grænser (%{minTemperature}-%{maxTemperature}℃) og nåede %{temperatureReached}℃',
      alarmMovementMinutesDetails:
        'Ingen bevægelse registreret de seneste %{noMovementPeriod} minutter.\nSeneste bevægelse registreret %{lastMovement}.',
      alertType: 'Varselstype: %{type}',
      userName: 'Brugernavn: %{userName}',
      address: 'Adresse: %{address}',
      confirmedByYou: 'dig',
    },
    type: {
      movement: 'Varsel om manglende bevægelse',
      temperature: 'Temperaturvarsel',
      roomOccupancy: 'Varsel om opholdstid i rum',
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
      description: 'Få et varsel, når nogen er i et rum længere end den tid, du har angivet.',
      alertsSectionTitle: 'Varsler',
      addAlertItemLabel: 'Tilføj nyt varsel',
    },
    setup: {
      screenTitle: 'Varsel om opholdstid i rum',
      settingUpSectionTitle: 'Opsætning af varsel om opholdstid i rum',
      settingUpSectionDescription: 'Giv varslet et navn, og vælg det rum, der skal overvåges.',
      alertNameInputPlaceholder: 'Varslets navn',
      roomItemLabel: 'Rum',
      timeInRoomItemLabel: 'Opholdstid i rummet',
      timeInRoomSectionDescription:
        'Vælg, hvor lang tid der skal gå, før der sendes en notifikation, hvis nogen ikke forlader rummet. Systemet nulstiller tiden efter hver bevægelse.',
    },
    roomSelection: {
      screenTitle: 'Vælg rum',
    },
    insideDevices: {
      devicesSectionTitle: 'Hvilke enheder skal overvåge bevægelse i rummet',
      devicesSectionDescription:
        'Vælg den eller de enheder, der skal overvåge bevægelse i rummet. Der kræves mindst én sensor.',
    },
    outsideDevices: {
      devicesSectionDescription:
        'Vælg, hvilke enheder der skal overvåge bevægelse uden for rummet. Når personen går ind i rummet, bruges bevægelser fra disse enheder til at kontrollere, om personen har forladt rummet igen. Der kræves mindst én sensor.',
      devicesSectionTitle: 'Hvilke enheder uden for det valgte rum skal indgå i overvågningen',
      noDevicesAlertDescription:
        'Denne regel kræver, at du har enheder uden for det rum, du vil overvåge.\nDer er i øjeblikket ikke installeret enheder i andre rum, så reglen kan ikke oprettes.',
      noDevicesAlertTitle: 'Der blev ikke fundet enheder uden for rummet',
    },
    editRule: {
      screenTitle: 'Redigér varsel om opholdstid i rum',
      alertNameInputPlaceholder: 'Varslets navn',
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
