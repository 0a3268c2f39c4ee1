import type { automation as english } from '../../en/screens/automation';
import type { Some } from '../../types';

export const automation: Some<typeof english> = {
  groups: 'Grupos',
  scenes: 'Escenas',
  noRulesAddedLabel: 'No se han agregado reglas en esta vista.',
  groupsTabLabel: 'Grupos',
  scenesTabLabel: 'Escenas',
  rulesTabLabel: 'Reglas',
  noGroupsAddedLabel: 'No se han agregado grupos en esta vista.',
  noScenesAddedLabel: 'No se han agregado escenas en esta vista.',
  deleteGroupAlertTitle: 'Borrar grupo',
  deleteGroupAlertDescription:
    '¿Estás seguro de que deseas borrar el grupo %{name}? También se borrarán todas las escenas asignadas al grupo.',
  deleteSceneAlertDescription: '¿Estás seguro de que deseas borrar la escena %{name}?',
  deleteSceneAlertTitle: 'Borrar escena',
  deleteRuleAlertTitle: 'Borrar regla',
  deleteRuleAlertDescription: '¿Estás seguro de que deseas borrar la regla %{name}?',
  predefinedRulesView: 'Reglas predefinidas',
  calendarView: 'Vista de calendario',
  rulesTitle: 'Reglas activadas',
  predefinedRulesDescription: 'Usa reglas predefinidas para configurar diferentes acciones inteligentes en tu lugar.',
  ruleDeviceOffline: 'Uno de los dispositivos está sin conexión',
  groupDetails: {
    infoTabName: 'Info',
    devicesTabName: 'Dispositivos',
  },
  rules: {
    header: 'Reglas',
    alarmOn: {
      defaultRuleName: 'Control horario: armar alarma',
      ruleNameInputLabel: 'Nombre de la regla',
      timeSettingsSectionDescription: 'Selecciona la hora y los días en que se debe establecer el modo de alarma:',
      alarmModeSectionDescription: 'Selecciona el modo de alarma que se activará a la hora indicada:',
      timeItemLabel: 'Hora',
      usernameVisibleInEventsWarning:
        'Nota: El nombre del usuario que crea esta regla se verá en los eventos de alarma cuando la regla se ejecute.',
      technicianAlertTitle: 'Aviso',
      technicianAlertDescription:
        'No tienes permiso para crear esta regla.\nDebe crearla un usuario de la aplicación con el rol de administrador o propietario. Esta regla necesita un PIN de alarma válido del usuario que la crea.',
      alarmMode: {
        away: 'ausente',
        night: 'noche',
      },
    },
    alarmOff: {
      timeSettingsSectionDescription: 'Selecciona la hora y los días en que se debe desarmar la alarma:',
      defaultRuleName: 'Control horario: desarmar alarma',
      ruleNameInputLabel: 'Nombre de la regla',
      timeItemLabel: 'Hora',
      usernameVisibleInEventsWarning:
        'Nota: El nombre del usuario que crea esta regla se verá en los eventos de alarma cuando la regla se ejecute.',
      technicianAlertDescription:
        'No tienes permiso para crear esta regla.\nDebe crearla un usuario de la aplicación con el rol de administrador o propietario. Esta regla necesita un PIN de alarma válido del usuario que la crea.',
      technicianAlertTitle: 'Aviso',
    },
    doorLock: {
      defaultRuleName: 'Control horario de la cerradura',
      actionSectionDescription: 'Selecciona si la puerta se debe bloquear o desbloquear:',
      timeSettingsSectionDescription: 'Selecciona la hora y los días en que la puerta se debe bloquear o desbloquear:',
      timeItemLabel: 'Hora',
      ruleNameInputLabel: 'Nombre de la regla',
      modeItemLabel: 'Acción',
      autoLockStatusItemLabel: 'Bloqueo automático',
      ruleStatusSectionTitle: 'Estado',
      timeScheduleSectionTitle: 'Horario',
      autoLockStatusSectionTitle: 'Bloqueo automático',
      doorLockActionSectionTitle: 'Acción',
      doorLockDevicesSectionTitle: 'Dispositivos',
      ruleStatusItemLabel: 'Regla activada',
      doorLockDevicesItemLabel: 'Cerradura',
      editRuleScreenTitle: 'Editar %{ruleName}',
      autoLockItemLabel: 'Estado',
      removeRuleDescription: '¿Estás seguro de que deseas borrar la regla %{ruleName}?',
      removeRuleTitle: 'Borrar regla',
      selectDoorLockSectionDescription: 'Elige la cerradura que se debe DESBLOQUEAR o BLOQUEAR a una hora determinada:',
      warningAlertDescription:
        'Ten en cuenta que esta regla automática presupone que el módulo central tiene contacto con el dispositivo a la hora en que quieres que se ejecute.\nEs responsabilidad tuya asegurarte de ello.',
      warningAlertTitle: 'Aviso',
      lock: {
        selectDoorLockSectionDescription: 'Elige la cerradura que se debe BLOQUEAR a una hora determinada:',
      },
      unlock: {
        selectDoorLockSectionDescription: 'Elige la cerradura que se debe DESBLOQUEAR a una hora determinada:',
      },
      autoLockSectionDescription: {
        lock: 'Has decidido BLOQUEAR «%{doorLock}» a una hora determinada.\n\n¿Quieres activar a la vez la función de bloqueo automático?',
        unlock:
          'Has decidido DESBLOQUEAR «%{doorLock}» a una hora determinada.\nEl bloqueo automático se desactivará al desbloquearse, para que la puerta siga desbloqueada.\n\nTe recomendamos crear también una regla que bloquee la puerta a una hora determinada, para que no quede desbloqueada todo el día.',
      },
    },
    IOModule: {
      defaultRuleName: 'Control horario del módulo IO',
      actionSectionDescription: 'Selecciona si el dispositivo se debe bloquear o desbloquear:',
      timeSettingsSectionDescription:
        'Selecciona la hora y los días en que el dispositivo se debe bloquear o desbloquear:',
      ruleNameInputLabel: 'Nombre de la regla',
      timeItemLabel: 'Hora',
      modeItemLabel: 'Acción del módulo IO',
      actionSectionTitle: 'Acción',
      ruleStatusItemLabel: 'Regla activada',
      ruleStatusSectionTitle: 'Estado',
      timeScheduleSectionTitle: 'Horario',
      devicesSectionTitle: 'Dispositivos',
      devicesItemLabel: 'Módulo IO',
      editRuleScreenTitle: 'Editar %{ruleName}',
      removeRuleDescription: '¿Estás seguro de que deseas borrar la regla %{ruleName}?',
      removeRuleTitle: 'Borrar regla',
      selectIOModuleSectionDescription:
        'Elige el módulo IO (salida 1) que se debe DESBLOQUEAR o BLOQUEAR a una hora determinada:\n',
      externalAccessControlAlertDescription:
        'Esta regla NO se debe usar si el módulo IO está conectado a un sistema de control de accesos externo.\n\nLa regla solo funciona si el dispositivo está conectado a un cerradero eléctrico.\n\nTen en cuenta que esta regla automática presupone que el módulo central tiene contacto con el dispositivo a la hora en que quieres que se ejecute.\nEs responsabilidad tuya asegurarte de ello.',
      externalAccessControlAlertTitle: 'Aviso',
      autolockSectionTitle: 'Bloqueo automático',
      autolockStatusLabel: 'Configurar por pulso',
      autolockValueLabel: 'Tiempo de encendido',
      setOnTimeItemLabel: 'Establecer tiempo de encendido',
      lock: 'Bloquear',
      unlock: 'Desbloquear',
      open: {
        selectIOModuleSectionDescription:
          'Elige el módulo IO (salida 1) que se debe DESBLOQUEAR a una hora determinada:',
      },
      close: {
        selectIOModuleSectionDescription: 'Elige el módulo IO (salida 1) que se debe BLOQUEAR a una hora determinada:',
      },
      autoLockSectionDescription: {
        open: 'Has decidido DESBLOQUEAR «%{name}» a una hora determinada.\n\nEl bloqueo automático se desactivará para que el dispositivo siga desbloqueado.\nAdemás, conviene crear una nueva regla que bloquee el dispositivo a una hora determinada, para que no quede desbloqueado.\n\n',
        close:
          'Has decidido BLOQUEAR «%{name}» a una hora determinada.\n\nSi quieres activar a la vez la función de bloqueo automático, «Configurar por pulso» debe estar activado. Selecciona el tiempo abajo.',
      },
    },
    deviceTimeProgram: {
      ruleNameInputLabel: 'Nombre de la regla',
      defaultRuleName: 'Control horario: encender/apagar',
      timeSettingsSectionDescription:
        'Selecciona la hora y los días en que los dispositivos se deben encender o apagar:',
      timeItemLabel: 'Hora',
      selectDevicesSectionDescription: 'Elige los dispositivos que se deben ENCENDER o APAGAR a una hora determinada:',
      devicesSectionTitle: 'Dispositivos',
      timeSettingsSectionTitle: 'Horario',
      removeRuleTitle: 'Borrar regla',
      removeRuleDescription: '¿Estás seguro de que deseas borrar la regla %{ruleName}?',
      editRuleScreenTitle: 'Editar %{ruleName}',
    },
    common: {
      timeItemLabel: 'Hora',
      timezoneLabel: 'Zona horaria',
    },
    calendar: {
      screenTitle: 'Vista de calendario',
      emptyListPlaceholder: 'No hay reglas en el día seleccionado',
    },
    temperature: {
      defaultRuleName: 'Controlar temperatura',
      selectSensorDeviceDescription: 'Elige el dispositivo que debe facilitar la temperatura:',
      selectControllerDeviceDescription:
        'Elige el enchufe inteligente al que está conectado el aparato de calefacción:',
      ruleNameInputLabel: 'Nombre de la regla',
      temperatureSectionDescription: 'Selecciona la temperatura deseada a la que se apagará el aparato de calefacción:',
      temperatureItemLabel: 'Temperatura',
      ruleStatusSectionTitle: 'Estado',
      ruleStatusItemLabel: 'Regla activada',
      devicesSectionTitle: 'Dispositivos',
      temperatureSensorItemLabel: 'Sensor de temperatura',
      controllingDeviceItemLabel: 'Dispositivo de control',
      editRuleScreenTitle: 'Editar %{ruleName}',
      saveEnergyTemperatureItemLabel: 'Temperatura de ahorro de energía',
      temperatureModeItemLabel: 'Modo de ahorro de energía',
      temperatureSectionTitle: 'Temperatura',
    },
  },
  bottomSheet: {
    editRule: 'Editar regla',
    delete: 'Borrar',
    cancel: 'Cancelar',
    editGroup: 'Editar grupo',
    deleteGroup: 'Borrar grupo',
    deleteRule: 'Borrar regla',
    deleteScene: 'Borrar escena',
    editScene: 'Editar escena',
  },
  editRule: {
    ruleType: {
      header: 'Tipo de regla',
      title: 'Seleccionar tipo de regla',
      textFieldLabel: 'Tipo de regla',
    },
    chooseTemp: {
      header: 'Temperatura',
      description: 'Selecciona la temperatura para esta regla.',
    },
    chooseActionDevice: {
      description: 'Selecciona el dispositivo que esta regla debe controlar.',
      header: 'Dispositivo',
    },
    noActionDevices: 'No hay dispositivos de acción disponibles.',
    noTemperatureDevices: 'No hay dispositivos de temperatura disponibles.',
  },
  addRuleStack: {
    cancelAlertTitle: 'Dejar de agregar la regla',
    cancelAlertMessage: '¿Estás seguro de que deseas dejar de agregar la regla?',
    headerTitle: 'Agregar regla',
  },
  editRuleStack: {
    headerTitle: 'Editar regla',
  },
  desiredTemperatureSettings: {
    ruleType: {
      header: 'Tipo de regla',
      textFieldLabel: 'Tipo de regla',
      ruleNameTextFieldLabel: 'Nombre de la regla',
    },
    desiredTemperature: {
      header: 'Temperatura deseada',
      description: 'Selecciona la temperatura que quieres en la habitación.',
    },
    temperatureControllingDevice: {
      header: 'Dispositivo de control',
      description: 'Selecciona el dispositivo que debe controlar la temperatura.',
    },
    coolingDeviceLabel: 'Aparato de refrigeración',
    heatingDeviceLabel: 'Aparato de calefacción',
    ruleName: {
      header: 'Nombre de la regla',
      description: 'Da a la regla un nombre fácil de reconocer.',
    },
  },
  actionTemperatureSettings: {
    ruleType: {
      header: 'Tipo de regla',
      textFieldLabel: 'Tipo de regla',
    },
    desiredTemperature: {
      header: 'Temperatura deseada',
      description: 'Selecciona la temperatura que quieres en la habitación.',
    },
    quickCooling: 'Enfriamiento rápido',
    energySavingMode: 'Modo de ahorro de energía',
    sectionDescription: 'Selecciona cómo se debe controlar la temperatura.',
    energySavingModeDescription: 'Mantiene una temperatura más baja para ahorrar energía.',
    quickCoolingDescription: 'Baja la temperatura lo más rápido posible.',
    regularMode: 'Modo normal',
    comfortMode: 'Modo confort',
  },
  levelSlider: {
    temperatureLabel: 'Temperatura',
  },
  ruleSettings: {
    generalSettings: {
      ruleName: 'Nombre de la regla',
      deleteRule: 'Borrar regla',
      removeRuleTitle: 'Borrar regla',
      removeRuleDescription: '¿Estás seguro de que deseas eliminar esta regla?',
    },
    advancedSettings: {
      sectionHeader: 'Ajustes avanzados',
      sectionDescription: 'Selecciona cómo se debe controlar la temperatura.',
      levelSliderLabel: 'Temperatura',
      energySavingMode: 'Modo de ahorro de energía',
      energySavingModeDescription: 'Mantiene una temperatura más baja para ahorrar energía.',
      quickCooling: 'Enfriamiento rápido',
      quickCoolingDescription: 'Baja la temperatura lo más rápido posible.',
    },
  },
  groupConfiguration: {
    addGroup: {
      headerTitle: 'Agregar grupo',
      cancelAlertTitle: 'Dejar de agregar el grupo',
      cancelAlertMessage: '¿Estás seguro de que deseas dejar de agregar el grupo?',
    },
    editGroup: {
      headerTitle: 'Editar grupo',
      changeScopeTitle: 'Cambiar el alcance del grupo',
      changeScopeMessage:
        'Vas a cambiar el alcance del grupo %{name}. Si tiene escenas asignadas, asegúrate de actualizarlas después.',
    },
    groupNameTextFieldLabel: 'Nombre del grupo',
    informationText: 'Cambiar el grupo puede afectar a las escenas que ya estén asignadas a él.',
    selectedDevicesLabel: 'Dispositivos seleccionados',
    noComponentsAvailable: 'No hay dispositivos disponibles',
  },
  sceneConfiguration: {
    addScene: {
      headerTitle: 'Agregar escena',
      cancelConfirmationTitle: 'Dejar de agregar la escena',
      cancelConfirmationMessage: '¿Estás seguro de que deseas dejar de agregar la escena?',
    },
    editScene: {
      headerTitle: 'Editar escena',
    },
    sceneNameTextFieldLabel: 'Nombre de la escena',
    restoreSceneButtonLabel: 'Ejecutar escena',
    groupsSectionTitle: 'Grupos',
    globalSettingsLabel: 'Ajustes globales',
    deviceItemGroupsNumberInfo: '%{numberOfGroups} grupos',
    deviceItemStatusLabel: 'Estado',
    deviceItemBrightnessLabel: 'Regulador - valor',
    deviceItemTemperatureLabel: 'Temperatura',
    deviceItemHueLabel: 'Color',
    setValueButtonLabel: 'Establecer valor',
    addGroupListItemLabel: 'Agregar grupo',
    restoreToEditDialogTitle: 'Ejecuta la escena para editarla',
    restoreToEditDialogDescription: 'Es necesario ejecutar la escena antes de editarla.',
  },
  groupTab: {
    listActionButton: {
      onLabel: 'Sí',
      offLabel: 'No',
    },
  },
  groupSettings: {
    headerTitle: 'Ajustes del grupo',
    levelSliderLabel: 'Nivel',
    temperatureSliderLabel: 'Temperatura',
    hueSliderLabel: 'Tono',
    onButtonLabel: 'Sí',
    offButtonLabel: 'No',
    detailsInfoHeader: {
      secondaryText: '(%{devicesCount}) dispositivos',
      numberOfDevicesLabel: '(%{number}) dispositivos',
    },
  },
  deviceStatusSwitch: {
    onLabel: 'Sí',
    offLabel: 'No',
  },
  tab: {
    predefinedRulesDescription: 'Usa reglas predefinidas para configurar diferentes acciones inteligentes en tu lugar.',
  },
  predefinedRules: {
    screenTitle: 'Reglas predefinidas',
    alarmOn: 'Control horario: armar alarma',
    alarmOff: 'Control horario: desarmar alarma',
    devices: 'Control horario: encender/apagar',
    ioModule: 'Control horario del módulo IO (salida 1)',
    doorLock: 'Control horario de cerraduras',
    heatingRule: 'Regla de calefacción',
    availableTemplatesSectionTitle: 'Plantillas disponibles',
    otherPredefinedRulesSectionTitle: 'Otras reglas predefinidas',
    otherPredefinedRulesSectionDescription: 'No tienes los dispositivos necesarios para estas reglas',
    temperature: 'Controlar temperatura',
  },
  ruleEngine: {
    calendarView: {
      screenTitle: 'Vista de calendario',
    },
  },
};
