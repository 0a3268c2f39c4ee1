/*
 * Holds the Spanish texts for alarm, device and gateway events, plus a few button labels and hints
 * used around them. An event is an object with a title, a message or both, while labels such as
 * goToLocation are plain strings, so a reader of the table has to know which form a key has. The
 * type-only import is erased on compilation, so the English table serves here only as the shape to
 * check against and is not loaded by this module. Many fault events have a partner whose key
 * starts with restore and whose text reports that the fault has ended.
 */
import type { alerts as english } from '../en/alerts';
import type { Some } from '../types';

/**
 * Names inside %{...} are filled in by key, so they must stay untranslated and spelled as the
 * caller passes them. With minTemperature 18, maxTemperature 25 and temperatureReached 27, the
 * aubrelTemperatureAlert message ends "(18-25℃) y ha alcanzado 27℃." The aubrel rule messages also
 * carry <b> tags and \n breaks, which belong to the layout and must survive rewording. Some
 * entries have one field only: dovralSmartPlugAlarm has no title and
 * restoreGenericAlarmDeviceOffline has no message. The order of title and message varies between
 * entries without effect, since they are read by name. PARCIAL, AUSENTE and NOCHE name the arming
 * modes and should stay the same across texts.
 */
export const alerts: Some<typeof english> = {
  alarmDisarmed: {
    title: 'Alarma desarmada',
    message: 'La alarma se ha desarmado.',
  },
  alarmArmed: {
    title: 'Alarma armada',
    message: 'La alarma se ha armado.',
  },
  burglaryAlarm: {
    title: 'Alarma de robo',
    message: 'Ha saltado la alarma de robo.',
  },
  fireAlarm: {
    title: 'Alarma de humo',
    message: 'Ha saltado la alarma de humo/calor.',
  },
  sabotageAlarm: {
    title: 'Alarma de sabotaje',
    message:
      'Ha saltado la alarma de sabotaje. Esto se debe a que (1) el sensor ha sufrido algún daño o (2) la tapa está suelta o se ha retirado. Revisa tu dispositivo.',
  },
  floodAlarm: {
    title: 'Alarma de agua',
    message: 'Se ha activado la alarma de agua. Comprueba qué ocurre.',
  },
  gatewayOffline: {
    title: 'Módulo central sin conexión',
    message: 'Comprueba que el módulo central esté conectado a la corriente y tenga conexión a internet.',
  },
  deviceOffline: {
    title: 'Pérdida de comunicación',
    message: 'Tu enchufe inteligente DOVRAL ha detectado un evento no deseado. Revisa el aparato que está conectado.',
  },
  goToLocation: 'Ir al lugar',
  doorLockUnlocked: {
    title: 'Puerta desbloqueada',
    message: 'La cerradura se ha desbloqueado.',
  },
  doorLockLocked: {
    title: 'Puerta bloqueada',
    message: 'La cerradura se ha bloqueado.',
  },
  arcCallInfo: 'Si el servicio de central de alarmas está activado, llamarán a las personas de contacto registradas.',
  gatewayLowBattery: {
    title: 'Batería baja del módulo central',
    message: 'La batería del módulo central está baja.',
  },
  userLocationChanged: {
    title: 'Acceso modificado',
    message: 'Tu acceso al lugar ha cambiado.',
  },
  userLocationDeleted: {
    message: 'Se ha retirado tu acceso al lugar.',
    title: 'Acceso retirado',
  },
  gatewayNoPowerSupply: {
    title: 'Fallo de corriente del módulo central',
    message: 'El módulo central se ha quedado sin corriente. Comprueba la alimentación.',
  },
  restoreGatewayNoPowerSupply: {
    title: 'Corriente restablecida en el módulo central',
    message: 'El módulo central vuelve a tener corriente.',
  },
  partlyArmed: {
    title: 'Alarma armada - PARCIAL',
    message: 'La alarma se ha armado en modo PARCIAL.',
  },
  awayArmed: {
    message: 'La alarma se ha armado en modo AUSENTE.',
    title: 'Alarma armada - AUSENTE',
  },
  nightArmed: {
    message: 'La alarma se ha armado en modo NOCHE.',
    title: 'Alarma armada - NOCHE',
  },
  gatewayOnline: {
    title: 'Módulo central en línea',
    message: 'El módulo central está en línea.',
  },
  restoreGatewayOffline: {
    message: 'El módulo central vuelve a estar en línea.',
    title: 'Módulo central de nuevo en línea',
  },
  restoreGatewayLowBattery: {
    title: 'Batería del módulo central de nuevo normal',
    message: 'La batería del módulo central ya no está baja.',
  },
  doorLockFailedToLock: {
    title: 'No se ha podido bloquear la puerta',
    message: 'No se ha podido bloquear la puerta',
  },
  alarmPowerFailure: {
    title: 'Fallo de corriente',
    message: 'El dispositivo se ha quedado sin corriente. Comprueba la alimentación.',
  },
  dovralSmartPlugAlarm: {
    message: 'Tu enchufe inteligente DOVRAL ha detectado un evento no deseado. Revisa el aparato que está conectado.',
  },
  restoreAlarmPowerFailure: {
    title: 'Corriente restablecida',
    message: 'El dispositivo vuelve a tener corriente.',
  },
  alarmOvercurrent: {
    title: 'Alarma de sobrecarga',
    message: 'El aparato conectado consume más energía de la que admite el dispositivo. Revisa el aparato.',
  },
  restoreAlarmOvercurrent: {
    title: 'Sobrecarga terminada',
    message: 'El consumo vuelve a estar dentro del límite del dispositivo.',
  },
  overtemperature: {
    title: 'Temperatura interna demasiado alta',
    message:
      'La temperatura dentro del dispositivo es demasiado alta. Revisa el dispositivo y el aparato conectado a él.',
  },
  restoreOvertemperature: {
    title: 'Temperatura interna de nuevo normal',
    message: 'La temperatura dentro del dispositivo vuelve a ser normal.',
  },
  lowconsumption: {
    title: '¡Aviso de energía! Sin consumo',
    message: 'El aparato conectado no consume energía. Comprueba que esté encendido y funcione.',
  },
  restoreLowconsumption: {
    title: 'Consumo de energía restablecido',
    message: 'El aparato conectado vuelve a consumir energía.',
  },
  highconsumption: {
    title: 'Se ha detectado un consumo anómalo',
    message: 'El aparato conectado consume más energía de lo normal. Revisa el aparato.',
  },
  restoreHighconsumption: {
    title: 'Consumo de nuevo normal',
    message: 'El consumo del aparato conectado vuelve a ser normal.',
  },
  restoreDeviceOffline: {
    title: 'Comunicación restablecida',
    message: 'El dispositivo vuelve a comunicarse.',
  },
  doorLockTampered: {
    title: 'Alarma de sabotaje de la cerradura',
    message: 'La cerradura ha comunicado una alarma. Revisa el dispositivo lo antes posible.',
  },
  doorLockLowBattery: {
    title: 'Batería baja de la cerradura',
    message: 'La cerradura indica batería baja. Cambia las pilas.',
  },
  alarmFrost: {
    title: 'Aviso de helada',
    message: 'Se ha detectado una temperatura baja',
  },
  airQualityAlert: {
    title: 'Aviso de calidad del aire',
    message: 'Se ha detectado mala calidad del aire. Ventila la habitación.',
  },
  sosAlert: {
    title: 'Alerta SOS',
    message: 'Se ha pulsado el botón SOS.',
  },
  assistanceAlert: {
    title: 'Alerta de asistencia',
    message: 'Ponte en contacto con el usuario del botón SOS.',
  },
  panicAlert: {
    message: 'Alerta SOS',
    title: 'Alerta SOS',
  },
  gatewayUsingGsm: {
    message: 'Tu módulo central está usando GSM. Conéctalo a la red WiFi.',
    title: 'Módulo central con GSM',
  },
  goToGatewaySettings: 'Ir a los ajustes del módulo central',
  gatewaySabotage: {
    title: 'Alarma de sabotaje',
    message: 'Se ha detectado sabotaje en el módulo central. Revisa el módulo central y el soporte de seguridad.',
  },
  iasZoneError: {
    title: 'Zonas abiertas',
    message: 'La alarma no se ha podido armar porque hay una o más zonas abiertas.',
  },
  restoreGatewaySabotage: {
    title: 'Fin del sabotaje del módulo central',
    message: 'El módulo central ya no comunica sabotaje.',
  },
  gasAlarm: {
    title: 'Alarma de gas',
    message: 'Ha saltado una alarma de gas.',
  },
  maintenanceModeActivated: {
    message: 'El sistema de alarma se ha puesto en modo de mantenimiento.',
    title: 'Modo de mantenimiento activado',
  },
  deviceLowBattery: {
    title: 'Batería baja',
    message: 'El dispositivo indica batería baja. Cambia las pilas.',
  },
  restoreDeviceLowBattery: {
    title: 'Batería de nuevo normal',
    message: 'La batería del dispositivo ya no está baja.',
  },
  genericAlarmDeviceOffline: {
    title: 'El dispositivo está sin conexión',
    message: 'El dispositivo está sin conexión. Revisa tu dispositivo.',
  },
  restoreGenericAlarmDeviceOffline: {
    title: 'El dispositivo está en línea',
  },
  localAlarm: {
    title: 'Ha saltado una alarma local',
    message: 'Ha saltado una alarma local. Comprueba el lugar.',
  },
  armFailed: {
    message: 'No se puede armar. Al menos uno de los dispositivos está activo o abierto.',
    title: 'Error al armar',
  },
  sendNotifyEmail: 'Enviar correo de notificación',
  restoreFireAlarm: {
    title: 'Fin de la alarma de humo',
    message: 'La alarma de humo/calor ya no está activa.',
  },
  restoreFloodAlarm: {
    title: 'Fin de la alarma de agua',
    message: 'La alarma de agua ya no está activa.',
  },
  aubrelMovementAlert: {
    title: 'Falta de movimiento',
    message:
      '<b>%{ruleName}</b>\nNo se ha detectado movimiento en un periodo de %{noMovementPeriod}.\nÚltimo movimiento registrado: %{lastMovement}.',
  },
  aubrelRoomOccupancyAlert: {
    title: 'Ocupación de la habitación',
    message:
      '<b>%{ruleName}</b>\nLa persona no ha salido de la habitación en el tiempo especificado de %{roomOccupancyTime}.\nÚltimo movimiento registrado: %{lastMovement}.',
  },
  aubrelTemperatureAlert: {
    title: 'Temperatura',
    message:
      '<b>%{ruleName}</b>\nLa temperatura ha superado los límites definidos (%{minTemperature}-%{maxTemperature}℃) y ha alcanzado %{temperatureReached}℃.',
    userName: '%{userName} (nombre del usuario)',
  },
  resolveAlarm: 'Confirmar alarma',
  aubrel: {
    callUser: 'Llamar al usuario',
    confirmAlarm: {
      title: 'Confirmar alarma',
      label: 'Acción',
      commentPlaceHolder: 'Comentario',
      action: {
        allOk: 'Todo bien',
        calledEmergencyService: 'Se ha llamado al servicio de emergencias',
        noContactWithUser: 'Sin contacto con el usuario',
      },
    },
  },
  ruleEngineDeviceOfflineAlert: {
    title: 'Alerta - Regla con dispositivos sin conexión',
    message: 'Revisa tus reglas: %{ruleNames}. Algunos dispositivos de las reglas están sin conexión.',
  },
  confirm: 'Confirmar',
  aubrelActivated: {
    message: 'El servicio Aubrel se ha activado.',
    title: 'Aubrel activado',
  },
  aubrelDeactivated: {
    message: 'El servicio Aubrel se ha desactivado.',
    title: 'Aubrel desactivado',
  },
};
