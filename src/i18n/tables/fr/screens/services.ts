import type { services as english } from '../../en/screens/services';
import type { Some } from '../../types';

export const services: Some<typeof english> = {
  list: {
    screenTitle: 'Aperçu des services',
    availableServices: 'Services',
    arc: 'Service de télésurveillance',
    notAvailable: 'Non disponible',
    noLocation: 'Aucun emplacement ne semble lié à votre compte. Veuillez en ajouter un pour gérer les services.',
    enterPassword: 'Entrer le mot de passe',
    serviceEnabled: 'Service activé',
    serviceNotEnabled: 'Service non activé',
    arcNotAvailableAlertTitle: 'Service non disponible',
    arcNotAvailableAlertMessage:
      "Le service de télésurveillance n'est pas disponible à votre adresse. Veuillez contacter votre centre d'assistance si vous souhaitez activer le service.",
    ezviz: 'Solution de caméras Ezviz',
    worksWithSectionTitle: 'Fonctionne avec',
    liveMonitoring: 'Télésurveillance 24h/24 et 7j/7',
    remoteConnection: 'Connexion à distance',
    unavailableServices: 'Services désactivés',
    onlineStore: 'Boutique en ligne',
    varnikNo: 'varnik.example.com',
    varnikNoStatusText: "Acheter d'autres produits",
    lumbra: 'Lumbra',
    servicesAvailableLaterPlaceholderText: 'Les services seront disponibles ultérieurement.',
    ustrelMyPages: 'Mes pages - ustrel.example.com',
    accessManagementSystem: 'Système de gestion des accès',
    aubrel: 'Aubrel',
    dorrant: 'Accès de service chez Dorrant',
    movrasen: {
      subtitle: "Acheter d'autres périphériques",
    },
  },
  arc: {
    headerTitle: 'Service de télésurveillance',
    phoneNumber: 'Numéro de téléphone 24h/24 et 7j/7',
    codeWord: 'Mot de code',
    emergencyDoorCode: "Code de porte d'urgence",
    additionalInformation:
      "Enregistrez les personnes que le centre de télésurveillance contactera en cas d'alarme. Vous pouvez enregistrer jusqu'à 4 contacts.\nVous devez également choisir un mot de code qui servira à vous identifier lors des échanges avec le centre de télésurveillance.",
    contacts: "Contacts d'alarme",
    addLabel: "Ajouter un contact d'alarme",
    backdropHeader: "Contacts d'alarme",
    atLeast1ContactRequired: 'Enregistrez au moins un contact.',
    installationFlowInfoTolvmark:
      "Enregistrez vos contacts d'alarme et choisissez un mot de code pour terminer la configuration du service de télésurveillance.",
  },
  codeWord: {
    headerTitle: 'Mot de code',
    description: 'Le mot de code est demandé lors de vos échanges avec le centre de télésurveillance.',
    currentCodeWord: 'Mot de code actuel',
    setNewCodeWord: 'Nouveau mot de code',
    advice: 'Veuillez choisir un mot de code facile à retenir pour tous les membres du foyer.',
  },
  emergencyDoorCode: {
    headerTitle: "Code de porte d'urgence",
    description:
      "Les codes de porte sont transmis au centre de télésurveillance, qui peut les communiquer aux agents de sécurité et aux services de secours en cas d'urgence.",
    currentDoorCode: 'Code de porte actuel',
    setNewDoorCode: 'Nouveau code de porte',
    advice:
      "Si l'accès passe par une porte d'entrée commune et une porte d'appartement, veuillez entrer les deux codes.\nExemple: Commune 1234 / Privée 5678",
  },
  emergencyContact: {
    newContact: 'Nouveau contact',
    editContact: 'Modifier le contact',
    firstNameLabel: 'Prénom',
    lastNameLabel: 'Nom',
    phonePrefixLabel: 'Indicatif',
    phoneNumberLabel: 'Téléphone',
    priorityLabel: 'Priorité',
    descriptionLabel: 'Lien',
    descriptionHelper: 'p. ex. propriétaire, père, fille',
    addContact: 'Enregistrer',
    selectPriority: 'Choisir la priorité',
    information: "En cas d'alarme, le centre de télésurveillance appelle les contacts par ordre de priorité.",
    alreadyExists: "Ce numéro de téléphone est déjà celui d'un autre contact.",
  },
  ezviz: {
    screenTitle: 'Solution de caméras Ezviz',
    camerasNotInBuild: "Cette version de l'application ne peut pas afficher les caméras.",
    previewUnavailablePlaceholder: 'Image de référence non disponible',
    encryptedVideoPasswordInstruction:
      "La vidéo est chiffrée pour des raisons de sécurité. Entrez le mot de passe du périphérique pour la voir. Le mot de passe par défaut est le «Verification Code» imprimé sur l'étiquette du produit.",
    serviceDisabledErrorMessage:
      'Le service est désactivé. Veuillez vous reconnecter au service pour accéder aux caméras.',
    openInEzvizAppButtonLabel: "Ouvrir dans l'app Ezviz",
    signIn: {
      signInButtonLabel: 'Se connecter',
      emailFieldLabel: 'E-mail',
      passwordFieldLabel: 'Mot de passe',
      title: "Connexion à l'app Ezviz",
      subtitle: 'Connectez-vous avec vos identifiants Ezviz pour accéder à vos caméras.',
    },
    settings: {
      screenTitle: 'Paramètres du service',
      logOutButtonLabel: 'Se déconnecter',
      logOutAlert: {
        title: 'Se déconnecter',
        message: 'Êtes-vous sûr de vouloir vous déconnecter de la solution de caméras Ezviz?',
      },
    },
    devices: {
      devicesSectionHeader: 'Caméras',
    },
    tokenExpiredAlert: {
      message: 'Votre accès au compte Ezviz a expiré. Veuillez vous reconnecter au service.',
      loginButtonLabel: 'Connexion Ezviz',
      title: 'Accès expiré',
    },
    captureReferencePictureConfirmationAlert: {
      title: 'Prendre une image de référence',
      message: "Êtes-vous sûr de vouloir changer l'image de référence?",
      captureButtonLabel: 'Prendre',
    },
  },
  brostal: {
    liveMonitoringScreenTitle: 'Télésurveillance 24h/24 et 7j/7',
    liveMonitoringServiceDescription:
      'Le service de télésurveillance relie votre installation Brostal à un centre de surveillance certifié, disponible 24h/24 et 7j/7.\n\nLe centre traite les alertes intrusion, incendie et inondation et aide à éviter les fausses alertes.\n\nLe service sera disponible courant 2022.',
    liveMonitoringServiceName: 'Télésurveillance 24h/24 et 7j/7',
    enabled: 'Ce service est activé',
    notEnabled: "Ce service n'est pas encore disponible",
    moreInfoLabel: 'Vous voulez en savoir plus?',
    moreInfoEmailPart: 'Notre équipe reste à votre disposition pour répondre à toutes vos questions par e-mail: ',
    moreInfoPhonePart: 'ou par téléphone de 9h à 17h du lundi au vendredi (sauf jours fériés) au',
    remoteConnectionScreenTitle: 'Service de connexion à distance',
    remoteConnectionServiceDescription:
      'Le service de connexion à distance vous donne accès à votre installation Brostal où que vous soyez.\n\nIl comprend une connexion 4G de secours qui maintient votre installation en service si la connexion Internet est interrompue.',
    remoteConnectionServiceName: 'Service de connexion à distance',
  },
  lumbra: {
    screenTitle: 'Lumbra',
    informationPage: {
      serviceConditionsCheckboxLabel: "J'accepte les conditions du service",
      enableServiceButtonLabel: 'Activer le service',
      subscriptionCostDetails: "Coût de l'abonnement",
      freeServiceLabel: 'Gratuit',
      description: {
        paragraph1: '<b>Lumbra</b> est un service que vous pouvez associer à votre emplacement.',
        paragraph2: 'Acceptez les conditions du service et activez-le pour commencer à utiliser <b>Lumbra</b>.',
      },
      subscriptionPeriod: {
        monthly: 'par mois',
        annual: 'par an',
        daily: 'par jour',
        weekly: 'par semaine',
        quarterly: 'par trimestre',
      },
    },
  },
  ams: {
    overview: {
      information: {
        header: "À propos de l'AMS",
        section1: {
          content:
            "Le système de gestion des accès (AMS) permet à votre organisation de gérer l'accès aux portes de cet emplacement.\n\nUne porte doit avoir une serrure ajoutée à un point d'accès avant de pouvoir être utilisée dans l'AMS.\n\nAJOUTER UN NOUVEAU POINT D'ACCÈS\nChoisissez cette option si la porte n'est pas encore enregistrée dans l'AMS. Vous sélectionnez la serrure et remplissez les informations du nouveau point d'accès.\n\nUTILISER UN POINT D'ACCÈS EXISTANT\nChoisissez cette option si le point d'accès est déjà enregistré dans l'AMS, mais n'a pas de serrure. Vous sélectionnez la serrure et le point d'accès auquel elle appartient.",
        },
        section2: {
          title: "Point d'accès",
          content:
            "Un point d'accès est une porte ou un portail enregistré dans l'AMS, avec son adresse et une description permettant de le trouver.",
        },
        section3: {
          title: "Périphérique d'accès",
          content: "Un périphérique d'accès est la serrure qui verrouille et déverrouille le point d'accès.",
        },
        section4: {
          title: 'Supprimer ou remplacer un périphérique',
          content:
            "Un périphérique peut être retiré de son point d'accès et remplacé par un autre. Le point d'accès reste dans l'AMS, mais il est inactif jusqu'à l'ajout d'un nouveau périphérique.",
        },
      },
      screenTitle: 'Système de gestion des accès',
      description: "Ajoutez des serrures au système de gestion des accès pour gérer l'accès à vos portes.",
      organizationProfileSectionTitle: "Profil de l'organisation",
      countryItemLabel: 'Pays',
      organizationNumberItemLabel: "Numéro d'organisation",
      nameItemLabel: 'Nom',
      organizationProfileUpdateInfo: "Contactez le support pour mettre à jour le profil de l'organisation.",
      doorLockDevicesSectionTitle: 'Serrures',
      addDeviceItemLabel: "Ajouter un nouveau point d'accès",
      replaceDeviceItemLabel: "Utiliser un point d'accès existant",
      organizationTypeItemLabel: "Type d'organisation",
      externalManagementSystemItemLabel: 'Système de gestion externe',
      replaceDeviceValidationAlert: {
        title: "Aucun point d'accès disponible",
        message:
          "Aucun point d'accès auquel attribuer un périphérique n'est associé au profil de votre organisation.\nVous pouvez créer un nouveau point d'accès à la place.",
      },
    },
    selectDevice: {
      add: {
        description: "Sélectionnez la serrure que vous souhaitez ajouter comme nouveau point d'accès.",
        screenTitle: "Ajouter un nouveau point d'accès",
      },
      noDevicesPlaceholder: 'Aucun périphérique disponible.',
      ioModuleOutput1DefaultName: 'Sortie 1',
      replace: {
        screenTitle: "Utiliser un point d'accès existant",
        description: "Sélectionnez la serrure que vous souhaitez ajouter à un point d'accès existant.",
      },
    },
    enableDevice: {
      add: {
        screenTitle: 'Ajouter un périphérique - AMS',
      },
      deviceDetailsSectionTitle: 'Détails du périphérique',
      externalIdItemLabel: 'ID externe',
      productTypeItemLabel: 'Type de produit',
      floorItemLabel: 'Etage',
      roomItemLabel: 'Pièce',
      accessTypeItemLabel: "Type d'accès",
      accessMethodItemLabel: "Méthode d'accès",
      deviceNameItemLabel: 'Nom du périphérique',
      barrierTypeItemLabel: 'Type de barrière',
      gpsCoordinatesItemLabel: 'Coordonnées GPS',
      addressItemLabel: 'Adresse',
      descriptionSectionTitle: 'Description - où le trouver',
      descriptionFieldLabel: "Description du point d'accès",
      externalIdInputLabel: "Entrer l'ID externe",
      commonDoorItemLabel: 'Porte commune',
      noFloorPlaceholder: 'Aucun étage',
      noRoomPlaceholder: 'Aucune pièce',
      removeDeviceButtonLabel: 'Supprimer le périphérique',
      accessMethodNoValuePlaceholder: 'Aucune valeur ajoutée',
      enabledAtDorrant: 'Activé chez Dorrant',
      addressTemplate: '%{street} %{number}\n%{zipCode} %{city}, %{country}',
      unsupportedAccessMethodsErrorMessage:
        "Ce point d'accès ne peut pas être utilisé car le périphérique sélectionné ne prend pas en charge toutes les méthodes d'accès. Ce point d'accès a été enregistré avec les méthodes d'accès suivantes:",
      invalidExternalIdAlert: {
        hasDevicesAssigned: {
          title: 'ID externe invalide!',
          message:
            "Cet ID externe est déjà activé dans l'AMS pour le périphérique <b>%{productType}, %{deviceName}, %{address}</b>.\n\nIl n'est pas possible d'ajouter votre périphérique avec cet ID. Veuillez vérifier l'ID externe avant d'enregistrer le périphérique.",
        },
        viewDeviceButtonLabel: 'Voir le périphérique',
        addDeviceButtonLabel: 'Ajouter un périphérique',
        changeIdButtonLabel: "Modifier l'ID externe",
        addressTemplate: '%{street} %{number}, %{zipCode} %{city}, %{country}',
        noDevicesAssigned: {
          message:
            "Un point d'accès avec l'ID externe indiqué existe dans l'AMS, mais il n'a pas de serrure. Souhaitez-vous ajouter le périphérique au point d'accès existant?\n\nPoint d'accès:\n<b>%{deviceName}</b>\n<b>%{address}</b>",
          title: 'Attention!',
        },
      },
      externalIdValidation: {
        errorMessage: {
          invalidValue: 'Valeur invalide.',
          invalidFormat: 'Format invalide.',
        },
      },
      accessMethod: {
        command: 'Commande',
        doorCode: 'Code de porte',
        keyTag: 'Badge',
        fingerprint: 'Empreinte digitale',
        digitalKey: 'Clé numérique',
        otp: 'Mot de passe à usage unique',
      },
      barrierType: {
        door: 'Porte',
        gate: 'Portail',
      },
      removeDeviceAlert: {
        title: 'Supprimer le périphérique',
        message:
          "Êtes-vous sûr de vouloir supprimer le périphérique du système de gestion des accès?\nLe périphérique sera retiré du point d'accès, qui deviendra inactif dans l'AMS.",
        removeButtonLabel: 'Supprimer',
      },
      confirmChangeAlert: {
        commonDoor: {
          title: 'Porte commune',
          message:
            'Êtes-vous sûr de vouloir changer le type de porte commune? Cela peut avoir une incidence sur les accès accordés dans le système de gestion des accès.',
        },
        accessType: {
          title: "Type d'accès",
          message:
            "Êtes-vous sûr de vouloir changer le type d'accès? Cela peut avoir une incidence sur les accès accordés dans le système de gestion des accès.",
        },
      },
      edit: {
        screenTitle: 'Détails du périphérique - AMS',
      },
    },
    addressForm: {
      screenTitle: "Modifier l'adresse - AMS",
      streetFieldLabel: 'Rue',
      zipCodeFieldLabel: 'Code postal',
      streetNumberFieldLabel: 'Numéro',
      countryFieldLabel: 'Pays',
      cityFieldLabel: 'Ville',
    },
    selectAccessPoint: {
      description: {
        paragraph1:
          "Sélectionnez le point d'accès auquel vous souhaitez ajouter le périphérique. Seuls les points d'accès sans serrure sont affichés.",
        paragraph2: "Points d'accès disponibles",
      },
      screenTitle: "Choisir un point d'accès",
      addressTemplate: '%{street} %{number}, %{city}',
      itemExternalIdLabel: 'ID externe: %{externalId}',
    },
    coordinates: {
      screenTitle: 'Modifier les coordonnées - AMS',
    },
    grovant: {
      overview: {
        information: {
          header: "À propos de l'AMS",
          section1: {
            content:
              "Le système de gestion des accès (AMS) vous permet de gérer l'accès aux portes de cet emplacement.\n\nLOGEMENTS LOCATIFS ET SYSTÈMES DE RÉSERVATION EXTERNES\nSi vous louez le logement via un système de réservation externe, la porte peut être reliée à ce système par l'AMS. Les invités peuvent alors accéder à la porte pendant la période réservée.\n\nAJOUTER UNE PORTE\nSélectionnez «Ajouter un nouveau point d'accès» si la porte n'est pas encore enregistrée dans l'AMS. Sélectionnez «Utiliser un point d'accès existant» si le point d'accès est déjà enregistré, mais n'a pas de serrure.",
          },
          section2: {
            title: "Point d'accès",
            content:
              "Un point d'accès est une porte ou un portail enregistré dans l'AMS, avec son adresse et une description permettant de le trouver.",
          },
          section3: {
            title: "Périphérique d'accès",
            content: "Un périphérique d'accès est la serrure qui verrouille et déverrouille le point d'accès.",
          },
          section4: {
            title: 'Supprimer ou remplacer un périphérique',
            content:
              "Un périphérique peut être retiré de son point d'accès et remplacé par un autre. Le point d'accès reste dans l'AMS, mais il est inactif jusqu'à l'ajout d'un nouveau périphérique.",
          },
        },
        description:
          "Ajoutez des serrures au système de gestion des accès pour gérer l'accès à votre logement locatif.",
      },
      selectDevice: {
        add: {
          description: "Sélectionnez la serrure que vous souhaitez ajouter comme nouveau point d'accès.",
          screenTitle: "Ajouter un nouveau point d'accès",
        },
        replace: {
          description: "Sélectionnez la serrure que vous souhaitez ajouter à un point d'accès existant.",
          screenTitle: "Utiliser un point d'accès existant",
        },
        noDevicesPlaceholder: 'Aucun périphérique disponible.',
        ioModuleOutput1DefaultName: 'Sortie 1',
      },
    },
    selectPartner: {
      screenTitle: 'Choisir le système de gestion',
      choosePartnerDescription:
        "Veuillez entrer les codes de vérification du système de gestion externe (EMS) auquel vous souhaitez attribuer la porte/le point d'accès.",
      confirmPartnerDescription:
        "Est-ce bien le système de gestion externe et le partenaire de location auxquels la porte/le point d'accès doit être attribué?",
      emsTokenInputLabel: 'Entrez les 3 premières lettres du nom du système de gestion externe:',
      verificationCodeInputLabel: 'Entrez un code à 4 chiffres:',
      rentalPartnerNameLabel: 'Nom du partenaire de location:',
      externalManagementSystemLabel: 'Système de gestion externe:',
      noEmsFound: 'Aucun système de gestion externe trouvé. Vérifiez les lettres saisies.',
      emsCodeOptionLabel: "Entrer le code du système d'administration tiers",
      smallOrganizationOptionLabel:
        "Pas de transfert vers un système d'administration tiers. Plus de détails via le bouton d'information.",
      screenTitleSmallOrganization: "Entrer le système d'administration tiers",
    },
    olsvane: {
      selectPartner: {
        choosePartnerDescription:
          "Veuillez entrer le code de vérification du système d'administration tiers auquel vous souhaitez attribuer la porte/le point d'accès.",
        rentalPartnerNameLabel: "Nom de l'organisation:",
        confirmPartnerDescription:
          "Est-ce bien le système d'administration tiers auquel la porte/le point d'accès doit être attribué?",
        externalManagementSystemLabel: "Système d'administration tiers:",
      },
      overview: {
        externalManagementSystemItemLabel: "Système d'administration tiers",
      },
    },
  },
};
