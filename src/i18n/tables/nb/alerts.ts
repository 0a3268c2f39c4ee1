import type { alerts as english } from '../en/alerts';
import type { Full } from '../types';

export const alerts: Full<typeof english> = {
  alarmDisarmed: {
    title: 'Alarm slått av',
    message: 'Alarmen er slått av.',
  },
  alarmArmed: {
    title: 'Alarm slått på',
    message: 'Alarmen er slått på.',
  },
  burglaryAlarm: {
    title: 'Innbruddsalarm',
    message: 'Innbruddsalarm er utløst.',
  },
  fireAlarm: {
    title: 'Røykalarm',
    message: 'Røykalarmen er utløst.',
  },
  sabotageAlarm: {
    title: 'Sabotasjealarm',
    message:
      'Sabotasjealarm er utløst. Dette skyldes enten (1) at sensoren er forsøkt ødelagt, eller (2) at dekselet er løst eller tatt av. Kontroller aktuell enhet.',
  },
  floodAlarm: {
    title: 'Vannalarm',
    message: 'Vannalarm er utløst. Vennligst kontroller for lekkasje.',
  },
  gatewayOffline: {
    title: 'Dirivovizozerir er offline',
    message: 'Vennligst sjekk at Hjemmesentral er tilkoblet strøm og har internettforbindelse.',
  },
  deviceOffline: {
    title: 'Manglende kommunikasjon',
    message: 'Din DOVRAL smart Plug har registrert en uønsket hendelse. Vennligst sjekk enheten som er tilkoblet.',
  },
  goToLocation: 'Gå til hjemmet',
  doorLockUnlocked: {
    title: 'Døren er låst opp',
    message: 'Dørlåsen er låst opp.',
  },
  doorLockLocked: {
    title: 'Døren er låst',
    message: 'Dørlåsen er låst.',
  },
  arcCallInfo: 'Hvis det er aktivert tilkobling til alarmstasjonen, vil de ta kontakt med oppgitte kontaktpersoner.',
  gatewayLowBattery: {
    title: 'Lavt batteri Hjemmesentral',
    message: 'Batterinivået på Dirivovizozerir er lavt.',
  },
  userLocationChanged: {
    title: 'Brukertilgang endret',
    message: 'Din tilgang til hjemmet er endret.',
  },
  userLocationDeleted: {
    message: 'Din app tilgang til hjemmet er avsluttet.',
    title: 'Brukertilgang avsluttet',
  },
  gatewayNoPowerSupply: {
    title: 'Strømfeil Hjemmesentral',
    message: 'Dirivovizozerir er ikke tilkoblet strøm. Vennligst sjekk strømtilførsel.',
  },
  restoreGatewayNoPowerSupply: {
    title: 'Strøm tilbake på Dirivovizozerir',
    message: 'Dirivovizozerir er tilkoblet strøm igjen.',
  },
  partlyArmed: {
    title: 'Alarm slått på - DELSIKRING',
    message: 'Alarmen er slått på i DELSIKRING-modus.',
  },
  awayArmed: {
    message: 'Alarmen er slått på i BORTE-modus.',
    title: 'Alarm slått på - BORTE',
  },
  nightArmed: {
    message: 'Alarmen er slått på i NATT-modus.',
    title: 'Alarm slått på - NATT',
  },
  gatewayOnline: {
    title: 'Dirivovizozerir er online',
    message: 'Dirivovizozerir er online.',
  },
  restoreGatewayOffline: {
    message: 'Dirivovizozerir er online igjen.',
    title: 'Dirivovizozerir er online igjen',
  },
  restoreGatewayLowBattery: {
    title: 'Batterinivået på Dirivovizozerir er normalt igjen',
    message: 'Batterinivået på Dirivovizozerir er ikke lenger lavt.',
  },
  doorLockFailedToLock: {
    title: 'Feil ved låsing av dør',
    message: 'Feil ved låsing av dør',
  },
  alarmPowerFailure: {
    title: 'Strømfeil',
    message: 'Enheten har mistet strømmen. Vennligst sjekk strømtilførselen.',
  },
  dovralSmartPlugAlarm: {
    message: 'Din DOVRAL smart plug har registrert en uønsket hendelse. Vennligst sjekk tilkoblet enhet.',
  },
  restoreAlarmPowerFailure: {
    title: 'Strømmen er tilbake',
    message: 'Enheten har strøm igjen.',
  },
  alarmOvercurrent: {
    title: 'Overbelastningsalarm',
    message: 'Tilkoblet apparat bruker mer strøm enn enheten tåler. Vennligst sjekk apparatet.',
  },
  restoreAlarmOvercurrent: {
    title: 'Overbelastning opphørt',
    message: 'Strømforbruket er igjen innenfor det enheten tåler.',
  },
  overtemperature: {
    title: 'Høy innvendig temperatur er registrert',
    message: 'Temperaturen inne i enheten er for høy. Vennligst sjekk enheten og apparatet som er tilkoblet.',
  },
  restoreOvertemperature: {
    title: 'Innvendig temperatur er normal igjen',
    message: 'Temperaturen inne i enheten er normal igjen.',
  },
  lowconsumption: {
    title: 'Strømvarsel! Manglende strømtrekk',
    message: 'Tilkoblet apparat bruker ikke strøm. Vennligst sjekk at det er slått på og virker.',
  },
  restoreLowconsumption: {
    title: 'Strømtrekk er registrert igjen',
    message: 'Tilkoblet apparat bruker strøm igjen.',
  },
  highconsumption: {
    title: 'Unormalt høyt forbruk registrert',
    message: 'Tilkoblet apparat bruker mer strøm enn normalt. Vennligst sjekk apparatet.',
  },
  restoreHighconsumption: {
    title: 'Forbruket er normalt igjen',
    message: 'Strømforbruket til tilkoblet apparat er normalt igjen.',
  },
  restoreDeviceOffline: {
    title: 'Kommunikasjon gjenopprettet',
    message: 'Enheten kommuniserer igjen.',
  },
  doorLockTampered: {
    title: 'Sabotasjealarm dørlås',
    message: 'Det er mottatt en alarm fra dørlåsen, sjekk enheten snarest.',
  },
  doorLockLowBattery: {
    title: 'Lavt batteri dørlås',
    message: 'Dørlåsen melder om lavt batterinivå. Vennligst bytt batteriene.',
  },
  alarmFrost: {
    title: 'Frostvakt varsel',
    message: 'Lav temperatur er registrert',
  },
  airQualityAlert: {
    title: 'Varsel om luftkvalitet',
    message: 'Dårlig luftkvalitet er registrert. Vennligst luft ut i rommet.',
  },
  sosAlert: {
    title: 'SOS alarm',
    message: 'Panikknappen er trykket inn.',
  },
  assistanceAlert: {
    title: 'Assistansealarm',
    message: 'Kontakt bruker av panikk knappen.',
  },
  panicAlert: {
    message: 'SOS alarm',
    title: 'SOS alarm',
  },
  gatewayUsingGsm: {
    message: 'Din hjemmesentral benytter foreløpig GSM. Koble hjemmesentralen til WiFi.',
    title: 'Dirivovizozerir benytter GSM',
  },
  goToGatewaySettings: 'Gå til innstillinger for Dirivovizozerir',
  gatewaySabotage: {
    title: 'Sabotasjealarm',
    message: 'Sabotasjealarm er utløst. Kontroller aktuell enhet.',
  },
  iasZoneError: {
    title: 'Åpne soner',
    message: 'Alarmen kunne ikke slås på fordi en eller flere soner er åpne.',
  },
  restoreGatewaySabotage: {
    title: 'Sabotasje på Dirivovizozerir opphørt',
    message: 'Dirivovizozerir melder ikke lenger om sabotasje.',
  },
  gasAlarm: {
    title: 'Gassalarm',
    message: 'Gassalarm er utløst.',
  },
  maintenanceModeActivated: {
    message: 'Alarmsystemet er satt i vedlikeholdsmodus.',
    title: 'Vedlikeholdsmodus aktivert',
  },
  deviceLowBattery: {
    title: 'Lavt batteri',
    message: 'Enheten rapporterer lavt batteri. Vennligst bytt batteri.',
  },
  restoreDeviceLowBattery: {
    title: 'Batterinivået er normalt igjen',
    message: 'Batterinivået på enheten er ikke lenger lavt.',
  },
  genericAlarmDeviceOffline: {
    title: 'Enheten er offline',
    message: 'Enheten er offline. Sjekk enheten.',
  },
  restoreGenericAlarmDeviceOffline: {
    title: 'Enheten er online',
  },
  localAlarm: {
    title: 'Lokal alarm utløst.',
    message: 'Lokal alarm utløst. Vennligst kontroller lokasjonen.',
  },
  armFailed: {
    message: 'Aktivering av alarm er ikke mulig. En eller flere enheter er i aktiv/åpen tilstand.',
    title: 'Aktivering feilet',
  },
  sendNotifyEmail: 'Send varsel på e-post',
  restoreFireAlarm: {
    title: 'Røykalarm opphørt',
    message: 'Røyk-/varmealarmen er ikke lenger aktiv.',
  },
  restoreFloodAlarm: {
    title: 'Vannalarm opphørt',
    message: 'Vannalarmen er ikke lenger aktiv.',
  },
  aubrelMovementAlert: {
    title: 'Manglende bevegelse',
    message:
      '<b>%{ruleName}</b>\nIngen bevegelse registrert de siste %{noMovementPeriod}.\nSiste bevegelse registrert %{lastMovement}',
  },
  aubrelRoomOccupancyAlert: {
    title: 'Oppholdstid i rom',
    message:
      '<b>%{ruleName}</b>\nDen definerte oppholdstiden på %{roomOccupancyTime} ble overskredet\nSiste bevegelse registrert %{lastMovement}',
  },
  aubrelTemperatureAlert: {
    title: 'Temperatur',
    message:
      '<b>%{ruleName}</b>\nTemperaturen har overskredet gitte verdier (%{minTemperature}-%{maxTemperature}℃) og nåværende temperatur er %{temperatureReached}℃.',
    userName: '%{userName} (user name)',
  },
  resolveAlarm: 'Bekreft alarm',
  aubrel: {
    callUser: 'Ring bruker',
    confirmAlarm: {
      title: 'Bekreft alarm',
      label: 'Handling',
      commentPlaceHolder: 'Kommentar',
      action: {
        allOk: 'Alt i orden',
        calledEmergencyService: 'Ringte nødetatene',
        noContactWithUser: 'Ingen kontakt med brukeren',
      },
    },
  },
  ruleEngineDeviceOfflineAlert: {
    title: 'Varsel - Regel med offline enheter',
    message: 'Vennligst kontroller reglene dine: %{ruleNames}. Noen enheter i reglene er offline.',
  },
  confirm: 'Bekreft',
  aubrelActivated: {
    message: 'Aubrel-tjenesten er aktivert.',
    title: 'Aubrel aktivert',
  },
  aubrelDeactivated: {
    message: 'Aubrel-tjenesten er deaktivert.',
    title: 'Aubrel deaktivert',
  },
};
