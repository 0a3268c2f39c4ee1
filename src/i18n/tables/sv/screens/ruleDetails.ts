import type { ruleDetails as english } from '../../en/screens/ruleDetails';
import type { Some } from '../../types';

export const ruleDetails: Some<typeof english> = {
  ruleSettingsScreenTitle: 'Regelinställningar',
  screenHeader: 'Regeldetaljer',
  desiredTemperature: 'Önskad temperatur',
  heatingAction: 'Uppvärmning',
  coolingAction: 'Kylning',
  energySaveMode: 'Energibesparingsläge',
  quickCooling: 'Snabb kylning',
  actionType: 'Typ av åtgärd',
  status: 'Status',
  activated: 'Aktiverad',
  inactive: 'Inaktiv',
  comfortMode: 'Komfortläge',
  regularMode: 'Normalläge',
  timePrograms: {
    label: 'Tidsprogram',
    addProgram: 'Lägg till tidsprogram',
    daysOfWeek: {
      monday: 'Måndag',
      tuesday: 'Tisdag',
      wednesday: 'Onsdag',
      thursday: 'Torsdag',
      friday: 'Fredag',
      saturday: 'Lördag',
      sunday: 'Söndag',
    },
    addNewTimeProgram: {
      header: 'Nytt tidsprogram',
      description: 'Välj de dagar och tider då termostaten ska byta läge.',
      timeInformation: 'Tiden anges i Hemcentralens lokala tidszon',
      textFieldLabel: 'Programmets namn',
      saveProgram: 'Spara program',
      addNewAction: 'Lägg till ny åtgärd',
      addNewActionDescription: 'Välj en tid och det läge som ska starta då.',
      enabledTime: 'Starttid',
      comfortMode: 'Komfortläge',
      regularMode: 'Normalläge',
      energySaveMode: 'Energibesparingsläge',
      actionError: 'Denna tid är redan vald för termostaten.',
    },
  },
  modeSettingsGeneralAlert: {
    title: 'Inaktivera termostatregel',
    message: 'Är du säker på att du vill inaktivera termostatregeln?',
  },
  modeSettingsSpecificAlert: {
    message: 'Är du säker på att du vill inaktivera termostatregeln? Alla lägen och tidsprogram inaktiveras.',
  },
};
