import type { alerts as english } from '../en/alerts';
import type { Some } from '../types';

export const alerts: Some<typeof english> = {
  alarmDisarmed: {
    title: 'Larmet är avstängt',
    message: 'Larmet har stängts av.',
  },
  alarmArmed: {
    title: 'Larmet är aktiverat',
    message: 'Larmet har aktiverats.',
  },
  burglaryAlarm: {
    title: 'Inbrottslarm',
    message: 'Inbrottslarmet har utlösts.',
  },
  fireAlarm: {
    title: 'Röklarm',
    message: 'Rök-/värmelarmet har utlösts.',
  },
  sabotageAlarm: {
    title: 'Sabotagelarm',
    message:
      'Sabotagelarmet har utlösts. Det beror antingen på (1) att sensorn har skadats eller (2) att locket är löst eller har tagits bort. Vänligen kontrollera enheten.',
  },
  floodAlarm: {
    title: 'Vattenlarm',
    message: 'Vattenlarmet har utlösts. Vänligen kontrollera om det läcker.',
  },
  gatewayOffline: {
    title: 'Hemcentralen är offline',
    message: 'Vänligen kontrollera att Hemcentralen är ansluten till ström och har internetanslutning.',
  },
  deviceOffline: {
    title: 'Kommunikation saknas',
    message:
      'Din smartkontakt från DOVRAL har registrerat en oönskad händelse. Vänligen kontrollera den anslutna enheten.',
  },
  goToLocation: 'Gå till hem',
  doorLockUnlocked: {
    title: 'Dörren är upplåst',
    message: 'Dörrlåset har låsts upp.',
  },
  doorLockLocked: {
    title: 'Dörren är låst',
    message: 'Dörrlåset har låsts.',
  },
  arcCallInfo: 'Om larmcentralstjänsten är aktiverad ringer de upp de registrerade kontaktpersonerna.',
  gatewayLowBattery: {
    title: 'Låg batterinivå i Hemcentralen',
    message: 'Batterinivån i Hemcentralen är låg.',
  },
  userLocationChanged: {
    title: 'Åtkomst ändrad',
    message: 'Din åtkomst till hemmet har ändrats.',
  },
  userLocationDeleted: {
    message: 'Din åtkomst till hemmet har återkallats.',
    title: 'Åtkomst återkallad',
  },
  gatewayNoPowerSupply: {
    title: 'Strömavbrott i Hemcentralen',
    message: 'Hemcentralen har förlorat strömmen. Vänligen kontrollera strömförsörjningen.',
  },
  restoreGatewayNoPowerSupply: {
    title: 'Hemcentralen har ström igen',
    message: 'Hemcentralen är ansluten till ström igen.',
  },
  partlyArmed: {
    title: 'Larmet är aktiverat - SKALSKYDD',
    message: 'Larmet har aktiverats i läget SKALSKYDD.',
  },
  awayArmed: {
    message: 'Larmet har aktiverats i läget BORTA.',
    title: 'Larmet är aktiverat - BORTA',
  },
  nightArmed: {
    message: 'Larmet har aktiverats i läget NATT.',
    title: 'Larmet är aktiverat - NATT',
  },
  gatewayOnline: {
    title: 'Hemcentralen är online',
    message: 'Hemcentralen är online.',
  },
  restoreGatewayOffline: {
    message: 'Hemcentralen är online igen.',
    title: 'Hemcentralen är online igen',
  },
  restoreGatewayLowBattery: {
    title: 'Hemcentralens batteri är återställt',
    message: 'Batterinivån i Hemcentralen är inte längre låg.',
  },
  doorLockFailedToLock: {
    title: 'Det gick inte att låsa dörren',
    message: 'Det gick inte att låsa dörren',
  },
  alarmPowerFailure: {
    title: 'Strömavbrott',
    message: 'Enheten har förlorat strömmen. Vänligen kontrollera strömförsörjningen.',
  },
  dovralSmartPlugAlarm: {
    message:
      'Din smartkontakt från DOVRAL har registrerat en oönskad händelse. Vänligen kontrollera den anslutna enheten.',
  },
  restoreAlarmPowerFailure: {
    title: 'Strömmen är tillbaka',
    message: 'Enheten har ström igen.',
  },
  alarmOvercurrent: {
    title: 'Överbelastningslarm',
    message: 'Den anslutna apparaten använder mer ström än enheten klarar. Vänligen kontrollera apparaten.',
  },
  restoreAlarmOvercurrent: {
    title: 'Överbelastningen har upphört',
    message: 'Strömförbrukningen är åter inom gränsen för enheten.',
  },
  overtemperature: {
    title: 'För hög invändig temperatur',
    message:
      'Temperaturen inuti enheten är för hög. Vänligen kontrollera enheten och apparaten som är ansluten till den.',
  },
  restoreOvertemperature: {
    title: 'Den invändiga temperaturen är normal igen',
    message: 'Temperaturen inuti enheten är normal igen.',
  },
  lowconsumption: {
    title: 'Strömvarning! Ingen förbrukning',
    message: 'Den anslutna apparaten använder ingen ström. Vänligen kontrollera att den är påslagen och fungerar.',
  },
  restoreLowconsumption: {
    title: 'Strömförbrukning registreras igen',
    message: 'Den anslutna apparaten använder ström igen.',
  },
  highconsumption: {
    title: 'Onormal förbrukning har registrerats',
    message: 'Den anslutna apparaten använder mer ström än normalt. Vänligen kontrollera apparaten.',
  },
  restoreHighconsumption: {
    title: 'Förbrukningen är normal igen',
    message: 'Den anslutna apparatens strömförbrukning är normal igen.',
  },
  restoreDeviceOffline: {
    title: 'Kommunikationen är återställd',
    message: 'Enheten kommunicerar igen.',
  },
  doorLockTampered: {
    title: 'Sabotagelarm dörrlås',
    message: 'Dörrlåset har rapporterat ett larm. Kontrollera enheten så snart som möjligt.',
  },
  doorLockLowBattery: {
    title: 'Låg batterinivå i dörrlåset',
    message: 'Dörrlåset rapporterar låg batterinivå. Vänligen byt batterierna.',
  },
  alarmFrost: {
    title: 'Varning från frostvakt',
    message: 'Låg temperatur har registrerats',
  },
  airQualityAlert: {
    title: 'Varning om luftkvalitet',
    message: 'Dålig luftkvalitet har registrerats. Vänligen vädra rummet.',
  },
  sosAlert: {
    title: 'SOS-larm',
    message: 'SOS-knappen har tryckts in.',
  },
  assistanceAlert: {
    title: 'Assistanslarm',
    message: 'Kontakta SOS-knappens användare.',
  },
  panicAlert: {
    message: 'SOS-larm',
    title: 'SOS-larm',
  },
  gatewayUsingGsm: {
    message: 'Hemcentralen använder för närvarande GSM. Vänligen anslut Hemcentralen till WiFi.',
    title: 'Hemcentralen använder GSM',
  },
  goToGatewaySettings: 'Gå till Hemcentralen',
  gatewaySabotage: {
    title: 'Sabotagelarm',
    message: 'Sabotage har registrerats på Hemcentralen. Vänligen kontrollera Hemcentralen och säkerhetsfästet.',
  },
  iasZoneError: {
    title: 'Öppna zoner',
    message: 'Larmet kunde inte aktiveras eftersom en eller flera zoner är öppna.',
  },
  restoreGatewaySabotage: {
    title: 'Sabotagelarmet har upphört',
    message: 'Hemcentralen rapporterar inte längre sabotage.',
  },
  gasAlarm: {
    title: 'Gaslarm',
    message: 'Ett gaslarm har utlösts.',
  },
  maintenanceModeActivated: {
    message: 'Larmsystemet har satts i underhållsläge.',
    title: 'Underhållsläge aktiverat',
  },
  deviceLowBattery: {
    title: 'Låg batterinivå',
    message: 'Enheten rapporterar låg batterinivå. Vänligen byt batterierna.',
  },
  restoreDeviceLowBattery: {
    title: 'Batteriet är återställt',
    message: 'Enhetens batterinivå är inte längre låg.',
  },
  genericAlarmDeviceOffline: {
    title: 'Enheten är offline',
    message: 'Enheten är offline. Vänligen kontrollera enheten.',
  },
  restoreGenericAlarmDeviceOffline: {
    title: 'Enheten är online',
  },
  localAlarm: {
    title: 'Lokalt larm utlöst',
    message: 'Lokalt larm har utlösts. Vänligen kontrollera hemmet.',
  },
  armFailed: {
    message: 'Det går inte att aktivera larmet. Minst en av enheterna är aktiv/öppen.',
    title: 'Aktiveringen misslyckades',
  },
  sendNotifyEmail: 'Skicka avisering via e-post',
  restoreFireAlarm: {
    title: 'Röklarmet har upphört',
    message: 'Rök-/värmelarmet är inte längre aktivt.',
  },
  restoreFloodAlarm: {
    title: 'Vattenlarmet har upphört',
    message: 'Vattenlarmet är inte längre aktivt.',
  },
  aubrelMovementAlert: {
    title: 'Utebliven rörelse',
    message:
      '<b>%{ruleName}</b>\nIngen rörelse har registrerats på %{noMovementPeriod}.\nSenaste rörelse: %{lastMovement}.',
  },
  aubrelRoomOccupancyAlert: {
    title: 'Vistelsetid i rum',
    message:
      '<b>%{ruleName}</b>\nPersonen har inte lämnat rummet inom den angivna tiden på %{roomOccupancyTime}.\nSenaste rörelse: %{lastMovement}.',
  },
  aubrelTemperatureAlert: {
    title: 'Temperatur',
    message:
      '<b>%{ruleName}</b>\nTemperaturen har gått utanför de angivna gränserna (%{minTemperature}-%{maxTemperature}℃) och nått %{temperatureReached}℃.',
    userName: '%{userName} (användarnamn)',
  },
  resolveAlarm: 'Bekräfta larm',
  aubrel: {
    callUser: 'Ring användaren',
    confirmAlarm: {
      title: 'Bekräfta larm',
      label: 'Åtgärd',
      commentPlaceHolder: 'Kommentar',
      action: {
        allOk: 'Allt är i sin ordning',
        calledEmergencyService: 'Ringde räddningstjänsten',
        noContactWithUser: 'Ingen kontakt med användaren',
      },
    },
  },
  ruleEngineDeviceOfflineAlert: {
    title: 'Varning - Regel med enheter som är offline',
    message: 'Vänligen kontrollera dina regler: %{ruleNames}. Några enheter i reglerna är offline.',
  },
  confirm: 'Bekräfta',
  aubrelActivated: {
    message: 'Aubrel-tjänsten har aktiverats.',
    title: 'Aubrel aktiverat',
  },
  aubrelDeactivated: {
    message: 'Aubrel-tjänsten har inaktiverats.',
    title: 'Aubrel inaktiverat',
  },
};
