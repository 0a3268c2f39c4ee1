import type { keychain as english } from '../../en/screens/keychain';
import type { Some } from '../../types';

export const keychain: Some<typeof english> = {
  userManagement: {
    screenTitle: 'Gestión de usuarios',
    housingUnitsHeader: 'Viviendas',
    noHousingUnits: 'No tienes viviendas que gestionar.',
    header: 'Gestión de usuarios',
    floorNumber: 'Piso %{floorNumber}',
  },
  housingUnitDetails: {
    screenTitle: 'Vivienda',
    name: 'Nombre:',
    address: 'Dirección:',
    organization: 'Organización:',
    assignedUsersListHeader: 'Usuarios',
    addUserItemLabel: 'Agregar usuario',
    accessPointsListItemLabel: 'Puntos de acceso',
    addressTemplate: 'Dirección: %{street} %{streetNumber}, %{postalCode} %{city}',
    floorNumber: 'Piso: %{floorNumber}',
  },
  widgetsLibrary: {
    commonDevicesTab: 'Puertas comunes',
    privateDevicesTab: 'Puertas privadas',
  },
  accessPoints: {
    screenTitle: 'Puntos de acceso',
    noAccessPoints: 'Esta vivienda no tiene puntos de acceso.',
  },
  housingUnitUser: {
    headerTitle: {
      add: 'Agregar usuario',
      edit: 'Editar usuario',
    },
    userRole: 'Rol',
    firstName: 'Nombre',
    lastName: 'Apellidos',
    emailAddress: 'Correo electrónico',
    phonePrefix: 'Prefijo del país',
    phone: 'Teléfono',
    sendEmailInvitation: 'Enviar invitación por correo electrónico',
    selectAccessPoints: 'Seleccionar puntos de acceso',
    userDeletedSuccessMessage: 'El usuario se ha eliminado.',
    removeUser: 'Eliminar usuario',
    noAccessPoints: 'No puedes agregar un usuario a la vivienda porque no hay puntos de acceso disponibles.',
    checkingPhoneNumber: 'Comprobando el número de teléfono...',
    deleteUserConfirmationDialog: {
      title: 'Eliminar usuario',
      message: '¿Estás seguro de que deseas eliminar a este usuario de tu vivienda?',
      removeButtonLabel: 'Eliminar',
    },
  },
};
