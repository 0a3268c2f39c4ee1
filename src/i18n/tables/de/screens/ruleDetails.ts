import type { ruleDetails as english } from '../../en/screens/ruleDetails';
import type { Some } from '../../types';

export const ruleDetails: Some<typeof english> = {
  ruleSettingsScreenTitle: 'Regeleinstellungen',
  screenHeader: 'Regeldetails',
  desiredTemperature: 'Gewünschte Temperatur',
  heatingAction: 'Heizen',
  coolingAction: 'Kühlen',
  energySaveMode: 'Energiesparmodus',
  quickCooling: 'Schnellkühlung',
  actionType: 'Art der Aktion',
  status: 'Status',
  activated: 'Aktiviert',
  inactive: 'Inaktiv',
  comfortMode: 'Komfortmodus',
  regularMode: 'Normalmodus',
  timePrograms: {
    label: 'Zeitprogramme',
    addProgram: 'Zeitprogramm hinzufügen',
    daysOfWeek: {
      monday: 'Montag',
      tuesday: 'Dienstag',
      wednesday: 'Mittwoch',
      thursday: 'Donnerstag',
      friday: 'Freitag',
      saturday: 'Samstag',
      sunday: 'Sonntag',
    },
    addNewTimeProgram: {
      header: 'Neues Zeitprogramm',
      description: 'Wählen Sie Tage und Uhrzeiten, zu denen das Thermostat den Modus wechseln soll.',
      timeInformation: 'Die Uhrzeit gilt in der lokalen Zeitzone der Zentraleinheit',
      textFieldLabel: 'Programmname',
      saveProgram: 'Programm speichern',
      addNewAction: 'Neue Aktion hinzufügen',
      addNewActionDescription: 'Wählen Sie eine Uhrzeit und den Modus, der dann starten soll.',
      enabledTime: 'Startzeit',
      comfortMode: 'Komfortmodus',
      regularMode: 'Normalmodus',
      energySaveMode: 'Energiesparmodus',
      actionError: 'Diese Uhrzeit ist für dieses Thermostat bereits vergeben.',
    },
  },
  modeSettingsGeneralAlert: {
    title: 'Thermostatregel deaktivieren',
    message: 'Möchten Sie die Thermostatregel wirklich deaktivieren?',
  },
  modeSettingsSpecificAlert: {
    message: 'Möchten Sie die Thermostatregel wirklich deaktivieren? Alle Modi und Zeitprogramme werden deaktiviert.',
  },
};
