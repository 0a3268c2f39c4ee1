/*
 * Holds the Spanish text for the Dorrant profile, its access points and the creation and editing
 * of service access. Most of it hangs under serviceAccess, which nests the address, contact
 * person, device and removal texts. Besides labels, the object carries templates that fix the
 * order in which name and address parts are joined. Several titles come in add and edit variants
 * under a common parent key, so the caller picks the branch that fits its mode.
 */
import type { dorrant as english } from '../../en/screens/dorrant';
import type { Some } from '../../types';

/**
 * The address template appears three times, at the top level, in serviceAccessDetails and in
 * serviceAccessDevices, and each copy is an independent string, so a new part order has to be made
 * in all three. The single spaces between markers are the only separators: streetNumber 5 followed
 * by zipCode 10000 comes out as '5 10000'. The %{appName} marker occurs in sectionDescription and
 * in both noAccessPoints texts. Keys under serviceAccessDetails.type are identifiers, and only
 * their values are Spanish; 'any', for example, is shown as 'Otro'. The \n in the contact person
 * description splits it into two lines.
 */
export const dorrant: Some<typeof english> = {
  screenTitle: {
    add: 'Acceso de servicio en Dorrant',
    edit: 'Editar acceso de servicio en Dorrant',
  },
  description: 'Activa el acceso de servicio en Dorrant para recibir entregas en la puerta de tu casa',
  nameTemplate: '%{firstName} %{lastName}',
  addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
  dorrantProfile: {
    sectionTitle: 'Perfil de Dorrant',
    label: {
      edit: 'Perfil de Dorrant',
      add: 'Crear perfil privado',
    },
  },
  accessPoints: {
    sectionTitle: 'Puntos de acceso',
    label: 'Gestionar puertas comunes',
  },
  serviceAccess: {
    sectionTitle: 'Acceso de servicio',
    serviceAccessDeleted: 'El acceso de servicio se ha borrado',
    label: {
      add: 'Agregar nuevo acceso de servicio',
      create: 'Crear acceso de servicio',
    },
    screenTitle: {
      add: 'Crear acceso de servicio',
      edit: 'Editar acceso de servicio',
    },
    status: {
      sectionTitle: 'Estado',
      enabled: 'Activado',
      disabled: 'Desactivado',
    },
    serviceAccessDetails: {
      sectionTitle: 'Detalles del acceso de servicio',
      serviceAccessType: 'Tipo de acceso de servicio',
      customName: 'Nombre personalizado',
      descriptionTitle: 'Descripción',
      addressLabel: 'Dirección',
      addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
      description: 'Dónde encontrar el felpudo del acceso de servicio',
      type: {
        unknown: 'Desconocido',
        any: 'Otro',
        commonBox: 'Buzón común',
        commonDoor: 'Puerta común',
        commonRoom: 'Sala común',
        coolingRoom: 'Cámara fría',
        inBox: 'En el buzón',
        inDoor: 'Detrás de la puerta',
        onDoormar: 'En el felpudo',
        restrictedArea: 'Zona restringida',
      },
    },
    additionalContacts: {
      sectionTitle: 'Contactos adicionales',
      addContactPerson: 'Agregar nueva persona de contacto',
    },
    serviceAccessDevices: {
      sectionTitle: 'Dispositivos del acceso de servicio',
      assignDevices: 'Asignar dispositivos al acceso de servicio',
      sectionDescription:
        'Si tienes acceso a puertas y buzones comunes de una comunidad de vecinos mediante %{appName}, puedes agregarlos a tu acceso de servicio.',
      addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
    },
    removeServiceAccess: {
      buttonText: 'Eliminar acceso de servicio',
      alert: {
        title: 'Eliminar acceso de servicio',
        description: '¿Estás seguro de que deseas eliminar este acceso de servicio?',
        deleteButtonText: 'Borrar acceso de servicio',
      },
    },
    address: {
      screenTitle: {
        add: 'Agregar dirección - AMS',
        edit: 'Editar dirección - AMS',
      },
      street: 'Calle',
      city: 'Ciudad',
      zipCode: 'Código postal',
      streetNumber: 'Número',
      country: 'País',
      floor: 'Piso',
    },
    contactPerson: {
      screenTitle: {
        edit: 'Editar persona de contacto',
        add: 'Agregar persona de contacto',
      },
      removeContactPerson: {
        alert: {
          title: 'Eliminar persona de contacto',
          description: '¿Estás seguro de que deseas eliminar a la persona de contacto?',
          deleteButtonText: 'Eliminar',
        },
        buttonText: 'Eliminar persona',
      },
      description:
        'Una persona de contacto puede pedir entregas.\nLas solicitudes de acceso del proveedor de servicios las gestiona el propietario del perfil, no la persona de contacto.',
      phonePrefix: 'Prefijo del país',
      phoneNumber: 'Teléfono',
      firstName: 'Nombre',
      lastName: 'Apellidos',
    },
    commonDoor: {
      screenTitle: 'Seleccionar dispositivos',
      description: 'Selecciona los dispositivos que se deben activar para este acceso de servicio',
      selectCommonDoors: 'Seleccionar puertas comunes',
      noAccessPoints: 'No tienes acceso a ninguna puerta común en %{appName}.',
    },
  },
  selectCommonDoors: {
    headerTitle: 'Seleccionar puertas comunes',
    description:
      'Selecciona las puertas comunes que se deben activar en tu perfil de Dorrant. Después podrás usarlas en el acceso de servicio, que permite a proveedores externos hacer entregas en tu casa.',
    selectCommonDoors: 'Seleccionar puertas comunes',
    noAccessPoints: 'No tienes acceso a ninguna puerta común en %{appName}.',
  },
};
