import type { alerts as english } from '../en/alerts';
import type { Some } from '../types';

export const alerts: Some<typeof english> = {
  alarmDisarmed: {
    title: 'Alarmen er slået fra',
    message: 'Alarmen er slået fra.',
  },
  alarmArmed: {
    title: 'Alarmen er slået til',
    message: 'Alarmen er slået til.',
  },
  burglaryAlarm: {
    title: 'Indbrudsalarm',
    message: 'Indbrudsalarmen er udløst.',
  },
  fireAlarm: {
    title: 'Røgalarm',
    message: 'Røg-/varmealarmen er udløst.',
  },
  sabotageAlarm: {
    title: 'Sabotagealarm',
    message:
      'Sabotagealarmen er udløst. Det skyldes enten, (1) at sensoren er blevet beskadiget, eller (2) at dækslet er løst eller taget af. Kontrollér venligst enheden.',
  },
  floodAlarm: {
    title: 'Vandalarm',
    message: 'Vandalarmen er udløst. Kontrollér venligst, om der er en lækage.',
  },
  gatewayOffline: {
    title: 'Gatewayen er offline',
    message: 'Kontrollér venligst, at Gatewayen er tilsluttet strøm og har internetforbindelse.',
  },
  deviceOffline: {
    title: 'Manglende kommunikation',
    message: 'Din DOVRAL Smart-kontakt har registreret en uønsket hændelse. Kontrollér venligst den tilsluttede enhed.',
  },
  goToLocation: 'Gå til hjemmet',
  doorLockUnlocked: {
    title: 'Døren er låst op',
    message: 'Dørlåsen er låst op.',
  },
  doorLockLocked: {
    title: 'Døren er låst',
    message: 'Dørlåsen er låst.',
  },
  arcCallInfo: 'Hvis tilslutning til vagtcentralen er aktiveret, ringer de til de registrerede kontaktpersoner.',
  gatewayLowBattery: {
    title: 'Lavt batteri på Gatewayen',
    message: 'Gatewayens batteriniveau er lavt.',
  },
  userLocationChanged: {
    title: 'Adgang ændret',
    message: 'Din adgang til hjemmet er ændret.',
  },
  userLocationDeleted: {
    message: 'Din adgang til hjemmet er ophørt.',
    title: 'Adgang ophørt',
  },
  gatewayNoPowerSupply: {
    title: 'Strømafbrydelse på Gatewayen',
    message: 'Gatewayen har mistet strømmen. Kontrollér venligst strømforsyningen.',
  },
  restoreGatewayNoPowerSupply: {
    title: 'Gatewayen har strøm igen',
    message: 'Gatewayen har strøm igen.',
  },
  partlyArmed: {
    title: 'Alarmen er slået til - DELSIKRING',
    message: 'Alarmen er slået til i tilstanden DELSIKRING.',
  },
  awayArmed: {
    message: 'Alarmen er slået til i tilstanden UDE.',
    title: 'Alarmen er slået til - UDE',
  },
  nightArmed: {
    message: 'Alarmen er slået til i tilstanden NAT.',
    title: 'Alarmen er slået til - NAT',
  },
  gatewayOnline: {
    title: 'Gatewayen er online',
    message: 'Gatewayen er online.',
  },
  restoreGatewayOffline: {
    message: 'Gatewayen er online igen.',
    title: 'Gatewayen er online igen',
  },
  restoreGatewayLowBattery: {
    title: 'Gatewayens batteri er i orden',
    message: 'Gatewayens batteriniveau er ikke længere lavt.',
  },
  doorLockFailedToLock: {
    title: 'Døren kunne ikke låses',
    message: 'Døren kunne ikke låses',
  },
  alarmPowerFailure: {
    title: 'Strømafbrydelse',
    message: 'Enheden har mistet strømmen. Kontrollér venligst strømforsyningen.',
  },
  dovralSmartPlugAlarm: {
    message: 'Din DOVRAL Smart-kontakt har registreret en uønsket hændelse. Kontrollér venligst den tilsluttede enhed.',
  },
  restoreAlarmPowerFailure: {
    title: 'Strømmen er tilbage',
    message: 'Enheden har strøm igen.',
  },
  alarmOvercurrent: {
    title: 'Overbelastningsalarm',
    message: 'Det tilsluttede apparat bruger mere strøm, end enheden kan klare. Kontrollér venligst apparatet.',
  },
  restoreAlarmOvercurrent: {
    title: 'Overbelastning ophørt',
    message: 'Strømforbruget er igen inden for enhedens grænse.',
  },
  overtemperature: {
    title: 'For høj intern temperatur',
    message: 'Temperaturen inde i enheden er for høj. Kontrollér venligst enheden og det apparat, der er tilsluttet.',
  },
  restoreOvertemperature: {
    title: 'Den interne temperatur er normal igen',
    message: 'Temperaturen inde i enheden er normal igen.',
  },
  lowconsumption: {
    title: 'Strømadvarsel! Intet forbrug',
    message: 'Det tilsluttede apparat bruger ikke strøm. Kontrollér venligst, at det er tændt og virker.',
  },
  restoreLowconsumption: {
    title: 'Strømforbrug registreret igen',
    message: 'Det tilsluttede apparat bruger strøm igen.',
  },
  highconsumption: {
    title: 'Unormalt højt forbrug registreret',
    message: 'Det tilsluttede apparat bruger mere strøm end normalt. Kontrollér venligst apparatet.',
  },
  restoreHighconsumption: {
    title: 'Forbruget er normalt igen',
    message: 'Det tilsluttede apparats strømforbrug er normalt igen.',
  },
  restoreDeviceOffline: {
    title: 'Kommunikation genoprettet',
    message: 'Enheden kommunikerer igen.',
  },
  doorLockTampered: {
    title: 'Sabotagealarm på dørlåsen',
    message: 'Dørlåsen har sendt en alarm. Kontrollér enheden hurtigst muligt.',
  },
  doorLockLowBattery: {
    title: 'Lavt batteri på dørlåsen',
    message: 'Dørlåsen melder om lavt batteriniveau. Skift venligst batterierne.',
  },
  alarmFrost: {
    title: 'Frostadvarsel',
    message: 'Lav temperatur registreret',
  },
  airQualityAlert: {
    title: 'Advarsel om luftkvalitet',
    message: 'Dårlig luftkvalitet registreret. Luft venligst ud i rummet.',
  },
  sosAlert: {
    title: 'SOS-alarm',
    message: 'Der er trykket på SOS-knappen.',
  },
  assistanceAlert: {
    title: 'Assistancealarm',
    message: 'Kontakt brugeren af SOS-knappen.',
  },
  panicAlert: {
    message: 'SOS-alarm',
    title: 'SOS-alarm',
  },
  gatewayUsingGsm: {
    message: 'Din Gateway bruger i øjeblikket GSM. Forbind venligst Gatewayen til WiFi.',
    title: 'Gatewayen bruger GSM',
  },
  goToGatewaySettings: 'Gå til Gatewayen',
  gatewaySabotage: {
    title: 'Sabotagealarm',
    message: 'Sabotage registreret på Gatewayen. Kontrollér venligst Gatewayen og sikkerhedsbeslaget.',
  },
  iasZoneError: {
    title: 'Åbne zoner',
    message: 'Alarmen kunne ikke slås til, fordi en eller flere zoner er åbne.',
  },
  restoreGatewaySabotage: {
    title: 'Sabotage på Gatewayen ophørt',
    message: 'Gatewayen melder ikke længere om sabotage.',
  },
  gasAlarm: {
    title: 'Gasalarm',
    message: 'En gasalarm er udløst.',
  },
  maintenanceModeActivated: {
    message: 'Alarmsystemet er sat i vedligeholdelsestilstand.',
    title: 'Vedligeholdelsestilstand aktiveret',
  },
  deviceLowBattery: {
    title: 'Lavt batteri',
    message: 'Enheden melder om lavt batteriniveau. Skift venligst batterierne.',
  },
  restoreDeviceLowBattery: {
    title: 'Batteriet er i orden',
    message: 'Enhedens batteriniveau er ikke længere lavt.',
  },
  genericAlarmDeviceOffline: {
    title: 'Enheden er offline',
    message: 'Enheden er offline. Kontrollér venligst enheden.',
  },
  restoreGenericAlarmDeviceOffline: {
    title: 'Enheden er online',
  },
  localAlarm: {
    title: 'Lokal alarm udløst',
    message: 'En lokal alarm er udløst. Kontrollér venligst hjemmet.',
  },
  armFailed: {
    message: 'Alarmen kan ikke slås til. Mindst én enhed er aktiv eller åben.',
    title: 'Alarmen kunne ikke slås til',
  },
  sendNotifyEmail: 'Send besked på e-mail',
  restoreFireAlarm: {
    title: 'Røgalarm ophørt',
    message: 'Røg-/varmealarmen er ikke længere aktiv.',
  },
  restoreFloodAlarm: {
    title: 'Vandalarm ophørt',
    message: 'Vandalarmen er ikke længere aktiv.',
  },
  aubrelMovementAlert: {
    title: 'Manglende bevægelse',
    message:
      '<b>%{ruleName}</b>\nIngen bevægelse registreret de seneste %{noMovementPeriod}.\nSeneste bevægelse registreret %{lastMovement}.',
  },
  aubrelRoomOccupancyAlert: {
    title: 'Opholdstid i rum',
    message:
      '<b>%{ruleName}</b>\nPersonen har ikke forladt rummet inden for den angivne tid på %{roomOccupancyTime}.\nSeneste bevægelse registreret %{lastMovement}.',
  },
  aubrelTemperatureAlert: {
    title: 'Temperatur',
    message:
      '<b>%{ruleName}</b>\nTemperaturen har overskredet de angivne grænser (%{minTemperature}-%{maxTemperature}℃) og nået %{temperatureReached}℃.',
    userName: '%{userName} (brugernavn)',
  },
  resolveAlarm: 'Bekræft alarm',
  aubrel: {
    callUser: 'Ring til bruger',
    confirmAlarm: {
      title: 'Bekræft alarm',
      label: 'Handling',
      commentPlaceHolder: 'Kommentar',
      action: {
        allOk: 'Alt er i orden',
        calledEmergencyService: 'Ringede efter nødhjælp',
        noContactWithUser: 'Ingen kontakt med brugeren',
      },
    },
  },
  ruleEngineDeviceOfflineAlert: {
    title: 'Advarsel - Regel med enheder, der er offline',
    message: 'Kontrollér venligst dine regler: %{ruleNames}. Nogle af reglernes enheder er offline.',
  },
  confirm: 'Bekræft',
  aubrelActivated: {
    message: 'Aubrel-tjenesten er aktiveret.',
    title: 'Aubrel aktiveret',
  },
  aubrelDeactivated: {
    message: 'Aubrel-tjenesten er deaktiveret.',
    title: 'Aubrel deaktiveret',
  },
};
