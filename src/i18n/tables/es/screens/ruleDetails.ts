import type { ruleDetails as english } from '../../en/screens/ruleDetails';
import type { Some } from '../../types';

export const ruleDetails: Some<typeof english> = {
  ruleSettingsScreenTitle: 'Ajustes de la regla',
  screenHeader: 'Detalles de la regla',
  desiredTemperature: 'Temperatura deseada',
  heatingAction: 'Calefacción',
  coolingAction: 'Refrigeración',
  energySaveMode: 'Modo de ahorro de energía',
  quickCooling: 'Enfriamiento rápido',
  actionType: 'Tipo de acción',
  status: 'Estado',
  activated: 'Activada',
  inactive: 'Inactiva',
  comfortMode: 'Modo confort',
  regularMode: 'Modo normal',
  timePrograms: {
    label: 'Programas horarios',
    addProgram: 'Agregar programa horario',
    daysOfWeek: {
      monday: 'Lunes',
      tuesday: 'Martes',
      wednesday: 'Miércoles',
      thursday: 'Jueves',
      friday: 'Viernes',
      saturday: 'Sábado',
      sunday: 'Domingo',
    },
    addNewTimeProgram: {
      header: 'Nuevo programa horario',
      description: 'Selecciona los días y las horas en que el termostato debe cambiar de modo.',
      timeInformation: 'La hora se establece en la zona horaria local del módulo central',
      textFieldLabel: 'Nombre del programa',
      saveProgram: 'Guardar programa',
      addNewAction: 'Agregar nueva acción',
      addNewActionDescription: 'Selecciona una hora y el modo que debe empezar a esa hora.',
      enabledTime: 'Hora de inicio',
      comfortMode: 'Modo confort',
      regularMode: 'Modo normal',
      energySaveMode: 'Modo de ahorro de energía',
      actionError: 'Esta hora ya se ha elegido para ese termostato.',
    },
  },
  modeSettingsGeneralAlert: {
    title: 'Desactivar regla del termostato',
    message: '¿Estás seguro de que deseas desactivar la regla del termostato?',
  },
  modeSettingsSpecificAlert: {
    message:
      '¿Estás seguro de que deseas desactivar la regla del termostato? Se desactivarán todos los modos y los programas horarios.',
  },
};
