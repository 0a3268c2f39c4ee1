import type { dorrant as english } from '../../en/screens/dorrant';
import type { Some } from '../../types';

export const dorrant: Some<typeof english> = {
  screenTitle: {
    add: 'Accès de service chez Dorrant',
    edit: "Modifier l'accès de service chez Dorrant",
  },
  description: "Activez l'accès de service chez Dorrant pour être livré devant votre porte",
  nameTemplate: '%{firstName} %{lastName}',
  addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
  dorrantProfile: {
    sectionTitle: 'Profil Dorrant',
    label: {
      edit: 'Profil Dorrant',
      add: 'Créer un profil privé',
    },
  },
  accessPoints: {
    sectionTitle: "Points d'accès",
    label: 'Gérer les portes communes',
  },
  serviceAccess: {
    sectionTitle: 'Accès de service',
    serviceAccessDeleted: "L'accès de service a été supprimé",
    label: {
      add: 'Ajouter un nouvel accès de service',
      create: 'Créer un accès de service',
    },
    screenTitle: {
      add: 'Créer un accès de service',
      edit: "Modifier l'accès de service",
    },
    status: {
      sectionTitle: 'Statut',
      enabled: 'Activé',
      disabled: 'Désactivé',
    },
    serviceAccessDetails: {
      sectionTitle: "Détails de l'accès de service",
      serviceAccessType: "Type d'accès de service",
      customName: 'Nom personnalisé',
      descriptionTitle: 'Description',
      addressLabel: 'Adresse',
      addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
      description: "Où trouver le paillasson de l'accès de service",
      type: {
        unknown: 'Inconnu',
        any: 'Autre',
        commonBox: 'Boîte commune',
        commonDoor: 'Porte commune',
        commonRoom: 'Local commun',
        coolingRoom: 'Local réfrigéré',
        inBox: 'Dans la boîte',
        inDoor: 'Derrière la porte',
        onDoormar: 'Sur le paillasson',
        restrictedArea: 'Zone restreinte',
      },
    },
    additionalContacts: {
      sectionTitle: 'Contacts supplémentaires',
      addContactPerson: 'Ajouter un nouveau contact',
    },
    serviceAccessDevices: {
      sectionTitle: "Périphériques de l'accès de service",
      assignDevices: "Attribuer des périphériques à l'accès de service",
      sectionDescription:
        "Si vous avez accès à des portes et boîtes communes d'une copropriété via %{appName}, vous pouvez les ajouter à votre accès de service.",
      addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
    },
    removeServiceAccess: {
      buttonText: "Supprimer l'accès de service",
      alert: {
        title: "Supprimer l'accès de service",
        description: 'Êtes-vous sûr de vouloir supprimer cet accès de service?',
        deleteButtonText: "Supprimer l'accès de service",
      },
    },
    address: {
      screenTitle: {
        add: 'Ajouter une adresse - AMS',
        edit: "Modifier l'adresse - AMS",
      },
      street: 'Rue',
      city: 'Ville',
      zipCode: 'Code postal',
      streetNumber: 'Numéro',
      country: 'Pays',
      floor: 'Etage',
    },
    contactPerson: {
      screenTitle: {
        edit: 'Modifier le contact',
        add: 'Ajouter un contact',
      },
      removeContactPerson: {
        alert: {
          title: 'Supprimer le contact',
          description: 'Êtes-vous sûr de vouloir supprimer le contact?',
          deleteButtonText: 'Supprimer',
        },
        buttonText: 'Supprimer le contact',
      },
      description:
        "Un contact peut commander des livraisons.\nLes demandes d'accès du prestataire de services sont gérées par le propriétaire du profil, et non par le contact.",
      phonePrefix: 'Indicatif',
      phoneNumber: 'Téléphone',
      firstName: 'Prénom',
      lastName: 'Nom',
    },
    commonDoor: {
      screenTitle: 'Choisir les périphériques',
      description: 'Choisissez les périphériques à activer pour cet accès de service',
      selectCommonDoors: 'Choisir les portes communes',
      noAccessPoints: "Vous n'avez accès à aucune porte commune via %{appName}.",
    },
  },
  selectCommonDoors: {
    headerTitle: 'Choisir les portes communes',
    description:
      "Choisissez les portes communes à activer dans votre profil Dorrant. Vous pourrez ensuite les utiliser dans un accès de service, qui permet à des prestataires externes d'effectuer des livraisons à votre domicile.",
    selectCommonDoors: 'Choisir les portes communes',
    noAccessPoints: "Vous n'avez accès à aucune porte commune via %{appName}.",
  },
};
