/*
 * Supplies the Spanish wording for adding, pairing, configuring and locating devices, as one
 * constant object of nested string groups. The English table is imported only as a type, so its
 * text is not pulled in at run time; its shape, passed through Some, is what this object is
 * checked against. Nothing is computed here: a caller reaches a text by its key path, and markers
 * such as %{deviceName} stay literal until code elsewhere fills them. Some wordings recur in
 * several groups as separate strings, so changing one leaves the others as they were.
 */
import type { devices as english } from '../../en/screens/devices';
import type { Some } from '../../types';

/**
 * Text inside %{...} is a lookup name, not prose, so it must stay untranslated: with deviceName
 * 'Sensor', deviceAdded.successfullyAdded reads 'Sensor se ha agregado correctamente'.
 * removeLastDeviceDescription needs both deviceName and groupName. The <b> tags in
 * setupInstruction are ordinary characters here and must stay paired around the stressed words.
 * Similar keys are not interchangeable: setupInstruction.cancelAlertMessage warns that the device
 * will be removed from the gateway, while the one in addDevicesStack only asks about stopping.
 * noDeviceFound sits beside searchbar in selectVendor but inside it in instructions, so the two
 * paths differ in depth.
 */
export const devices: Some<typeof english> = {
  devicesList: {
    listOfPendingDevices: 'Dispositivos pendientes',
    addDevices: 'Agregar dispositivos',
    lastEvent: 'Último evento',
    lastMovement: 'Último movimiento',
    temperature: 'Temperatura',
    editDevice: 'Editar dispositivo',
    deleteDevice: 'Borrar dispositivo',
    noLocation: 'Ningún lugar seleccionado',
    noGateway: 'No se ha agregado ningún módulo central',
    title: 'Dispositivos',
    noDevices: 'No se han agregado dispositivos.',
    gateway: 'Módulo central',
    enMode: 'Modo EN',
    switch: {
      on: 'Sí',
      off: 'No',
    },
  },
  addDevicesStack: {
    headerTitle: 'Agregar dispositivo',
    addANewDevice: 'Agregar dispositivo',
    cancelAlertTitle: 'Dejar de agregar dispositivos',
    cancelAlertMessage: '¿Estás seguro de que deseas dejar de agregar dispositivos?',
    orderMoreDevices: 'Pedir más dispositivos',
    headerVendorTitle: 'Seleccionar fabricante',
    vendorHeaderTitle: 'Seleccionar fabricante',
  },
  installationGuideStack: {
    headerTitle: 'Guías de instalación',
    screenTitle: '¿Qué quieres instalar?',
  },
  selectDeviceType: {
    screenTitle: 'Selecciona el tipo de dispositivo',
  },
  scanQR: {
    header: 'Escanea el código del dispositivo',
    description: 'El código está en el dispositivo o en su embalaje.',
    link: '¿No puedes escanear el código?',
    verifying: 'Comprobando el código...',
    invalidFormat: 'El código tiene un formato inválido.',
    noScan: 'Se ha producido un error al escanear. Inténtalo de nuevo o introduce el código manualmente',
    retry: 'Reintentar',
  },
  enterEUI: {
    screenTitle: 'Introducir número de serie',
    description:
      'Introduce el número de serie (EUI) de 16 caracteres del dispositivo. Está en el dispositivo o en su embalaje.',
    EUIDeviceNumber: 'Número de serie (EUI)',
    dontHaveEUI: '¿No encuentras el número de serie? Deja que el módulo central busque el dispositivo.',
    openScan: 'Buscar dispositivos',
    invalidEUI: 'Número de serie inválido',
    correctEUI: 'Número de serie válido',
  },
  pairingInstruction: {
    screenTitle: 'Instrucciones de emparejamiento',
  },
  openScan: {
    searching: 'Buscando dispositivos...',
    foundDevices: 'Búsqueda terminada',
    noDevicesFound: 'El módulo central no ha encontrado ningún dispositivo',
    stopScanning: 'Detener búsqueda',
    reactivateScan: 'Buscar de nuevo',
    oneDeviceAdded: 'El dispositivo se ha agregado correctamente',
    manyDevicesAdded: 'Los dispositivos se han agregado correctamente',
    followingDevicesHasBeenAdded: 'El módulo central ha encontrado estos dispositivos:',
  },
  deviceAdded: {
    successfullyAdded: '%{deviceName} se ha agregado correctamente',
    dashboard: 'Panel',
    addDevices: 'Agregar más dispositivos',
  },
  deviceConfiguration: {
    removeDevice: 'Borrar dispositivo',
    deviceName: 'Nombre del dispositivo',
    addRoom: 'Agregar habitación',
    removeDeviceTitle: 'Borrar dispositivo',
    removeDeviceDescription: '¿Estás seguro de que deseas eliminar este dispositivo del módulo central?',
    removeLastDeviceDescription:
      'El dispositivo %{deviceName} es el último del grupo %{groupName}. Si lo borras, se borrarán automáticamente el grupo y las escenas asignadas a él. ¿Estás seguro de que deseas borrar este dispositivo?',
    serialNumber: 'Número de serie',
    networkLinkStrength: 'Intensidad de la red: %{strength}',
    connectedToDevice: 'Conectado a: %{serialNumber}',
    unknownSerialNumber: 'Dispositivo desconocido',
    connectionInfoNotSupportedLabel: 'No compatible',
    commonDoorSwitchLabel: 'Puerta común',
    commonDoorType: 'Tipo de puerta común',
    accessTypeFieldLabel: 'Tipo de acceso',
    gatewayConnectionLabel: 'Módulo central',
    deviceOfflinePlaceholer: 'El dispositivo está sin conexión',
    deviceTypeLabel: 'Tipo de dispositivo',
    accessType: {
      sectionInfo: {
        description: 'El tipo de acceso decide quién puede usar esta puerta.',
        subTitle: 'Elige quién puede usar la puerta',
        title: 'Tipo de acceso',
        public: {
          title: 'Público',
          description: 'Todas las personas con acceso al edificio pueden usar la puerta.',
        },
        residents: {
          title: 'Residentes',
          description: 'Solo los residentes pueden usar la puerta.',
        },
        restricted: {
          title: 'Restringido',
          description: 'Solo los usuarios seleccionados pueden usar la puerta.',
        },
        private: {
          title: 'Privado',
          description: 'Solo los usuarios de este lugar pueden usar la puerta.',
        },
      },
    },
    disableCommonDoorConfirmationAlert: {
      title: 'Desactivar puerta común',
      message: '¿Estás seguro de que deseas que esta puerta deje de ser una puerta común?',
    },
    deviceAssignedToAmsEditAlert: {
      title: 'Dispositivo asignado a AMS',
      message:
        'Este dispositivo está asignado al sistema de gestión de accesos. Recuerda actualizar también el servicio AMS.',
    },
    deviceAssignedToAmsDeleteAlert: {
      message:
        'Este dispositivo está asignado al sistema de gestión de accesos y debe eliminarse de este servicio antes de poder borrarlo.',
      title: 'No se puede eliminar',
    },
    deviceInAubrelRuleAlert: {
      title: 'Actualizar dispositivo',
      message:
        'El dispositivo se usa en una regla de Aubrel. ¿Estás seguro de que deseas actualizar los ajustes del dispositivo?',
    },
  },
  configureLocation: {
    nameLabel: 'Nombre',
    floorNameLabel: 'Piso',
    roomNameLabel: 'Habitación',
    editLocation: 'Editar lugar',
    deleteLocation: 'Borrar lugar',
    addNewRoom: 'Agregar nueva habitación',
    editRoom: 'Editar habitación',
  },
  setupInstruction: {
    howTo: 'Cómo <b>activar el dispositivo.</b>',
    powerUp: 'Enciende <b>tu dispositivo.</b>',
    insert: 'Coloca <b>las pilas.</b>',
    remove: 'Retira la <b>tira aislante.</b>',
    or: 'o',
    connect: 'Conéctalo a la <b>toma de corriente.</b>',
    moreInfo: 'Para más información sobre el montaje del dispositivo, consulta el manual del fabricante.',
    moreInfoUrl: 'Para más información sobre el montaje del dispositivo, consulta %{url}.',
    confirmationCheckboxLabel: 'El dispositivo está activado',
    cancelAlertTitle: 'Dejar de agregar dispositivos',
    cancelAlertMessage:
      'El dispositivo se eliminará del módulo central. ¿Estás seguro de que deseas dejar de agregar este dispositivo?',
  },
  pairingInstructionStack: {
    headerTitle: 'Instrucciones de emparejamiento',
  },
  selectVendor: {
    vendor: 'Fabricante',
    other: 'Otro',
    screenTitle: 'Seleccionar fabricante',
    installationGuideScreenTitle: 'Guías de instalación',
    pairingInstructionScreenTitle: 'Instrucciones de emparejamiento',
    addDeviceScreenTitle: 'Agregar dispositivo',
    manufacturerScreenSubTitle: 'Selecciona el fabricante del dispositivo',
    deviceScreenSubTitle: 'Selecciona el dispositivo',
    noDeviceFound: 'No se ha encontrado ningún dispositivo.',
    searchbar: {
      placeholder: 'Buscar un dispositivo',
      helperText: 'Introduce el nombre del dispositivo o de su fabricante',
    },
  },
  instructions: {
    searchbar: {
      placeholder: 'Buscar un dispositivo',
      helperText: 'Introduce el nombre del dispositivo o de su fabricante',
      noDeviceFound: 'No se ha encontrado ningún dispositivo.',
    },
  },
};
