import type { deviceDetails as english } from '../../en/screens/deviceDetails';
import type { Some } from '../../types';

export const deviceDetails: Some<typeof english> = {
  eventsHistory: 'Historial de eventos',
  currentEnergyConsumption: 'Consumo actual',
  averageConsumptionDay: 'Consumo medio de 1 día',
  averageConsumptionWeek: 'Consumo medio de 1 semana',
  temperature: 'Temperatura',
  humidity: 'Humedad',
  batteryStatus: {
    '0': 'Estado de la batería',
    ok: 'Correcta',
    low: 'Baja',
    defect: 'Defectuosa',
    unknown: 'Desconocida',
  },
  batteryLow: 'Batería baja',
  batteryUnknown: 'Estado de la batería desconocido',
  batteryOk: 'Batería correcta',
  demand: 'Consumo',
  status: 'Estado',
  consumption: 'Consumo total',
  battery: 'Batería',
  acMains: 'Red eléctrica',
  currentState: 'Estado actual',
  last24HoursOfPowerConsumption: 'Consumo de energía de las últimas 24 horas',
  doorLock: {
    accessManagement: {
      screenTitle: 'Gestión de accesos',
      doorCodeSectionTitle: 'Código de puerta',
      createDoorCode: 'Crear código de puerta',
      editDoorCode: 'Cambiar código de puerta',
      deleteDoorCode: 'Borrar código de puerta',
      keyTagSectionTitle: 'Etiqueta de acceso',
      createKeyTag: 'Agregar etiqueta de acceso',
      deleteKeyTag: 'Borrar etiqueta de acceso',
      manageUserAccessScreenTitle: 'Gestionar acceso',
      deleteKeyTagConfirmationAlert: {
        title: 'Borrar etiqueta de acceso',
        message: '¿Estás seguro de que deseas borrar esta etiqueta de acceso?',
      },
      deleteDoorCodeConfirmationAlert: {
        message: '¿Estás seguro de que deseas borrar este código de puerta?',
        title: 'Borrar código de puerta',
      },
      doorCodeLabel: 'Código de puerta',
      confirmDoorCodeLabel: 'Confirmar código de puerta',
      sendEmailInvitationLabel: 'Enviar invitación por correo',
      emailInvitationDoorCodeDescription:
        'Se enviará un correo electrónico con información al usuario que tenga acceso a la cerradura.',
      emailInvitationKeyTagDescription:
        'El usuario recibirá un correo electrónico con información sobre el acceso a la cerradura.',
      keyTagLabel: 'Etiqueta de acceso',
      keyTagScanner: {
        keyTagAddedMessage: 'La etiqueta de acceso se ha agregado correctamente.',
        scanning: 'Escaneando...',
        keyTagAddedTitle: 'Listo',
        scanningInstruction: 'Acerca la etiqueta de acceso a la cerradura.',
        scanningTitle: 'Escaneando...',
        startScanningTitle: 'Agregar etiqueta de acceso',
        startScanningMessage: 'Pulsa el botón de abajo para empezar a escanear.',
      },
      doorCodeCreated: 'El código de puerta se ha creado.',
      doorCodeUpdated: 'El código de puerta se ha cambiado.',
      doorCodeDeleted: 'El código de puerta se ha borrado.',
      keyTagDeleted: 'La etiqueta de acceso se ha borrado.',
      accessDisarmsSectionTitle: 'Sistema de alarma',
      accessDisarmsLocationSwitch: 'El acceso desarma la alarma',
      changesSavedSuccessMessage: 'Los cambios se han guardado.',
      sectionInfoTitle: 'El acceso desarma la alarma',
      sectionInfoDescription:
        'Esta función desactiva la alarma, en cualquier modo armado, cuando el usuario usa su acceso a la puerta.\nEl usuario registrado con este acceso a la puerta también debe tener un PIN de alarma válido en el mismo lugar. Si el PIN de alarma no es válido, la alarma no se desarmará.\n',
      appUsersTabTitle: 'Usuarios de la app',
      guestsTabTitle: 'Invitados',
      accessDisarmsLocationNoAlarmPinInfo:
        'La función no se puede activar porque el PIN de alarma de este usuario no está registrado.',
      fingerprintSectionTitle: 'Huella dactilar',
      fingerprintDeleted: 'La huella dactilar se ha borrado.',
      fingerprintLabel: 'Huella dactilar',
      createFingerprint: 'Agregar huella dactilar',
      serviceUnavailableAlert: {
        title: 'No disponible',
        message: 'Este servicio estará disponible próximamente.',
      },
      cannotAssignTemporaryAccess:
        'Los dos primeros códigos creados serán los códigos maestros de la cerradura y no se pueden borrar. Crea un código de puerta para un administrador o propietario antes de crear usuarios invitados.',
      accessDisarmsLocationNoDoorAccessInfo:
        'La función no se puede activar porque no se ha creado un acceso a la puerta al usuario.',
      fingerprintScanner: {
        startScanningTitle: 'Agregar huella dactilar',
        startScanningMessage: 'Pulsa el botón de abajo para empezar a escanear.',
        scanningTitle: 'Escaneando...',
        scanningInstruction:
          'Coloca el dedo en el escáner.\n\nCuando la cerradura emita un pitido, levanta el dedo y vuelve a colocarlo en el escáner. Cuando vuelva a emitir un pitido, levanta el dedo y colócalo de nuevo.\n\nOirás entonces un pitido largo que indica que la huella se ha aceptado.',
        fingerprintAddedMessage: 'La huella dactilar se ha agregado correctamente.',
        fingerprintAddedTitle: 'Listo',
      },
      deleteFingerprintConfirmationAlert: {
        title: 'Borrar huella dactilar',
        message: '¿Estás seguro de que deseas borrar esta huella dactilar?',
      },
      deleteFingerprint: 'Borrar huella dactilar',
      deleteCommandConfirmationAlert: {
        message: '¿Estás seguro de que deseas borrar este comando?',
        title: 'Borrar comando',
      },
      deleteOneTimePasswordConfirmationAlert: {
        message: '¿Estás seguro de que deseas borrar esta contraseña de un solo uso?',
        title: 'Borrar contraseña de un solo uso',
      },
      deleteDigitalKeyPasswordConfirmationAlert: {
        message: '¿Estás seguro de que deseas borrar esta llave digital?',
        title: 'Borrar llave digital',
      },
      appUsersList: {
        emptyListPlaceholder: 'No hay usuarios de la aplicación en este lugar.',
      },
      emailFieldLabel: 'Correo electrónico',
      guestUserEmailDescription:
        'Se enviará al usuario invitado un correo electrónico con la dirección, el nombre del dispositivo, el código de puerta y el periodo de validez.',
    },
    settings: {
      doorLockSettingsSectionTitle: 'Ajustes de la cerradura',
      partOfAlarmSystemOptionLabel: 'Parte del sistema de alarma',
      volume: {
        label: 'Volumen',
        low: 'Bajo',
        silent: 'Silencio',
        high: 'Alto',
        normal: 'Normal',
      },
      languageOptionLabel: 'Idioma',
      autoLockTypeSectionTitle: 'Bloqueo automático',
      autoLockWhenDoorClosedOptionLabel: 'Bloqueo automático',
      autoLockTimeSetting1Label: 'Bloqueo automático por tiempo (1)',
      autoLockTimeSetting2Label: 'Bloqueo automático por tiempo (2)',
      autoLockOnTimeSectionTitle: 'Bloqueo automático por tiempo',
      unlockFromAppRequirementsSectionTitle: 'Desbloqueo desde la aplicación',
      doorCodeRequiredSettingLabel: 'Exigir código de puerta',
      autoLockTimeSetting3Label: 'Bloqueo automático por tiempo (3)',
      autoLockTimeNotSetPlaceholder: 'Sin establecer',
      advancedSettingsPlaceholder: 'Estas funciones estarán disponibles próximamente.',
      timeoutErrorMessage: 'Los ajustes de la cerradura no están disponibles en este momento. Inténtalo más tarde.',
      hingeDirection: {
        label: 'Lado de las bisagras',
        left: 'Izquierda',
        right: 'Derecha',
        screenTitle: 'Lado de las bisagras',
        confirmationDialog: {
          title: 'Cambiar el lado de las bisagras',
          message: 'El lado de las bisagras se detecta automáticamente. ¿Estás seguro de que deseas cambiarlo?',
        },
        currentlySetDirectionDescription: 'Las bisagras de la puerta están en este lado:',
        viewPointInfo: 'Visto desde fuera.',
        switchLabel: {
          left: 'Izquierda',
          right: 'Derecha',
        },
      },
      masterCodeSectionTitle: 'Código maestro',
      showMasterCodeLabel: 'Mostrar código maestro',
      masterCodeCanUnlockDoorLabel: 'El código maestro abre la puerta',
      autoLockAwayModeOptionLabel: 'Modo ausente',
      relockTypeSectionTitle: 'Rebloqueo',
      relockOptionLabel: 'Rebloqueo automático',
      rulesSectionTitle: 'Reglas de la cerradura',
      addRuleItemLabel: 'Agregar regla de cerradura',
      masterPinSettingLabel: 'El código maestro abre la puerta',
      masterPinSectionTitle: 'Código maestro',
    },
    showMoreEventsButtonLabel: 'Mostrar más',
    accessActivity: {
      screenTitle: 'Actividad de accesos',
      apartmentBuildingMemberDisplayName: 'Residente',
    },
    enterDoorCodeDialogTitle: 'Introduce tu código de puerta',
    secureLock: {
      leftSideText: 'Modo',
      rightSideText: 'seguro',
    },
  },
  lastEventsSectionTitle: 'Últimos eventos',
  deviceSettingsScreenTitle: 'Ajustes del dispositivo',
  advancedSettingsTabTitle: 'Avanzado',
  generalSettingsTabTitle: 'General',
  dimmer: 'Regulador',
  colorTemperature: 'Temperatura de color',
  reactions: {
    title: 'Reacciones de alarma',
    awayArm: 'Ausente',
    nightArm: 'Noche',
    exitOrEntryLabel: 'Entrada/Salida',
    followerLabel: 'De paso',
    normalLabel: 'Normal',
    partlyArm: 'Parcial',
    informationDialog: {
      exitEntryLabel: 'Entrada/Salida',
      exitEntryDescription:
        'Ofrece un retardo de entrada cuando la zona se activa y el sistema está armado en modo Ausente, Noche o Parcial. El retardo de salida empieza siempre que se arma el sistema, sea cual sea el modo elegido.',
      followerLabel: 'De paso',
      followerDescription:
        'Ofrece una alarma con retardo si antes se activa una zona de entrada/salida. En caso contrario, la alarma es inmediata. Las zonas de paso se omiten automáticamente cuando antes se activa una zona de entrada/salida. Asigna este tipo a una zona que cubra un espacio como un recibidor, un vestíbulo o un pasillo por el que haya que pasar al entrar o salir (hacia o desde el teclado).',
      normalLabel: 'Normal',
      normalDescription:
        'Ofrece una alarma inmediata si la zona se activa y el sistema está armado en modo Ausente, Noche o Parcial.',
      title: 'Reacciones de alarma',
    },
    mode: {
      screenTitle: 'Reacción de alarma',
      alarmReactionAway: 'Ausente',
      alarmReactionNight: 'Noche',
      alarmReactionStay: 'Parcial',
      normalLabel: 'Normal',
      followerLabel: 'De paso',
      exitOrEntryLabel: 'Entrada/Salida',
    },
  },
  tempUpdatedLabel: 'Temperatura actualizada',
  lastActivityLabel: 'Última actividad',
  lastUpdatedLabel: 'Última actualización',
  VOCLevel: 'Calidad del aire',
  vocStates: {
    excellent: {
      label: '¡Excelente!',
      description: 'No hace falta hacer nada',
    },
    good: {
      label: 'Buena',
      description: 'Ventila como de costumbre',
    },
    poor: {
      label: 'Mala',
      description: 'Ventila bien la habitación',
    },
    veryLow: {
      label: 'Muy baja',
      description: 'La calidad del aire es muy baja. Ventila la habitación ahora.',
    },
    hazardous: {
      label: 'Peligrosa',
      description: 'El aire es peligroso. Sal de la habitación y ventílala bien.',
    },
    unknown: 'Desconocida',
    unhealthy: {
      label: 'Insalubre',
      description: 'Ventila ya y sal de la habitación',
    },
    moderate: {
      label: 'Moderada',
      description: 'Conviene ventilar',
    },
  },
  advancedSirenSettings: {
    title: 'Ajustes de la sirena',
    label: 'Volumen',
    lowLabel: 'Bajo',
    mediumLabel: 'Medio',
    highLabel: 'Alto',
    veryHighLabel: 'Muy alto',
  },
  switch: {
    unknown: 'Desconocido',
  },
  windowSensor: {
    state: {
      unknown: 'Desconocido',
    },
  },
  lastPowerFailureLabel: 'Último fallo de corriente',
  temperatureControl: 'Control de temperatura',
  elko: {
    settings: {
      nightLabel: 'Reducción nocturna',
      childLockLabel: 'Bloqueo infantil',
      frostGuardLabel: 'Antihielo',
      informationDialog: {
        nightDescription:
          'Consulta en los manuales de ELKO Super cómo establecer la temperatura de reducción después de activar esta función.\nCon el programa semanal puedes elegir periodos de reducción en intervalos de 1 hora como mínimo.\nLa «Reducción nocturna» también se puede usar durante el día, y puede haber varios periodos de reducción al día.',
        nightLabel: 'Reducción nocturna',
        frostGuardDescription:
          'De fábrica, la calefacción se pone en marcha si la temperatura baja de 10 grados. Puedes cambiarlo en el termostato.',
        frostGuardLabel: 'Antihielo',
        childLockLabel: 'Bloqueo infantil',
        childLockDescription: 'Si activas esta función, no podrás cambiar ningún ajuste en el termostato.',
      },
    },
  },
  nightLabel: 'Noche',
  frostGuardLabel: 'Antihielo',
  childLockLabel: 'Bloqueo infantil',
  energySave: 'Ahorro de energía',
  quickCooling: 'Enfriamiento rápido',
  advancedAirQualitySettings: {
    airQualityAlertSwitchLabel: 'Aviso de calidad del aire',
    frostGuardAlertSwitchLabel: 'Aviso de helada',
    informationDialog: {
      frostGuardLabel: 'Aviso de helada',
      airQualityLabel: 'Aviso de calidad del aire',
      airQualityDescription:
        'Si el ajuste está activado, se enviará una notificación cuando la calidad del aire sea baja y se recomiende ventilar. Para más información, consulta la tabla de datos de abajo.',
      frostGuardDescription:
        'Si el ajuste está activado, se enviará una notificación cuando la temperatura baje de 5 grados Celsius.',
    },
  },
  smartPlug: {
    autoOffTimeLeftInHours: 'Quedan %{hours} h %{minutes} min',
    autoOffTimeLeftInMinutes: 'Quedan %{minutes} min',
  },
  lastAlarmLabel: 'Última alarma',
  ioModule: {
    screenTitle: 'Módulo IO',
    tableRow: {
      input: 'Entrada %{input}',
      open: 'Abierto',
      closed: 'Cerrado',
    },
    usbPowerPresent: 'Alimentación USB conectada',
    output1: 'Salida 1',
    output2: 'Salida 2',
    switch: {
      on: 'Sí',
      off: 'No',
      open: 'Abrir',
      close: 'Cerrar',
    },
    outputController: {
      stateLabel: 'Estado: %{state}',
      on: 'Encendido',
      off: 'Apagado',
      unlocked: 'Desbloqueada',
      locked: 'Bloqueada',
      open: 'Abierto',
      close: 'Cerrado',
    },
  },
  sabotageLabel: 'Sabotaje',
  deviceOffline: {
    title: 'El dispositivo está sin conexión',
    description:
      '1. Comprueba si el dispositivo tiene corriente o batería.\n2. Usa un amplificador de señal para mejorar la señal.\n3. Acerca el dispositivo al módulo central.',
    supportPageDescription:
      'Pulsa el botón MÁS DETALLES para consultar la página de soporte y obtener más información.',
    moreDetailsButtonLabel: 'Más detalles',
    sectionHeader: 'Qué puedes hacer:',
    subtitle: 'El módulo central no tiene contacto con el dispositivo.',
  },
  powerConsumptionChartHeader: 'Consumo de energía',
  consumptionSince: {
    label: 'Consumo desde %{dateTime}',
    resetConfirmationAlert: {
      message:
        'El consumo desde %{dateTime} se restablecerá y empezará desde 0. ¿Estás seguro de que deseas continuar?',
      title: 'Aviso',
    },
    resetButtonLabel: 'Restablecer',
  },
  energySaveMode: 'Modo de ahorro de energía',
  initializationModal: {
    title: 'Inicialización en curso',
    status: 'Inicializando',
    description: 'El proceso de inicialización está en curso. Espera a que termine antes de usar el dispositivo.',
  },
  keychain: {
    AMSDevice: {
      title: 'Punto de acceso',
      deviceName: 'Nombre del dispositivo',
      barrierTypeLabel: 'Tipo de barrera',
      organizationProfileName: 'Organización',
      permission: 'Permiso',
      roomAndFloor: 'Habitación y piso',
      address: 'Dirección',
      lock: 'Bloquear',
      unlock: 'Desbloquear',
      addressTemplate: '%{street} %{streetNumber}\n%{postalCode} %{city}, %{country}',
      barrierType: {
        door: 'Puerta',
        gate: 'Portón',
        box: 'Buzón',
      },
      floor: 'Piso',
      room: 'Habitación',
    },
  },
  petMotion: {
    petSensitivity: {
      title: 'Sensibilidad a mascotas',
      label: 'Nivel de sensibilidad',
      informationDialog: {
        title: 'Sensibilidad a mascotas',
        description:
          'Este dispositivo tiene 4 niveles de sensibilidad. El nivel 1 es el menos sensible y es adecuado para mascotas grandes. El nivel 4 es el más sensible y es adecuado para mascotas pequeñas.',
      },
    },
    ledIndicators: {
      title: 'Indicadores LED',
      activityLed: 'LED de actividad',
      faultLed: 'LED de fallo',
    },
  },
  extensionCord: {
    titleOutlet: 'Tomas de corriente',
    titleOnfOff: 'No/Sí',
    outletStandard: 'Toma %{outletNumber}',
    outletUsb: 'Toma %{outletNumber} (USB)',
  },
  namronHeatingPanel: 'Panel calefactor Namron',
  alarmAlert: {
    burglaryAlarm: {
      title: 'Ha saltado la alarma de robo.',
    },
    waterAlarm: {
      title: 'Ha saltado la alarma de agua.',
    },
    smokeAlarm: {
      title: 'Ha saltado la alarma de humo.',
    },
    sosAlarm: {
      title: 'Ha saltado la alerta SOS.',
    },
    powerFailureAlarm: {
      title: 'Fallo de corriente.',
    },
    noConsumptionAlarm: {
      title: '¡Aviso de energía! Sin consumo.',
    },
    abnormalConsumptionAlarm: {
      title: 'Se ha detectado un consumo anómalo.',
    },
    internalTemperatureAlarm: {
      title: 'Temperatura interna demasiado alta.',
    },
    communicationLossAlarm: {
      title: 'Pérdida de comunicación.',
    },
  },
  lowBatteryAlert: {
    title: 'El dispositivo tiene la batería baja',
    message: 'Carga el dispositivo.',
  },
  sabotageAlert: {
    title: 'Sabotaje en el dispositivo',
    message: 'Ha saltado una alarma de sabotaje.',
    instruction:
      '1. Comprueba si el sensor ha sufrido algún daño\n2. Comprueba si la tapa está suelta o se ha retirado',
  },
};
