/*
 * Carries the Spanish texts of a home-care service that watches movement, time spent in a room and
 * room temperature, and alerts relatives when something departs from routine. The groups follow
 * the user's path: enabling the service, setting up and editing rules, then reading and confirming
 * the alerts those rules raise. In alarms are the list and the event sentences, while alarm covers
 * a single alert, split into its unresolved and resolved states. Event sentences contain named
 * placeholders to be filled with readings, times and names; the rest is mostly fixed wording. The
 * English table serves purely as a type.
 */
import type { aubrel as english } from '../../en/screens/aubrel';
import type { Some } from '../../types';

/**
 * Units decide which values fit a sentence. With limits 18 and 24 and a reading of 26,
 * alarmTemperatureDetails reads (18-24℃) and 26℃, so numbers go in without a unit. Hours and
 * minutes without movement have separate keys because the unit is in the text, whereas
 * roomOccupancyTime needs a value with its own unit, such as 30 min. temperature.screenTitle is an
 * object with edit and add, not a string. Lowercase confirmedByYou fits inside the resolvedBy
 * sentence; the capitalised one stands alone. The long description appears in enableService and
 * infoPage, and the three confirmation actions also appear twice, so edit both copies.
 */
export const aubrel: Some<typeof english> = {
  details: {
    screenTitle: 'Aubrel',
    servicesSectionTitle: 'Servicios',
    otherSettingsSectionTitle: 'Otros ajustes',
    servicesSectionDescription:
      'Puedes configurar varios servicios Aubrel que te permiten cuidar de tus seres queridos en el lugar.',
    disableServiceButtonLabel: 'Desactivar servicio',
    alarmsSectionTitle: 'Registro de alertas',
    alarmsLabel: 'Alertas',
    userSectionTitle: 'Datos del usuario',
    userNameItemLabel: 'Nombre',
    userPhoneItemLabel: 'Teléfono',
    alarmsSectionDescription:
      'Un usuario debe confirmar todas las alertas.\nNo se generarán nuevas alertas del mismo servicio (regla) mientras haya una alerta activa.',
    serviceActivityLabel: 'Registro de actividad del servicio',
    services: {
      lackOfMovement: 'Falta de movimiento',
      roomOccupancy: 'Tiempo en la habitación',
      roomTemperature: 'Temperatura de la habitación',
    },
    otherSettings: {
      relatives: 'Familiares',
      messages: 'Mensajes',
    },
  },
  enableService: {
    screenTitle: 'Aubrel',
    enableServiceButtonLabel: 'Activar servicio',
    description:
      'Aubrel ayuda a las personas a vivir seguras en casa durante más tiempo.\n\nTú creas reglas de movimiento, de tiempo en una habitación y de temperatura de la habitación. Si algo se aparta de la rutina normal, los familiares reciben un aviso en la aplicación.\n\nLos sensores de seguridad de la casa también pueden avisar de incendios y fugas de agua.\n\nCon una cerradura digital, la atención domiciliaria y otros proveedores pueden entrar sin llave.',
    checkboxLabel: 'Acepto <link>las condiciones del servicio</link>',
    phone: 'Teléfono',
    phonePrefix: 'Prefijo del país',
    userName: 'Nombre del usuario',
    userNameSectionTitle: 'Nombre del usuario',
    subscriptionDetails: {
      monthlySubscription: 'Suscripción mensual',
      taxIncluded: 'IVA incluido',
    },
  },
  temperature: {
    overview: {
      screenTitle: 'Temperatura',
      alertsSectionTitle: 'Alertas',
      addAlertItemLabel: 'Agregar nueva alerta',
      description: 'Recibe una alerta cuando la temperatura de una habitación baje o suba demasiado.',
    },
    settingUpSectionTitle: 'Configurar alerta de temperatura',
    settingUpSectionDescription: 'Da un nombre a la alerta y establece un límite inferior, un límite superior o ambos.',
    dateSelectionSectionDescription: 'Elige los días en que se debe aplicar la regla:',
    temperatureAlertSectionDescription: 'Establece los límites de temperatura que deben generar una alerta:',
    addTemperatureAlertItem: 'Agregar alerta de temperatura',
    alertNameInputPlaceholder: 'Nombre de la alerta',
    lowerLimitSectionTitle: 'Límite inferior',
    upperLimitSectionTitle: 'Límite superior',
    upperLimitItemLabel: 'Límite superior',
    lowerLimitItemLabel: 'Límite inferior',
    enableItemLabel: 'Activado',
    addRoomsSectionTitle: 'Establecer los dispositivos de temperatura',
    upperLimitValueItemLabel: 'Valor de temperatura',
    lowerLimitValueItemLabel: 'Valor de temperatura',
    addRoomsSectionDescription: 'Ten en cuenta que los dispositivos sin conexión no se pueden editar',
    screenTitle: {
      edit: 'Editar alerta de temperatura',
      add: 'Agregar alerta de temperatura',
    },
    editService: {
      screenTitle: 'Editar alerta de temperatura',
      timeSettingSectionTitle: 'Ajustes de tiempo',
      temperatureAlertsSectionTitle: 'Alertas de temperatura',
      addTemperatureAlertItem: 'Agregar alerta de temperatura',
    },
    deleteLastRangeAlert: {
      title: 'Borrar regla de temperatura',
      message:
        'Si borras la última alerta de temperatura, la regla de temperatura se borrará automáticamente. ¿Quieres continuar y borrar la regla de temperatura?',
    },
  },
  movement: {
    days: {
      screenTitle: 'Alerta de falta de movimiento',
      settingUpSectionTitle: 'Configurar alerta de falta de movimiento',
      settingUpSectionDescription:
        'Recibe una alerta cuando no se haya detectado movimiento en la casa durante un tiempo. Empieza por dar un nombre a la alerta.',
      dateSelectionSectionDescription: 'Elige los días en que se debe aplicar la regla:',
      alertNameInputPlaceholder: 'Nombre de la alerta',
    },
    time: {
      screenTitle: 'Alerta de falta de movimiento',
      timeSettingsSectionTitle: 'Ajustes de tiempo',
      timeSettingsSectionDescription:
        'Por la noche es normal que haya poco o ningún movimiento. Define aquí el periodo en el que no recibirás avisos.',
      notificationSettingsSectionDescription:
        'Selecciona cuánto tiempo debe pasar sin ningún movimiento antes de que se envíe una notificación.',
      notificationSettingsSectionTitle: 'Ajustes de notificaciones',
      bedTimeItemLabel: 'Hora de acostarse',
      wakeTimeItemLabel: 'Hora de levantarse',
      lackOfMovementPeriodItemLabel: 'Periodo sin movimiento',
    },
    rooms: {
      screenTitle: 'Alerta de falta de movimiento',
      monitoringSectionTitle: '¿Qué habitaciones se deben supervisar?',
      monitoringSectionDescription:
        'Selecciona los dispositivos que deben supervisar el movimiento. Un dispositivo debe estar en línea para poder agregarse.',
    },
    editRule: {
      screenTitle: 'Editar alerta',
      timeSettingsSectionTitle: 'Ajustes de tiempo',
      notificationSettingsSectionTitle: 'Ajustes de notificaciones',
      bedTimeItemLabel: 'Hora de acostarse',
      wakeTimeItemLabel: 'Hora de levantarse',
      lackOfMovementPeriodItemLabel: 'Periodo sin movimiento',
      monitoringSectionTitle: '¿Qué habitaciones se deben supervisar?',
      alertNameInputPlaceholder: 'Nombre de la alerta',
    },
    screenTitle: 'Falta de movimiento',
    overview: {
      description:
        'Las alertas de falta de movimiento te avisan cuando el usuario no se ha movido durante un periodo definido en la zona elegida de la casa.',
      alertsSectionTitle: 'Alertas',
      screenTitle: 'Falta de movimiento',
      addAlertItemLabel: 'Agregar nueva alerta',
    },
  },
  bathroomTime: {
    screenTitle: 'Tiempo en el baño',
    settingUpSectionTitle: 'Configurar alerta de tiempo en el baño',
    settingUpSectionDescription: 'Recibe una alerta cuando alguien permanezca en el baño más tiempo de lo habitual.',
    dateSelectionSectionDescription: 'Elige los días en que se debe aplicar la regla:',
    timeInRoomSectionDescription:
      'Selecciona cuánto tiempo puede permanecer alguien en el baño antes de que se envíe una notificación.',
    timeInRoomItemLabel: 'Tiempo en el baño',
    monitoringSectionTitle: '¿Qué habitaciones se deben supervisar?',
    monitoringSectionDescription: 'Selecciona los dispositivos que deben supervisar el movimiento.',
    editService: {
      monitoringSectionTitle: '¿Qué habitaciones se deben supervisar?',
      timeSettingSectionTitle: 'Ajustes de tiempo',
      timeInRoomItemLabel: 'Tiempo en el baño',
      screenTitle: 'Editar alerta',
    },
  },
  deleteRuleAlertTitle: 'Borrar regla',
  deleteRuleAlertDescription: '¿Estás seguro de que deseas borrar la regla: %{name}?',
  alarms: {
    detailsHeader: 'Detalles de la alerta',
    noAlarms: 'No hay alertas',
    showOnlyUnresolvedSwitchLabel: 'Mostrar solo las alertas activas',
    detailsButtonLabel: 'Detalles',
    resolveButtonLabel: 'Confirmar',
    minutes: '%{value} minutos',
    hours: '%{value} horas',
    active: 'Activas',
    resolved: 'Confirmadas',
    screenTitle: 'Alertas de Aubrel',
    eventList: {
      resolvedBy: 'Confirmada por %{resolvedBy} a las %{resolvedAt}',
      resolvedByYou: 'Confirmada por ti',
      markAsResolved: 'Confirmar',
      alarmTemperatureDetails:
        'La temperatura ha superado los límites definidos (%{minTemperature}-%{maxTemperature}℃) y ha alcanzado %{temperatureReached}℃',
      alarmRoomOccupancyDetails:
        'La persona no ha salido de la habitación en el tiempo especificado de %{roomOccupancyTime}.\nÚltimo movimiento registrado: %{lastMovement}.',
      alarmMovementDetails:
        'No se ha detectado movimiento en las últimas %{noMovementPeriod} horas.\nÚltimo movimiento registrado: %{lastMovement}.',
      alarmReachedLowerTemperatureDetails:
        'La temperatura ha alcanzado el límite inferior definido de %{minTemperature}℃',
      alarmExceedLowerTemperatureDetails:
        'La temperatura ha bajado del límite inferior definido (%{minTemperature}℃) y ha alcanzado %{temperatureReached}℃',
      alarmExceedUpperTemperatureDetails:
        'La temperatura ha superado el límite superior definido (%{maxTemperature}℃) y ha alcanzado %{temperatureReached}℃',
      alarmReachedUpperTemperatureDetails:
        'La temperatura ha alcanzado el límite superior definido de %{maxTemperature}℃',
      alarmReachedTemperatureDetails:
        'La temperatura ha llegado a los límites definidos (%{minTemperature}-%{maxTemperature}℃) y ha alcanzado %{temperatureReached}℃',
      alarmMovementMinutesDetails:
        'No se ha detectado movimiento en los últimos %{noMovementPeriod} minutos.\nÚltimo movimiento registrado: %{lastMovement}.',
      alertType: 'Tipo de alerta: %{type}',
      userName: 'Nombre del usuario: %{userName}',
      address: 'Dirección: %{address}',
      confirmedByYou: 'ti',
    },
    type: {
      movement: 'Alerta de falta de movimiento',
      temperature: 'Alerta de temperatura',
      roomOccupancy: 'Alerta de ocupación de la habitación',
    },
    timePeriod: {
      hours: '%{value} h',
      minutes: '%{value} min',
    },
  },
  noDevicesAssignedToRoomsAlert: {
    title: 'Asigna dispositivos a habitaciones',
    description: 'Para usar esta regla, necesitas sensores de movimiento agregados a una habitación.',
  },
  roomOccupancy: {
    overview: {
      screenTitle: 'Tiempo en la habitación',
      description: 'Recibe una alerta cuando alguien permanezca en una habitación más tiempo del que has establecido.',
      alertsSectionTitle: 'Alertas',
      addAlertItemLabel: 'Agregar nueva alerta',
    },
    setup: {
      screenTitle: 'Alerta de tiempo en la habitación',
      settingUpSectionTitle: 'Configurar alerta de permanencia en la habitación',
      settingUpSectionDescription: 'Da un nombre a la alerta y selecciona la habitación que se debe supervisar.',
      alertNameInputPlaceholder: 'Nombre de la alerta',
      roomItemLabel: 'Habitación',
      timeInRoomItemLabel: 'Tiempo de permanencia en la habitación',
      timeInRoomSectionDescription:
        'Define cuánto tiempo debe pasar antes de que se envíe una notificación si alguien no sale de la habitación. El sistema reinicia el tiempo después de cada movimiento.',
    },
    roomSelection: {
      screenTitle: 'Seleccionar habitación',
    },
    insideDevices: {
      devicesSectionTitle: '¿Qué dispositivos deben supervisar el movimiento en la habitación?',
      devicesSectionDescription:
        'Selecciona los dispositivos que deben supervisar el movimiento dentro de la habitación. Se necesita al menos un sensor.',
    },
    outsideDevices: {
      devicesSectionDescription:
        'Decide qué dispositivos deben supervisar el movimiento fuera de la habitación. Sus movimientos se seguirán cuando la persona entre en la habitación, para comprobar si ha salido de ella. Se necesita al menos un sensor.',
      devicesSectionTitle: '¿Qué dispositivos fuera de la habitación indicada deben formar parte de la supervisión?',
      noDevicesAlertDescription:
        'Esta regla requiere que tengas algún dispositivo fuera de la habitación que quieres supervisar.\nAhora mismo no hay dispositivos instalados en otras habitaciones, por lo que esta regla no se puede crear.',
      noDevicesAlertTitle: 'No se han encontrado dispositivos fuera',
    },
    editRule: {
      screenTitle: 'Editar alerta',
      alertNameInputPlaceholder: 'Nombre de la alerta',
      timeSettingSectionTitle: 'Tiempo de permanencia en una habitación',
      timeInRoomItemLabel: 'Tiempo en la habitación',
      insideDevicesSectionTitle: 'Sensores de movimiento dentro de la habitación',
      insideDevicesItemLabel: 'Gestionar dispositivos',
      outsideDevicesItemLabel: 'Gestionar dispositivos',
      outsideDevicesSectionTitle: 'Sensores de movimiento fuera de la habitación',
    },
  },
  alarm: {
    information: {
      title: 'Información de la alerta',
      status: 'Estado',
      alarmTriggered: 'Ha saltado la alarma',
      user: 'Usuario',
      address: 'Dirección',
      unresolved: 'Sin confirmar',
    },
    unresolved: {
      callUser: 'Llamar al usuario',
      confirmAlarm: {
        title: 'Confirmar alarma',
        label: 'Acción',
        commentPlaceholder: 'Comentario',
        action: {
          allOk: 'Todo bien',
          calledEmergencyService: 'Se ha llamado al servicio de emergencias',
          noContactWithUser: 'Sin contacto con el usuario',
        },
      },
    },
    resolved: {
      confirmationData: {
        title: 'Datos de la confirmación',
        resolvedBy: 'Confirmada por',
        comment: 'Comentario',
        resolvedAt: 'Fecha de confirmación',
        confirmedByYou: 'Ti',
        action: {
          label: 'Acción',
          allOk: 'Todo bien',
          calledEmergencyService: 'Se ha llamado al servicio de emergencias',
          noContactWithUser: 'Sin contacto con el usuario',
        },
      },
    },
  },
  infoPage: {
    screenTitle: 'Aubrel',
    description:
      'Aubrel ayuda a las personas a vivir seguras en casa durante más tiempo.\n\nTú creas reglas de movimiento, de tiempo en una habitación y de temperatura de la habitación. Si algo se aparta de la rutina normal, los familiares reciben un aviso en la aplicación.\n\nLos sensores de seguridad de la casa también pueden avisar de incendios y fugas de agua.\n\nCon una cerradura digital, la atención domiciliaria y otros proveedores pueden entrar sin llave.',
  },
  activityLog: {
    eventTitle: {
      activated: 'Aubrel activado',
      deactivated: 'Aubrel desactivado',
    },
    screenTitle: 'Registro de actividad',
    noActivityPlaceholder: 'No hay actividad',
  },
};
