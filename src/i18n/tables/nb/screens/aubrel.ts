import type { aubrel as english } from '../../en/screens/aubrel';
import type { Full } from '../../types';

export const aubrel: Full<typeof english> = {
  details: {
    screenTitle: 'Aubrel',
    servicesSectionTitle: 'Tjenester',
    otherSettingsSectionTitle: 'Andre innstillinger',
    servicesSectionDescription:
      'Du kan sette opp flere Aubrel-tjenester som lar deg følge med på dine nærmeste i hjemmet.',
    disableServiceButtonLabel: 'Deaktiver tjeneste',
    alarmsSectionTitle: 'Varslingslogg',
    alarmsLabel: 'Varslinger',
    userSectionTitle: 'Brukerinformasjon',
    userNameItemLabel: 'Navn',
    userPhoneItemLabel: 'Telefonnummer',
    alarmsSectionDescription:
      'Alle varslinger må bekreftes av en bruker i appen.\nNye varslinger for samme tjeneste (regel) vil ikke blir generert så lenge det finnes en aktiv varsling som ikke er bekreftet enda.',
    serviceActivityLabel: 'Aktivitetslogg for tjenesten',
    services: {
      lackOfMovement: 'Manglende bevegelse',
      roomOccupancy: 'Oppholdstid i rom',
      roomTemperature: 'Romtemperatur',
    },
    otherSettings: {
      relatives: 'Pårørende',
      messages: 'Meldinger',
    },
  },
  enableService: {
    screenTitle: 'Aubrel',
    enableServiceButtonLabel: 'Aktiver tjeneste',
    description:
      'Aubrel hjelper mennesker å bo trygt hjemme lenger.\n\nDu setter opp regler for bevegelse, oppholdstid i rom og romtemperatur. Hvis noe avviker fra de vanlige rutinene, får pårørende varsel i appen.\n\nSikkerhetssensorer i hjemmet kan også varsle om brann og vannlekkasje.\n\nMed en digital dørlås kan hjemmetjenesten og andre leverandører slippes inn uten nøkkel.',
    checkboxLabel: 'Jeg aksepterer vilkår for tjenesten.',
    phone: 'Telefonnummer',
    phonePrefix: 'Landkode',
    userName: 'Brukernavn',
    userNameSectionTitle: 'Brukernavn',
    subscriptionDetails: {
      monthlySubscription: 'Månedsabonnement',
      taxIncluded: 'Inkl. mva.',
    },
  },
  temperature: {
    overview: {
      screenTitle: 'Temperatur',
      alertsSectionTitle: 'Varslinger',
      addAlertItemLabel: 'Legg til ny varsling',
      description: 'Få varsel når temperaturen i et rom blir for lav eller for høy.',
    },
    settingUpSectionTitle: 'Oppsett av temperaturvarsling',
    settingUpSectionDescription: 'Gi varslingen et navn, og angi en nedre grense, en øvre grense eller begge.',
    dateSelectionSectionDescription: 'Velg hvilke dager regelen skal gjelde:',
    temperatureAlertSectionDescription: 'Angi temperaturgrensene som skal utløse et varsel:',
    addTemperatureAlertItem: 'Legg til temperaturvarsling',
    alertNameInputPlaceholder: 'Navn på varsling',
    lowerLimitSectionTitle: 'Nedre grense',
    upperLimitSectionTitle: 'Øvre grense',
    upperLimitItemLabel: 'Øvre grense',
    lowerLimitItemLabel: 'Nedre grense',
    enableItemLabel: 'Aktivert',
    addRoomsSectionTitle: 'Velg tilhørende temperaturenheter',
    upperLimitValueItemLabel: 'Temperaturverdi',
    lowerLimitValueItemLabel: 'Temperaturverdi',
    addRoomsSectionDescription: 'Husk at enheter som er offline ikke kan endres',
    screenTitle: {
      edit: 'Endre temperaturvarsling',
      add: 'Legg til temperaturvarsling',
    },
    editService: {
      screenTitle: 'Endre temperaturvarsling',
      timeSettingSectionTitle: 'Tidsinnstillinger',
      temperatureAlertsSectionTitle: 'Temperaturvarslinger',
      addTemperatureAlertItem: 'Legg til temperaturvarsling',
    },
    deleteLastRangeAlert: {
      title: 'Slett temperaturregel',
      message:
        'Hvis du sletter det siste gjenværende temperaturvarselet, slettes temperaturregelen automatisk. Ønsker du fortsatt å slette temperaturregelen?',
    },
  },
  movement: {
    days: {
      screenTitle: 'Varsling om manglende bevegelse',
      settingUpSectionTitle: 'Oppsett av varsling om manglende bevegelse',
      settingUpSectionDescription:
        'Få varsel når det ikke er registrert bevegelse i hjemmet på en stund. Start med å gi varslingen et navn.',
      dateSelectionSectionDescription: 'Velg hvilke dager regelen skal gjelde:',
      alertNameInputPlaceholder: 'Navn på varsling',
    },
    time: {
      screenTitle: 'Varsling om manglende bevegelse',
      timeSettingsSectionTitle: 'Tidsinnstillinger',
      timeSettingsSectionDescription:
        'Om natten er det naturlig med lite eller ingen bevegelse. Her angir du tidsrommet der det er naturlig at du ikke får varsel.',
      notificationSettingsSectionDescription: 'Velg hvor lang tid det skal gå uten bevegelse før et varsel sendes.',
      notificationSettingsSectionTitle: 'Varslingsinnstillinger',
      bedTimeItemLabel: 'Leggetid',
      wakeTimeItemLabel: 'Oppvåkning',
      lackOfMovementPeriodItemLabel: 'Periode uten bevegelse',
    },
    rooms: {
      screenTitle: 'Varsling om manglende bevegelse',
      monitoringSectionTitle: 'Hvilke rom skal overvåkes',
      monitoringSectionDescription:
        'Velg enhetene som skal overvåke bevegelse. En enhet må være online for å kunne legges til.',
    },
    editRule: {
      screenTitle: 'Endre tjenesten Manglende bevegelse',
      timeSettingsSectionTitle: 'Tidsinnstillinger',
      notificationSettingsSectionTitle: 'Varslingsinnstillinger',
      bedTimeItemLabel: 'Leggetid',
      wakeTimeItemLabel: 'Oppvåkning',
      lackOfMovementPeriodItemLabel: 'Periode uten bevegelse',
      monitoringSectionTitle: 'Hvilke rom skal overvåkes',
      alertNameInputPlaceholder: 'Navn på varsling',
    },
    screenTitle: 'Manglende bevegelse',
    overview: {
      description:
        'Varslinger om manglende bevegelse sier fra når brukeren ikke har beveget seg i en angitt periode i den valgte delen av hjemmet.',
      alertsSectionTitle: 'Varslinger',
      screenTitle: 'Manglende bevegelse',
      addAlertItemLabel: 'Legg til ny varsling',
    },
  },
  bathroomTime: {
    screenTitle: 'Tid på badet',
    settingUpSectionTitle: 'Oppsett av varsling for tid på badet',
    settingUpSectionDescription: 'Få varsel når noen blir på badet lenger enn vanlig.',
    dateSelectionSectionDescription: 'Velg hvilke dager regelen skal gjelde:',
    timeInRoomSectionDescription: 'Velg hvor lenge noen kan være på badet før et varsel sendes.',
    timeInRoomItemLabel: 'Tid på badet',
    monitoringSectionTitle: 'Hvilke rom skal overvåkes',
    monitoringSectionDescription: 'Velg enhetene som skal overvåke bevegelse.',
    editService: {
      monitoringSectionTitle: 'Hvilke rom skal overvåkes',
      timeSettingSectionTitle: 'Tidsinnstillinger',
      timeInRoomItemLabel: 'Tid på badet',
      screenTitle: 'Endre varsling for tid på badet',
    },
  },
  deleteRuleAlertTitle: 'Sletter regel',
  deleteRuleAlertDescription: 'Er du sikker på at du vil slette regelen med navn: %{name}?',
  alarms: {
    detailsHeader: 'Varslingsdetaljer',
    noAlarms: 'Ingen varslinger',
    showOnlyUnresolvedSwitchLabel: 'Vis bare aktive varslinger',
    detailsButtonLabel: 'Detaljer',
    resolveButtonLabel: 'Bekreft',
    minutes: '%{value} minutter',
    hours: '%{value} timer',
    active: 'Aktiv',
    resolved: 'Bekreftet',
    screenTitle: 'Aubrel-varslinger',
    eventList: {
      resolvedBy: 'Bekreftet av %{resolvedBy} %{resolvedAt}',
      resolvedByYou: 'Bekreftet av deg',
      markAsResolved: 'Bekreft',
      alarmTemperatureDetails:
        'Temperaturen overskred de definerte grensene(%{minTemperature}-%{maxTemperature}℃) og nådde %{temperatureReached}℃',
      alarmRoomOccupancyDetails:
        'Den definerte oppholdstiden på %{roomOccupancyTime} ble overskredet\nSiste bevegelse registrert %{lastMovement}',
      alarmMovementDetails:
        'Ingen bevegelse registrert de siste %{noMovementPeriod} timene\nSiste bevegelse registrert %{lastMovement}',
      alarmReachedLowerTemperatureDetails: 'Temperaturen nådde definert nedre grense %{minTemperature}℃',
      alarmExceedLowerTemperatureDetails:
        'Temperaturen overskred definert nedre grense (%{minTemperature}℃) og nådde %{temperatureReached}℃',
      alarmExceedUpperTemperatureDetails:
        'Temperaturen overskred definert øvre grense (%{maxTemperature}℃) og nådde %{temperatureReached}℃',
      alarmReachedUpperTemperatureDetails: 'Temperaturen nådde definert øvre grense %{maxTemperature}℃',
      alarmReachedTemperatureDetails:
        'Temperaturen nådde definerte grenser (%{minTemperature}-%{maxTemperature}℃) og nådde %{temperatureReached}℃',
      alarmMovementMinutesDetails:
        'Ingen bevegelse oppdaget de siste %{noMovementPeriod} minuttene\nSiste bevegelse ble logget %{lastMovement}',
      alertType: 'Varslingstype: %{type}',
      userName: 'Brukernavn: %{userName}',
      address: 'Adresse: %{address}',
      confirmedByYou: 'deg',
    },
    type: {
      movement: 'Varsling om manglende bevegelse',
      temperature: 'Temperaturvarsling',
      roomOccupancy: 'Varsling om oppholdstid i rom',
    },
    timePeriod: {
      hours: '%{value} t',
      minutes: '%{value} min',
    },
  },
  noDevicesAssignedToRoomsAlert: {
    title: 'Tilordne enheter til rom',
    description: 'Du må legge til bevegelsessensorer i et rom for å bruke denne regelen.',
  },
  roomOccupancy: {
    overview: {
      screenTitle: 'Oppholdstid i rom',
      description: 'Få varsel når noen blir i et rom lenger enn tiden du har angitt.',
      alertsSectionTitle: 'Varslinger',
      addAlertItemLabel: 'Legg til ny varsling',
    },
    setup: {
      screenTitle: 'Varsling om oppholdstid i rom',
      settingUpSectionTitle: 'Oppsett av varsling om oppholdstid i rom',
      settingUpSectionDescription: 'Gi varslingen et navn og velg rommet som skal overvåkes.',
      alertNameInputPlaceholder: 'Navn på varsling',
      roomItemLabel: 'Rom',
      timeInRoomItemLabel: 'Oppholdstid i rommet',
      timeInRoomSectionDescription:
        'Definer hvor lang tid det skal ta før et varsel sendes dersom brukeren ikke forlater rommet. Systemet tilbakestiller tiden etter hver bevegelse.',
    },
    roomSelection: {
      screenTitle: 'Velg rom',
    },
    insideDevices: {
      devicesSectionTitle: 'Hvilke enheter skal overvåke bevegelse i rommet',
      devicesSectionDescription: 'Velg enheten(e) som skal overvåke bevegelse i rommet. Minimum én sensor kreves.',
    },
    outsideDevices: {
      devicesSectionDescription:
        'Bestem hvilke enheter som skal overvåke bevegelse utenfor rommet. Bevegelse hos disse enhetene vil spores når personen kommer inn i rommet, for å sjekke om brukeren senere har forlatt rommet. Minimum én sensor kreves.',
      devicesSectionTitle: 'Hvilke enheter utenfor det valgte rommet skal være med i overvåkingen',
      noDevicesAlertDescription:
        'Denne regelen krever at du har installert noen enheter utenfor det rommet du ønsker å overvåke.\nFor øyeblikket er det ingen enheter installert i andre rom, så denne regelen kan ikke opprettes.',
      noDevicesAlertTitle: 'Det finnes ingen enheter i andre rom',
    },
    editRule: {
      screenTitle: 'Endre varsling om oppholdstid i rom',
      alertNameInputPlaceholder: 'Navn på varsling',
      timeSettingSectionTitle: 'Oppholdstid i rom',
      timeInRoomItemLabel: 'Tid i rommet',
      insideDevicesSectionTitle: 'Bevegelsessensorer i rommet',
      insideDevicesItemLabel: 'Administrer enheter',
      outsideDevicesItemLabel: 'Administrer enheter',
      outsideDevicesSectionTitle: 'Bevegelsessensorer utenfor rommet',
    },
  },
  alarm: {
    information: {
      title: 'Alarminformasjon',
      status: 'Status',
      alarmTriggered: 'Alarm utløst',
      user: 'Bruker',
      address: 'Adresse',
      unresolved: 'Ikke bekreftet',
    },
    unresolved: {
      callUser: 'Ring bruker',
      confirmAlarm: {
        title: 'Bekreft alarm',
        label: 'Handling',
        commentPlaceholder: 'Kommentar',
        action: {
          allOk: 'Alt i orden',
          calledEmergencyService: 'Ringte nødetatene',
          noContactWithUser: 'Ingen kontakt med brukeren',
        },
      },
    },
    resolved: {
      confirmationData: {
        title: 'Bekreftelse',
        resolvedBy: 'Bekreftet av',
        comment: 'Kommentar',
        resolvedAt: 'Bekreftet ',
        confirmedByYou: 'Deg',
        action: {
          label: 'Handling',
          allOk: 'Alt i orden',
          calledEmergencyService: 'Ringte nødetatene',
          noContactWithUser: 'Ingen kontakt med brukeren',
        },
      },
    },
  },
  infoPage: {
    screenTitle: 'Aubrel',
    description:
      'Aubrel hjelper mennesker å bo trygt hjemme lenger.\n\nDu setter opp regler for bevegelse, oppholdstid i rom og romtemperatur. Hvis noe avviker fra de vanlige rutinene, får pårørende varsel i appen.\n\nSikkerhetssensorer i hjemmet kan også varsle om brann og vannlekkasje.\n\nMed en digital dørlås kan hjemmetjenesten og andre leverandører slippes inn uten nøkkel.',
  },
  activityLog: {
    eventTitle: {
      activated: 'Aubrel aktivert',
      deactivated: 'Aubrel deaktivert',
    },
    screenTitle: 'Aktivitetslogg',
    noActivityPlaceholder: 'Ingen aktivitet',
  },
};
