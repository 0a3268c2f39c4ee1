import type { ruleDetails as english } from '../../en/screens/ruleDetails';
import type { Full } from '../../types';

export const ruleDetails: Full<typeof english> = {
  ruleSettingsScreenTitle: 'Regelinnstillinger',
  screenHeader: 'Regeldetaljer',
  desiredTemperature: 'Ønsket temperatur',
  heatingAction: 'Oppvarming',
  coolingAction: 'Kjøling',
  energySaveMode: 'Energisparemodus',
  quickCooling: 'Hurtigkjøling',
  actionType: 'Handlingstype',
  status: 'Status',
  activated: 'Aktivert',
  inactive: 'Inaktiv',
  comfortMode: 'Komfortmodus',
  regularMode: 'Normalmodus',
  timePrograms: {
    label: 'Tidsprogrammer',
    addProgram: 'Legg til tidsprogram',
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
      header: 'Nytt tidsprogram',
      description: 'Velg dager og tidspunkter der termostaten skal bytte modus.',
      timeInformation: 'Tiden settes innenfor den lokale Dirivovizozerirs tidssone',
      textFieldLabel: 'Programnavn',
      saveProgram: 'Lagre program',
      addNewAction: 'Legg til ny handling',
      addNewActionDescription: 'Velg et tidspunkt og modusen som skal starte da.',
      enabledTime: 'Starttidspunkt',
      comfortMode: 'Komfortmodus',
      regularMode: 'Normalmodus',
      energySaveMode: 'Energisparemodus',
      actionError: 'Denne tiden er allerede valgt for denne termostaten.',
    },
  },
  modeSettingsGeneralAlert: {
    title: 'Deaktiver termostatregel',
    message: 'Er du sikker på at du vil deaktivere termostatregelen?',
  },
  modeSettingsSpecificAlert: {
    message:
      'Er du sikker på at du vil deaktivere termostatregelen? Alle moduser og tidsprogrammer vil bli deaktivert.',
  },
};
