import type { ruleDetails as english } from '../../en/screens/ruleDetails';
import type { Some } from '../../types';

export const ruleDetails: Some<typeof english> = {
  ruleSettingsScreenTitle: 'Paramètres de la règle',
  screenHeader: 'Détails de la règle',
  desiredTemperature: 'Température souhaitée',
  heatingAction: 'Chauffage',
  coolingAction: 'Refroidissement',
  energySaveMode: "Mode économie d'énergie",
  quickCooling: 'Refroidissement rapide',
  actionType: "Type d'action",
  status: 'Statut',
  activated: 'Activée',
  inactive: 'Inactive',
  comfortMode: 'Mode confort',
  regularMode: 'Mode normal',
  timePrograms: {
    label: 'Programmes horaires',
    addProgram: 'Ajouter un programme horaire',
    daysOfWeek: {
      monday: 'Lundi',
      tuesday: 'Mardi',
      wednesday: 'Mercredi',
      thursday: 'Jeudi',
      friday: 'Vendredi',
      saturday: 'Samedi',
      sunday: 'Dimanche',
    },
    addNewTimeProgram: {
      header: 'Nouveau programme horaire',
      description: 'Choisissez les jours et heures auxquels le thermostat doit changer de mode.',
      timeInformation: "L'heure est celle du fuseau horaire de la passerelle",
      textFieldLabel: 'Nom du programme',
      saveProgram: 'Enregistrer le programme',
      addNewAction: 'Ajouter une nouvelle action',
      addNewActionDescription: 'Choisissez une heure et le mode qui doit démarrer à cette heure.',
      enabledTime: 'Heure de début',
      comfortMode: 'Mode confort',
      regularMode: 'Mode normal',
      energySaveMode: "Mode économie d'énergie",
      actionError: 'Cette heure est déjà choisie pour ce thermostat.',
    },
  },
  modeSettingsGeneralAlert: {
    title: 'Désactiver la règle du thermostat',
    message: 'Êtes-vous sûr de vouloir désactiver la règle du thermostat?',
  },
  modeSettingsSpecificAlert: {
    message:
      'Êtes-vous sûr de vouloir désactiver la règle du thermostat? Tous les modes et les programmes horaires seront désactivés.',
  },
};
