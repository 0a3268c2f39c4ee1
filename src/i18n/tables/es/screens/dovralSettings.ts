/*
 * Spanish labels for the settings of a DOVRAL smart plug, covering its name, room, thresholds and
 * consumption alert, plus a longer explanation of what the plug monitors.
 */
import type { dovralSettings as english } from '../../en/screens/dovralSettings';
import type { Some } from '../../types';

/**
 * selectedHoursValueLabel carries its own unit, so value 6 reads '6 horas', while itemLabel is the
 * bare unit. The 4, 6, 8 and 10 hours named in information.content are fixed prose, not
 * placeholders, so they do not follow any setting. The \n\n there opens a new paragraph.
 */
export const dovralSettings: Some<typeof english> = {
  deviceName: 'Nombre del dispositivo',
  roomLabel: 'Habitación',
  addRoom: 'Agregar habitación',
  deviceTypeLabel: 'Tipo de dispositivo',
  removeDevice: 'Borrar dispositivo',
  highThresholdLabel: 'Límite superior',
  lowThresholdLabel: 'Límite inferior',
  lowPeriodsAllowed: 'Periodos permitidos sin consumo',
  menuTitle: 'Alerta de consumo',
  timerLabel: 'Avisar después de',
  pickerHeaderTextIOS: 'Selecciona el número de horas',
  itemLabel: 'horas',
  selectedHoursValueLabel: '%{value} horas',
  information: {
    content:
      'El enchufe inteligente DOVRAL de Calbrok Products supervisa aparatos eléctricos como congeladores y frigoríficos.\n\nEn caso de corte de corriente o avería de los aparatos conectados mediante DOVRAL, recibirás un aviso si no se detecta consumo de energía.\nLos avisos se pueden dar a partir de unas 4, 6, 8 o 10 horas, según el aparato conectado y el tiempo de aviso elegido.\nEl enchufe inteligente DOVRAL también te avisará si el enchufe se queda sin corriente o ha perdido la conexión con el módulo central.',
    title: 'Acerca del enchufe inteligente',
  },
};
