import type { aubrel as english } from '../../en/screens/aubrel';
import type { Some } from '../../types';

export const aubrel: Some<typeof english> = {
  details: {
    screenTitle: 'Aubrel',
    servicesSectionTitle: 'Tjänster',
    otherSettingsSectionTitle: 'Övriga inställningar',
    servicesSectionDescription:
      'Du kan ställa in flera Aubrel-tjänster som gör att du kan följa hur dina närstående har det i hemmet.',
    disableServiceButtonLabel: 'Inaktivera tjänst',
    alarmsSectionTitle: 'Varningslogg',
    alarmsLabel: 'Varningar',
    userSectionTitle: 'Användarinformation',
    userNameItemLabel: 'Namn',
    userPhoneItemLabel: 'Telefonnummer',
    alarmsSectionDescription:
      'Alla varningar måste bekräftas av en användare.\nNya varningar för samma tjänst (regel) utlöses inte så länge det finns en aktiv varning.',
    serviceActivityLabel: 'Aktivitetslogg för tjänsten',
    services: {
      lackOfMovement: 'Utebliven rörelse',
      roomOccupancy: 'Vistelsetid i rum',
      roomTemperature: 'Rumstemperatur',
    },
    otherSettings: {
      relatives: 'Anhöriga',
      messages: 'Meddelanden',
    },
  },
  enableService: {
    screenTitle: 'Aubrel',
    enableServiceButtonLabel: 'Aktivera tjänst',
    description:
      'Aubrel hjälper människor att bo tryggt hemma längre.\n\nDu skapar regler för rörelse, vistelsetid i rum och rumstemperatur. Om något avviker från de vanliga rutinerna får anhöriga en avisering i appen.\n\nSäkerhetssensorer i hemmet kan även varna för brand och vattenläckor.\n\nMed ett digitalt dörrlås kan hemtjänsten och andra leverantörer släppas in utan nyckel.',
    checkboxLabel: 'Jag godkänner <link>villkoren för tjänsten</link>',
    phone: 'Telefonnummer',
    phonePrefix: 'Landskod',
    userName: 'Användarnamn',
    userNameSectionTitle: 'Användarnamn',
    subscriptionDetails: {
      monthlySubscription: 'Månadsabonnemang',
      taxIncluded: 'Inkl. moms',
    },
  },
  temperature: {
    overview: {
      screenTitle: 'Temperatur',
      alertsSectionTitle: 'Varningar',
      addAlertItemLabel: 'Lägg till ny varning',
      description: 'Få en varning när temperaturen i ett rum blir för låg eller för hög.',
    },
    settingUpSectionTitle: 'Skapa temperaturvarning',
    settingUpSectionDescription: 'Ge varningen ett namn och ange en nedre gräns, en övre gräns eller båda.',
    dateSelectionSectionDescription: 'Välj vilka dagar regeln ska gälla:',
    temperatureAlertSectionDescription: 'Ange de temperaturgränser som ska utlösa en varning:',
    addTemperatureAlertItem: 'Lägg till temperaturvarning',
    alertNameInputPlaceholder: 'Varningens namn',
    lowerLimitSectionTitle: 'Nedre gräns',
    upperLimitSectionTitle: 'Övre gräns',
    upperLimitItemLabel: 'Övre gräns',
    lowerLimitItemLabel: 'Nedre gräns',
    enableItemLabel: 'Aktiverad',
    addRoomsSectionTitle: 'Välj tillhörande temperaturenheter',
    upperLimitValueItemLabel: 'Temperaturvärde',
    lowerLimitValueItemLabel: 'Temperaturvärde',
    addRoomsSectionDescription: 'Tänk på att enheter som är offline inte kan ändras',
    screenTitle: {
      edit: 'Ändra temperaturvarning',
      add: 'Lägg till temperaturvarning',
    },
    editService: {
      screenTitle: 'Ändra temperaturvarning',
      timeSettingSectionTitle: 'Tidsinställningar',
      temperatureAlertsSectionTitle: 'Temperaturvarningar',
      addTemperatureAlertItem: 'Lägg till temperaturvarning',
    },
    deleteLastRangeAlert: {
      title: 'Ta bort temperaturregel',
      message:
        'Om du tar bort den sista temperaturvarningen tas temperaturregeln bort automatiskt. Vill du fortsätta och ta bort temperaturregeln?',
    },
  },
  movement: {
    days: {
      screenTitle: 'Utebliven rörelse',
      settingUpSectionTitle: 'Skapa varning om utebliven rörelse',
      settingUpSectionDescription:
        'Få en varning när ingen rörelse har registrerats i hemmet på ett tag. Börja med att ge varningen ett namn.',
      dateSelectionSectionDescription: 'Välj vilka dagar regeln ska gälla:',
      alertNameInputPlaceholder: 'Varningens namn',
    },
    time: {
      screenTitle: 'Utebliven rörelse',
      timeSettingsSectionTitle: 'Tidsinställningar',
      timeSettingsSectionDescription:
        'På natten är det naturligt med liten eller ingen rörelse. Här anger du den tidsperiod då det är naturligt att du inte får någon varning.',
      notificationSettingsSectionDescription: 'Välj hur lång tid som ska gå utan rörelse innan en avisering skickas.',
      notificationSettingsSectionTitle: 'Inställningar för aviseringar',
      bedTimeItemLabel: 'Läggdags',
      wakeTimeItemLabel: 'Uppvakning',
      lackOfMovementPeriodItemLabel: 'Tid utan rörelse',
    },
    rooms: {
      screenTitle: 'Utebliven rörelse',
      monitoringSectionTitle: 'Vilka rum ska övervakas?',
      monitoringSectionDescription:
        'Välj de enheter som ska övervaka rörelse. En enhet måste vara online för att kunna läggas till.',
    },
    editRule: {
      screenTitle: 'Ändra varning',
      timeSettingsSectionTitle: 'Tidsinställningar',
      notificationSettingsSectionTitle: 'Inställningar för aviseringar',
      bedTimeItemLabel: 'Läggdags',
      wakeTimeItemLabel: 'Uppvakning',
      lackOfMovementPeriodItemLabel: 'Tid utan rörelse',
      monitoringSectionTitle: 'Vilka rum ska övervakas?',
      alertNameInputPlaceholder: 'Varningens namn',
    },
    screenTitle: 'Utebliven rörelse',
    overview: {
      description:
        'Varningar om utebliven rörelse meddelar dig när användaren inte har rört sig under en angiven tid i den valda delen av hemmet.',
      alertsSectionTitle: 'Varningar',
      screenTitle: 'Utebliven rörelse',
      addAlertItemLabel: 'Lägg till ny varning',
    },
  },
  bathroomTime: {
    screenTitle: 'Tid i badrummet',
    settingUpSectionTitle: 'Skapa varning om tid i badrummet',
    settingUpSectionDescription: 'Få en varning när någon stannar i badrummet längre än vanligt.',
    dateSelectionSectionDescription: 'Välj vilka dagar regeln ska gälla:',
    timeInRoomSectionDescription: 'Välj hur länge någon kan vara i badrummet innan en avisering skickas.',
    timeInRoomItemLabel: 'Tid i badrummet',
    monitoringSectionTitle: 'Vilka rum ska övervakas?',
    monitoringSectionDescription: 'Välj de enheter som ska övervaka rörelse.',
    editService: {
      monitoringSectionTitle: 'Vilka rum ska övervakas?',
      timeSettingSectionTitle: 'Tidsinställningar',
      timeInRoomItemLabel: 'Tid i badrummet',
      screenTitle: 'Ändra varning',
    },
  },
  deleteRuleAlertTitle: 'Ta bort regel',
  deleteRuleAlertDescription: 'Är du säker på att du vill ta bort regeln: %{name}?',
  alarms: {
    detailsHeader: 'Varningsdetaljer',
    noAlarms: 'Det finns inga varningar',
    showOnlyUnresolvedSwitchLabel: 'Visa endast aktiva varningar',
    detailsButtonLabel: 'Detaljer',
    resolveButtonLabel: 'Bekräfta',
    minutes: '%{value} minuter',
    hours: '%{value} tim',
    active: 'Aktiv',
    resolved: 'Bekräftad',
    screenTitle: 'Aubrel-varningar',
    eventList: {
      resolvedBy: 'Bekräftat av %{resolvedBy} %{resolvedAt}',
      resolvedByYou: 'Bekräftat av dig',
      markAsResolved: 'Bekräfta',
      alarmTemperatureDetails:
        'Temperaturen har gått utanför de angivna gränserna (%{minTemperature}-%{maxTemperature}℃) och nått %{temperatureReached}℃',
      alarmRoomOccupancyDetails:
        'Personen har inte lämnat rummet inom den angivna tiden på %{roomOccupancyTime}.\nSenaste rörelse: %{lastMovement}.',
      alarmMovementDetails:
        'Ingen rörelse har registrerats på %{noMovementPeriod} tim.\nSenaste rörelse: %{lastMovement}.',
      alarmReachedLowerTemperatureDetails: 'Temperaturen har nått den angivna nedre gränsen %{minTemperature}℃',
      alarmExceedLowerTemperatureDetails:
        'Temperaturen har gått under den angivna nedre gränsen (%{minTemperature}℃) och nått %{temperatureReached}℃',
      alarmExceedUpperTemperatureDetails:
        'Temperaturen har gått över den angivna övre gränsen (%{maxTemperature}℃) och nått %{temperatureReached}℃',
      alarmReachedUpperTemperatureDetails: 'Temperaturen har nått den angivna övre gränsen %{maxTemperature}℃',
      alarmReachedTemperatureDetails:
        'Temperaturen har nått de angivna gränserna (%{minTemperature}-%{maxTemperature}℃) och uppmättes till %{temperatureReached}℃',
      alarmMovementMinutesDetails:
        'Ingen rörelse har registrerats de senaste %{noMovementPeriod} minuterna.\nSenaste rörelse: %{lastMovement}.',
      alertType: 'Typ av varning: %{type}',
      userName: 'Användarnamn: %{userName}',
      address: 'Adress: %{address}',
      confirmedByYou: 'dig',
    },
    type: {
      movement: 'Varning om utebliven rörelse',
      temperature: 'Temperaturvarning',
      roomOccupancy: 'Varning om vistelsetid i rum',
    },
    timePeriod: {
      hours: '%{value} tim',
      minutes: '%{value} min',
    },
  },
  noDevicesAssignedToRoomsAlert: {
    title: 'Tilldela enheter till rum',
    description: 'Du måste ha rörelsesensorer i ett rum för att kunna använda denna regel.',
  },
  roomOccupancy: {
    overview: {
      screenTitle: 'Vistelsetid i rum',
      description: 'Få en varning när någon stannar i ett rum längre än den tid du har angett.',
      alertsSectionTitle: 'Varningar',
      addAlertItemLabel: 'Lägg till ny varning',
    },
    setup: {
      screenTitle: 'Vistelsetid i rum',
      settingUpSectionTitle: 'Skapa varning om vistelsetid i rum',
      settingUpSectionDescription: 'Ge varningen ett namn och välj det rum som ska övervakas.',
      alertNameInputPlaceholder: 'Varningens namn',
      roomItemLabel: 'Rum',
      timeInRoomItemLabel: 'Vistelsetid i rummet',
      timeInRoomSectionDescription:
        'Ange hur lång tid som ska gå innan en avisering skickas om personen inte lämnar rummet. Tiden nollställs efter varje rörelse.',
    },
    roomSelection: {
      screenTitle: 'Välj rum',
    },
    insideDevices: {
      devicesSectionTitle: 'Vilka enheter ska övervaka rörelse i rummet?',
      devicesSectionDescription: 'Välj den eller de enheter som ska övervaka rörelse i rummet. Minst en sensor krävs.',
    },
    outsideDevices: {
      devicesSectionDescription:
        'Välj vilka enheter som ska övervaka rörelse utanför rummet. När personen har gått in i rummet används rörelser från dessa enheter för att kontrollera om personen har lämnat rummet. Minst en sensor krävs.',
      devicesSectionTitle: 'Vilka enheter utanför det valda rummet ska ingå i övervakningen?',
      noDevicesAlertDescription:
        'Denna regel kräver att du har enheter utanför det rum som du vill övervaka.\nJust nu finns det inga enheter installerade i andra rum, så regeln kan inte skapas.',
      noDevicesAlertTitle: 'Inga enheter i andra rum hittades',
    },
    editRule: {
      screenTitle: 'Ändra varning',
      alertNameInputPlaceholder: 'Varningens namn',
      timeSettingSectionTitle: 'Vistelsetid i rum',
      timeInRoomItemLabel: 'Tid i rummet',
      insideDevicesSectionTitle: 'Rörelsesensorer i rummet',
      insideDevicesItemLabel: 'Hantera enheter',
      outsideDevicesItemLabel: 'Hantera enheter',
      outsideDevicesSectionTitle: 'Rörelsesensorer utanför rummet',
    },
  },
  alarm: {
    information: {
      title: 'Information om larmet',
      status: 'Status',
      alarmTriggered: 'Larm utlöst',
      user: 'Användare',
      address: 'Adress',
      unresolved: 'Inte bekräftat',
    },
    unresolved: {
      callUser: 'Ring användaren',
      confirmAlarm: {
        title: 'Bekräfta larm',
        label: 'Åtgärd',
        commentPlaceholder: 'Kommentar',
        action: {
          allOk: 'Allt är i sin ordning',
          calledEmergencyService: 'Ringde räddningstjänsten',
          noContactWithUser: 'Ingen kontakt med användaren',
        },
      },
    },
    resolved: {
      confirmationData: {
        title: 'Bekräftelse',
        resolvedBy: 'Bekräftat av',
        comment: 'Kommentar',
        resolvedAt: 'Bekräftat',
        confirmedByYou: 'Dig',
        action: {
          label: 'Åtgärd',
          allOk: 'Allt är i sin ordning',
          calledEmergencyService: 'Ringde räddningstjänsten',
          noContactWithUser: 'Ingen kontakt med användaren',
        },
      },
    },
  },
  infoPage: {
    screenTitle: 'Aubrel',
    description:
      'Aubrel hjälper människor att bo tryggt hemma längre.\n\nDu skapar regler för rörelse, vistelsetid i rum och rumstemperatur. Om något avviker från de vanliga rutinerna får anhöriga en avisering i appen.\n\nSäkerhetssensorer i hemmet kan även varna för brand och vattenläckor.\n\nMed ett digitalt dörrlås kan hemtjänsten och andra leverantörer släppas in utan nyckel.',
  },
  activityLog: {
    eventTitle: {
      activated: 'Aubrel aktiverat',
      deactivated: 'Aubrel inaktiverat',
    },
    screenTitle: 'Aktivitetslogg',
    noActivityPlaceholder: 'Ingen aktivitet',
  },
};
