import type { ruleDetails as english } from '../../en/screens/ruleDetails';
import type { Some } from '../../types';

export const ruleDetails: Some<typeof english> = {
  ruleSettingsScreenTitle: 'Regelindstillinger',
  screenHeader: 'Regeldetaljer',
  desiredTemperature: 'Ønsket temperatur',
  heatingAction: 'Opvarmning',
  coolingAction: 'Køling',
  energySaveMode: 'Energisparetilstand',
  quickCooling: 'Hurtig afkøling',
  actionType: 'Handlingstype',
  status: 'Status',
  activated: 'Aktiveret',
  inactive: 'Inaktiv',
  comfortMode: 'Komforttilstand',
  regularMode: 'Normal tilstand',
  timePrograms: {
    label: 'Tidsprogrammer',
    addProgram: 'Tilføj tidsprogram',
    daysOfWeek: {
      monday: 'Mandag',
      tuesday: 'Tirsdag',
      wednesday: 'Onsdag',
      thursday: 'Torsdag',
      friday: 'Fredag',
      saturday: 'Lørdag',
      sunday: 'Søndag',
    },
    addNewTimeProgram: {
      header: 'Nyt tidsprogram',
      description: 'Vælg de dage og tidspunkter, hvor termostaten skal skifte tilstand.',
      timeInformation: 'Tiden angives i Gatewayens lokale tidszone',
      textFieldLabel: 'Programnavn',
      saveProgram: 'Gem program',
      addNewAction: 'Tilføj ny handling',
      addNewActionDescription: 'Vælg et tidspunkt og den tilstand, der skal starte på det tidspunkt.',
      enabledTime: 'Starttidspunkt',
      comfortMode: 'Komforttilstand',
      regularMode: 'Normal tilstand',
      energySaveMode: 'Energisparetilstand',
      actionError: 'Dette tidspunkt er allerede valgt for denne termostat.',
    },
  },
  modeSettingsGeneralAlert: {
    title: 'Deaktivér termostatregel',
    message: 'Er du sikker på, at du vil deaktivere termostatreglen?',
  },
  modeSettingsSpecificAlert: {
    message:
      'Er du sikker på, at du vil deaktivere termostatreglen? Alle tilstande og tidsprogrammer bliver deaktiveret.',
  },
};
