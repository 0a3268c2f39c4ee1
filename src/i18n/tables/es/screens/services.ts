import type { services as english } from '../../en/screens/services';
import type { Some } from '../../types';

export const services: Some<typeof english> = {
  list: {
    screenTitle: 'Resumen de servicios',
    availableServices: 'Servicios',
    arc: 'Servicio de central de alarmas',
    notAvailable: 'No disponible',
    noLocation: 'Parece que no tienes ningún lugar vinculado a tu cuenta. Agrega uno para gestionar los servicios.',
    enterPassword: 'Introducir contraseña',
    serviceEnabled: 'Servicio activado',
    serviceNotEnabled: 'Servicio no activado',
    arcNotAvailableAlertTitle: 'Servicio no disponible',
    arcNotAvailableAlertMessage:
      'El servicio de central de alarmas no está disponible en tu dirección. Ponte en contacto con tu centro de atención si quieres activar el servicio.',
    ezviz: 'Solución de cámaras Ezviz',
    worksWithSectionTitle: 'Funciona con',
    liveMonitoring: 'Supervisión en vivo 24/7',
    remoteConnection: 'Conexión remota',
    unavailableServices: 'Servicios desactivados',
    onlineStore: 'Tienda online',
    varnikNo: 'varnik.example.com',
    varnikNoStatusText: 'Comprar más productos',
    lumbra: 'Lumbra',
    servicesAvailableLaterPlaceholderText: 'Los servicios estarán disponibles más adelante.',
    ustrelMyPages: 'Mis páginas - ustrel.example.com',
    accessManagementSystem: 'Sistema de gestión de accesos',
    aubrel: 'Aubrel',
    dorrant: 'Acceso de servicio en Dorrant',
    movrasen: {
      subtitle: 'Comprar más dispositivos',
    },
  },
  arc: {
    headerTitle: 'Servicio de central de alarmas',
    phoneNumber: 'Teléfono 24/7',
    codeWord: 'Palabra clave',
    emergencyDoorCode: 'Código de puerta de emergencia',
    additionalInformation:
      'Registra los datos de las personas con las que la central de alarmas se pondrá en contacto si salta una alarma. Puedes registrar hasta 4 contactos.\nTambién debes elegir una palabra clave que sirva de verificación al contactar con la central de alarmas.',
    contacts: 'Contactos de alarma',
    addLabel: 'Agregar persona de contacto de alarma',
    backdropHeader: 'Contactos de alarma',
    atLeast1ContactRequired: 'Registra al menos una persona de contacto.',
    installationFlowInfoTolvmark:
      'Registra tus contactos de alarma y elige una palabra clave para terminar de configurar el servicio de central de alarmas.',
  },
  codeWord: {
    headerTitle: 'Palabra clave',
    description: 'La palabra clave es necesaria al contactar con la central de alarmas.',
    currentCodeWord: 'Palabra clave actual',
    setNewCodeWord: 'Establecer nueva palabra clave',
    advice: 'Elige una palabra clave que todos los miembros del hogar recuerden fácilmente.',
  },
  emergencyDoorCode: {
    headerTitle: 'Código de puerta de emergencia',
    description:
      'Los códigos de puerta se facilitan a la central de alarmas, que puede dárselos a los vigilantes de seguridad y a los servicios de emergencia en caso de emergencia.',
    currentDoorCode: 'Código de puerta actual',
    setNewDoorCode: 'Establecer nuevo código de puerta',
    advice:
      'Si para acceder hay que pasar por una puerta común y por la puerta de la vivienda, introduce ambos códigos.\nEjemplo: Común 1234 / Privada 5678',
  },
  emergencyContact: {
    newContact: 'Nueva persona de contacto',
    editContact: 'Editar persona de contacto',
    firstNameLabel: 'Nombre',
    lastNameLabel: 'Apellidos',
    phonePrefixLabel: 'Prefijo del país',
    phoneNumberLabel: 'Teléfono',
    priorityLabel: 'Prioridad',
    descriptionLabel: 'Relación',
    descriptionHelper: 'p. ej., propietario, padre, hija',
    addContact: 'Guardar',
    selectPriority: 'Seleccionar prioridad',
    information:
      'Cuando se produzca una alarma, la central de alarmas llamará a las personas de contacto por orden de prioridad.',
    alreadyExists: 'El número de teléfono ya existe en otra persona de contacto.',
  },
  ezviz: {
    screenTitle: 'Solución de cámaras Ezviz',
    camerasNotInBuild: 'Esta versión de la aplicación no puede mostrar cámaras.',
    previewUnavailablePlaceholder: 'Imagen de referencia no disponible',
    encryptedVideoPasswordInstruction:
      'El vídeo está cifrado por seguridad. Introduce la contraseña del dispositivo para verlo. La contraseña predeterminada es el código de verificación («Verification Code») impreso en la etiqueta del producto.',
    serviceDisabledErrorMessage:
      'El servicio está desactivado. Inicia sesión de nuevo en el servicio para acceder a las cámaras.',
    openInEzvizAppButtonLabel: 'Abrir en la app Ezviz',
    signIn: {
      signInButtonLabel: 'Iniciar sesión',
      emailFieldLabel: 'Correo electrónico',
      passwordFieldLabel: 'Contraseña',
      title: 'Inicia sesión en la app Ezviz',
      subtitle: 'Inicia sesión con tus datos de Ezviz para acceder a tus cámaras.',
    },
    settings: {
      screenTitle: 'Ajustes del servicio',
      logOutButtonLabel: 'Cerrar sesión',
      logOutAlert: {
        title: 'Cerrar sesión',
        message: '¿Estás seguro de que deseas cerrar la sesión en la solución de cámaras Ezviz?',
      },
    },
    devices: {
      devicesSectionHeader: 'Cámaras',
    },
    tokenExpiredAlert: {
      message: 'Tu acceso a la cuenta de Ezviz ha caducado. Inicia sesión de nuevo en el servicio.',
      loginButtonLabel: 'Iniciar sesión en Ezviz',
      title: 'Acceso caducado',
    },
    captureReferencePictureConfirmationAlert: {
      title: 'Capturar una imagen de referencia',
      message: '¿Estás seguro de que deseas cambiar la imagen de referencia?',
      captureButtonLabel: 'Capturar',
    },
  },
  brostal: {
    liveMonitoringScreenTitle: 'Supervisión en vivo 24/7',
    liveMonitoringServiceDescription:
      'El servicio de supervisión en vivo conecta tu instalación Brostal a una central de supervisión certificada, disponible 24/7.\n\nLa central gestiona las alertas de robo, incendio e inundación y ayuda a evitar falsas alertas.\n\nEl servicio estará disponible durante 2022.',
    liveMonitoringServiceName: 'Supervisión en vivo 24/7',
    enabled: 'Este servicio está activado',
    notEnabled: 'Este servicio aún no está disponible',
    moreInfoLabel: '¿Quieres saber más?',
    moreInfoEmailPart:
      'Nuestro equipo está a tu disposición para responder a todas tus preguntas por correo electrónico: ',
    moreInfoPhonePart: 'o por teléfono de 9:00 a 17:00, de lunes a viernes (excepto festivos), en el',
    remoteConnectionScreenTitle: 'Servicio de conexión remota',
    remoteConnectionServiceDescription:
      'El servicio de conexión remota te da acceso a tu instalación Brostal desde cualquier lugar.\n\nIncluye una conexión 4G de emergencia que mantiene tu instalación en funcionamiento si falla la conexión a internet.',
    remoteConnectionServiceName: 'Servicio de conexión remota',
  },
  lumbra: {
    screenTitle: 'Lumbra',
    informationPage: {
      serviceConditionsCheckboxLabel: 'Acepto las condiciones del servicio',
      enableServiceButtonLabel: 'Activar servicio',
      subscriptionCostDetails: 'Coste de la suscripción',
      freeServiceLabel: 'Gratis',
      description: {
        paragraph1: '<b>Lumbra</b> es un servicio que puedes conectar a tu lugar.',
        paragraph2: 'Acepta las condiciones del servicio y activa el servicio para empezar a usar <b>Lumbra</b>.',
      },
      subscriptionPeriod: {
        monthly: 'al mes',
        annual: 'al año',
        daily: 'al día',
        weekly: 'a la semana',
        quarterly: 'al trimestre',
      },
    },
  },
  ams: {
    overview: {
      information: {
        header: 'Acerca de AMS',
        section1: {
          content:
            'El sistema de gestión de accesos (AMS) permite a tu organización gestionar el acceso a las puertas de este lugar.\n\nUna puerta debe tener una cerradura agregada a un punto de acceso antes de poder usarse en AMS.\n\nAGREGAR NUEVO PUNTO DE ACCESO\nElige esta opción si la puerta aún no está registrada en AMS. Selecciona la cerradura y rellena los datos del nuevo punto de acceso.\n\nUSAR PUNTO DE ACCESO EXISTENTE\nElige esta opción si el punto de acceso ya está registrado en AMS, pero no tiene cerradura. Selecciona la cerradura y el punto de acceso al que pertenece.',
        },
        section2: {
          title: 'Punto de acceso',
          content:
            'Un punto de acceso es una puerta o un portón registrado en AMS, con su dirección y una descripción de dónde encontrarlo.',
        },
        section3: {
          title: 'Dispositivo de acceso',
          content: 'Un dispositivo de acceso es la cerradura que bloquea y desbloquea el punto de acceso.',
        },
        section4: {
          title: 'Eliminar o reemplazar un dispositivo',
          content:
            'Un dispositivo se puede eliminar de su punto de acceso y reemplazar por otro. El punto de acceso permanece en AMS, pero inactivo hasta que se agregue un nuevo dispositivo.',
        },
      },
      screenTitle: 'Sistema de gestión de accesos',
      description: 'Agrega cerraduras al sistema de gestión de accesos para gestionar el acceso a tus puertas.',
      organizationProfileSectionTitle: 'Datos del perfil de la organización',
      countryItemLabel: 'País',
      organizationNumberItemLabel: 'Número de organización',
      nameItemLabel: 'Nombre',
      organizationProfileUpdateInfo: 'Ponte en contacto con soporte para actualizar el perfil de la organización.',
      doorLockDevicesSectionTitle: 'Cerraduras',
      addDeviceItemLabel: 'Agregar nuevo punto de acceso',
      replaceDeviceItemLabel: 'Usar punto de acceso existente',
      organizationTypeItemLabel: 'Tipo de organización',
      externalManagementSystemItemLabel: 'Sistema de gestión externo',
      replaceDeviceValidationAlert: {
        title: 'No hay puntos de acceso disponibles',
        message:
          'No hay puntos de acceso asignados al perfil de tu organización a los que puedas asignar un dispositivo.\nEn su lugar, puedes crearlo como un nuevo punto de acceso.',
      },
    },
    selectDevice: {
      add: {
        description: 'Selecciona la cerradura que quieres agregar como nuevo punto de acceso.',
        screenTitle: 'Agregar nuevo punto de acceso',
      },
      noDevicesPlaceholder: 'No hay dispositivos disponibles.',
      ioModuleOutput1DefaultName: 'Salida 1',
      replace: {
        screenTitle: 'Usar punto de acceso existente',
        description: 'Selecciona la cerradura que quieres agregar a un punto de acceso existente.',
      },
    },
    enableDevice: {
      add: {
        screenTitle: 'Agregar dispositivo - AMS',
      },
      deviceDetailsSectionTitle: 'Detalles del dispositivo',
      externalIdItemLabel: 'ID externo',
      productTypeItemLabel: 'Tipo de producto',
      floorItemLabel: 'Piso',
      roomItemLabel: 'Habitación',
      accessTypeItemLabel: 'Tipo de acceso',
      accessMethodItemLabel: 'Método de acceso',
      deviceNameItemLabel: 'Nombre del dispositivo',
      barrierTypeItemLabel: 'Tipo de barrera',
      gpsCoordinatesItemLabel: 'Coordenadas GPS',
      addressItemLabel: 'Dirección',
      descriptionSectionTitle: 'Descripción: dónde encontrarlo',
      descriptionFieldLabel: 'Descripción del punto de acceso',
      externalIdInputLabel: 'Introduce el ID externo',
      commonDoorItemLabel: 'Puerta común',
      noFloorPlaceholder: 'Sin piso',
      noRoomPlaceholder: 'Sin habitación',
      removeDeviceButtonLabel: 'Eliminar dispositivo',
      accessMethodNoValuePlaceholder: 'No se han agregado valores',
      enabledAtDorrant: 'Activado en Dorrant',
      addressTemplate: '%{street} %{number}\n%{zipCode} %{city}, %{country}',
      unsupportedAccessMethodsErrorMessage:
        'Este punto de acceso no se puede usar porque el dispositivo seleccionado no admite todos los métodos de acceso. Este punto de acceso se ha registrado con los siguientes métodos de acceso:',
      invalidExternalIdAlert: {
        hasDevicesAssigned: {
          title: '¡ID externo inválido!',
          message:
            'Este ID externo ya está activado en AMS como dispositivo <b>%{productType}, %{deviceName}, %{address}</b>.\n\nNo es posible agregar tu dispositivo con este ID. Comprueba el ID externo antes de guardar el dispositivo.',
        },
        viewDeviceButtonLabel: 'Ver dispositivo',
        addDeviceButtonLabel: 'Agregar dispositivo',
        changeIdButtonLabel: 'Cambiar ID externo',
        addressTemplate: '%{street} %{number}, %{zipCode} %{city}, %{country}',
        noDevicesAssigned: {
          message:
            'En AMS existe un punto de acceso con el ID externo indicado, pero no tiene ninguna cerradura agregada. ¿Deseas agregar el dispositivo al punto de acceso existente?\n\nPunto de acceso:\n<b>%{deviceName}</b>\n<b>%{address}</b>',
          title: '¡Atención!',
        },
      },
      externalIdValidation: {
        errorMessage: {
          invalidValue: 'Valor inválido.',
          invalidFormat: 'Formato inválido.',
        },
      },
      accessMethod: {
        command: 'Comando',
        doorCode: 'Código de puerta',
        keyTag: 'Etiqueta de acceso',
        fingerprint: 'Huella dactilar',
        digitalKey: 'Llave digital',
        otp: 'Contraseña de un solo uso',
      },
      barrierType: {
        door: 'Puerta',
        gate: 'Portón',
      },
      removeDeviceAlert: {
        title: 'Eliminar dispositivo',
        message:
          '¿Estás seguro de que deseas eliminar el dispositivo del sistema de gestión de accesos?\nEl dispositivo se eliminará del punto de acceso y este quedará inactivo en AMS.',
        removeButtonLabel: 'Eliminar',
      },
      confirmChangeAlert: {
        commonDoor: {
          title: 'Puerta común',
          message:
            '¿Estás seguro de que deseas cambiar el tipo de puerta común? El cambio puede afectar a los accesos concedidos en el sistema de gestión de accesos.',
        },
        accessType: {
          title: 'Tipo de acceso',
          message:
            '¿Estás seguro de que deseas cambiar el tipo de acceso? El cambio puede afectar a los accesos concedidos en el sistema de gestión de accesos.',
        },
      },
      edit: {
        screenTitle: 'Detalles del dispositivo - AMS',
      },
    },
    addressForm: {
      screenTitle: 'Editar dirección - AMS',
      streetFieldLabel: 'Calle',
      zipCodeFieldLabel: 'Código postal',
      streetNumberFieldLabel: 'Número',
      countryFieldLabel: 'País',
      cityFieldLabel: 'Ciudad',
    },
    selectAccessPoint: {
      description: {
        paragraph1:
          'Selecciona el punto de acceso al que quieres agregar el dispositivo. Solo se muestran los puntos de acceso sin cerradura.',
        paragraph2: 'Puntos de acceso disponibles',
      },
      screenTitle: 'Seleccionar punto de acceso',
      addressTemplate: '%{street} %{number}, %{city}',
      itemExternalIdLabel: 'ID externo: %{externalId}',
    },
    coordinates: {
      screenTitle: 'Editar coordenadas - AMS',
    },
    grovant: {
      overview: {
        information: {
          header: 'Acerca de AMS',
          section1: {
            content:
              'El sistema de gestión de accesos (AMS) te permite gestionar el acceso a las puertas de este lugar.\n\nALOJAMIENTOS DE ALQUILER Y SISTEMAS DE RESERVAS EXTERNOS\nSi alquilas el alojamiento a través de un sistema de reservas externo, la puerta se puede conectar a ese sistema mediante AMS. Así, los huéspedes pueden acceder a la puerta durante el periodo que hayan reservado.\n\nAGREGAR UNA PUERTA\nSelecciona «Agregar nuevo punto de acceso» si la puerta aún no está registrada en AMS. Selecciona «Usar punto de acceso existente» si el punto de acceso ya está registrado, pero no tiene cerradura.',
          },
          section2: {
            title: 'Punto de acceso',
            content:
              'Un punto de acceso es una puerta o un portón registrado en AMS, con su dirección y una descripción de dónde encontrarlo.',
          },
          section3: {
            title: 'Dispositivo de acceso',
            content: 'Un dispositivo de acceso es la cerradura que bloquea y desbloquea el punto de acceso.',
          },
          section4: {
            title: 'Eliminar o reemplazar un dispositivo',
            content:
              'Un dispositivo se puede eliminar de su punto de acceso y reemplazar por otro. El punto de acceso permanece en AMS, pero inactivo hasta que se agregue un nuevo dispositivo.',
          },
        },
        description:
          'Agrega cerraduras al sistema de gestión de accesos para gestionar el acceso a tu alojamiento de alquiler.',
      },
      selectDevice: {
        add: {
          description: 'Selecciona la cerradura que quieres agregar como nuevo punto de acceso.',
          screenTitle: 'Agregar nuevo punto de acceso',
        },
        replace: {
          description: 'Selecciona la cerradura que quieres agregar a un punto de acceso existente.',
          screenTitle: 'Usar punto de acceso existente',
        },
        noDevicesPlaceholder: 'No hay dispositivos disponibles.',
        ioModuleOutput1DefaultName: 'Salida 1',
      },
    },
    selectPartner: {
      screenTitle: 'Seleccionar sistema de gestión',
      choosePartnerDescription:
        'Introduce los códigos de verificación del sistema de gestión externo (EMS) al que quieres asignar la puerta o el punto de acceso.',
      confirmPartnerDescription:
        '¿Son estos el sistema de gestión externo y el socio de alquiler a los que se debe asignar la puerta o el punto de acceso?',
      emsTokenInputLabel: 'Introduce las 3 primeras letras del nombre del sistema de gestión externo:',
      verificationCodeInputLabel: 'Introduce un código de 4 dígitos:',
      rentalPartnerNameLabel: 'Nombre del socio de alquiler:',
      externalManagementSystemLabel: 'Sistema de gestión externo:',
      noEmsFound: 'No se ha encontrado ningún sistema de gestión externo. Comprueba las letras introducidas.',
      emsCodeOptionLabel: 'Introducir el código del sistema de administración de terceros',
      smallOrganizationOptionLabel:
        'Sin transferencia a un sistema de administración de terceros. Más detalles en el botón de información.',
      screenTitleSmallOrganization: 'Sistema de administración',
    },
    olsvane: {
      selectPartner: {
        choosePartnerDescription:
          'Introduce el código de verificación del sistema de administración de terceros al que quieres asignar la puerta o el punto de acceso.',
        rentalPartnerNameLabel: 'Nombre de la organización:',
        confirmPartnerDescription:
          '¿Es este el sistema de administración de terceros al que se debe asignar la puerta o el punto de acceso?',
        externalManagementSystemLabel: 'Sistema de administración de terceros:',
      },
      overview: {
        externalManagementSystemItemLabel: 'Sistema de administración de terceros',
      },
    },
  },
};
