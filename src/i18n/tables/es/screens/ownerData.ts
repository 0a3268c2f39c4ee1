import type { ownerData as english } from '../../en/screens/ownerData';
import type { Some } from '../../types';

export const ownerData: Some<typeof english> = {
  description:
    'El propietario recibirá un correo electrónico con una invitación a la aplicación cuando la instalación se haya completado.',
  ownerFirstName: 'Nombre',
  ownerLastName: 'Apellidos',
  title: 'Introduce los datos del propietario',
  edit: {
    title: 'Editar los datos del propietario',
    admin: {
      title: 'Editar usuario administrador',
    },
  },
  admin: {
    title: 'Agregar usuario administrador',
    firstNameFieldLabel: 'Nombre',
    lastNameFieldLabel: 'Apellidos',
    description:
      'El administrador recibirá un correo electrónico con una invitación a la aplicación cuando la instalación se haya completado.',
  },
};
