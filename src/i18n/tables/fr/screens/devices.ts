import type { devices as english } from '../../en/screens/devices';
import type { Some } from '../../types';

export const devices: Some<typeof english> = {
  devicesList: {
    listOfPendingDevices: 'Périphériques en attente',
    addDevices: 'Ajouter des périphériques',
    lastEvent: 'Dernier événement',
    lastMovement: 'Dernier mouvement',
    temperature: 'Température',
    editDevice: 'Modifier le périphérique',
    deleteDevice: 'Supprimer le périphérique',
    noLocation: 'Aucun emplacement sélectionné',
    noGateway: "Aucune passerelle n'a été ajoutée",
    title: 'Périphériques',
    noDevices: "Aucun périphérique n'a été ajouté.",
    gateway: 'Passerelle',
    enMode: 'Mode EN',
    switch: {
      on: 'ON',
      off: 'OFF',
    },
  },
  addDevicesStack: {
    headerTitle: 'Ajouter un périphérique',
    addANewDevice: 'Ajouter un périphérique',
    cancelAlertTitle: "Annuler l'ajout de périphériques",
    cancelAlertMessage: "Êtes-vous sûr de vouloir annuler l'ajout de périphériques?",
    orderMoreDevices: "Commander d'autres périphériques",
    headerVendorTitle: 'Choisir le fabricant',
    vendorHeaderTitle: 'Choisir le fabricant',
  },
  installationGuideStack: {
    headerTitle: "Guides d'installation",
    screenTitle: 'Que voulez-vous installer?',
  },
  selectDeviceType: {
    screenTitle: 'Choisir le type de périphérique',
  },
  scanQR: {
    header: 'Scannez le code du périphérique',
    description: 'Le code se trouve sur le périphérique ou sur son emballage.',
    link: 'Impossible de scanner le code?',
    verifying: 'Vérification du code...',
    invalidFormat: 'Le format du code est invalide.',
    noScan: "Une erreur s'est produite lors du scan. Réessayez ou entrez le code manuellement",
    retry: 'Réessayer',
  },
  enterEUI: {
    screenTitle: 'Entrer le numéro de série',
    description:
      'Entrez le numéro de série (EUI) à 16 caractères du périphérique. Il se trouve sur le périphérique ou sur son emballage.',
    EUIDeviceNumber: 'Numéro de série (EUI)',
    dontHaveEUI: 'Vous ne trouvez pas le numéro de série? Laissez la passerelle rechercher le périphérique.',
    openScan: 'Rechercher des périphériques',
    invalidEUI: 'Numéro de série invalide',
    correctEUI: 'Numéro de série valide',
  },
  pairingInstruction: {
    screenTitle: "Instructions d'appairage",
  },
  openScan: {
    searching: 'Recherche de périphériques...',
    foundDevices: 'Recherche terminée',
    noDevicesFound: "La passerelle n'a trouvé aucun périphérique",
    stopScanning: 'Arrêter la recherche',
    reactivateScan: 'Relancer la recherche',
    oneDeviceAdded: 'Le périphérique a été ajouté',
    manyDevicesAdded: 'Les périphériques ont été ajoutés',
    followingDevicesHasBeenAdded: 'La passerelle a trouvé ces périphériques:',
  },
  deviceAdded: {
    successfullyAdded: '%{deviceName} a été ajouté',
    dashboard: 'Accueil',
    addDevices: "Ajouter d'autres périphériques",
  },
  deviceConfiguration: {
    removeDevice: 'Supprimer le périphérique',
    deviceName: 'Nom du périphérique',
    addRoom: 'Ajouter une pièce',
    removeDeviceTitle: 'Suppression du périphérique',
    removeDeviceDescription: 'Êtes-vous sûr de vouloir supprimer ce périphérique de la passerelle?',
    removeLastDeviceDescription:
      '%{deviceName} est le dernier périphérique du groupe %{groupName}. Si vous le supprimez, le groupe et les scènes qui lui sont attribuées seront automatiquement supprimés. Êtes-vous sûr de vouloir supprimer ce périphérique?',
    serialNumber: 'Numéro de série',
    networkLinkStrength: 'Intensité du réseau: %{strength}',
    connectedToDevice: 'Connecté à: %{serialNumber}',
    unknownSerialNumber: 'Périphérique inconnu',
    connectionInfoNotSupportedLabel: 'Non pris en charge',
    commonDoorSwitchLabel: 'Porte commune',
    commonDoorType: 'Type de porte commune',
    accessTypeFieldLabel: "Type d'accès",
    gatewayConnectionLabel: 'Passerelle',
    deviceOfflinePlaceholer: 'Périphérique hors ligne',
    deviceTypeLabel: 'Type de périphérique',
    accessType: {
      sectionInfo: {
        description: "Le type d'accès détermine qui peut utiliser cette porte.",
        subTitle: 'Choisissez qui peut utiliser la porte',
        title: "Type d'accès",
        public: {
          title: 'Public',
          description: 'Toute personne ayant accès au bâtiment peut utiliser la porte.',
        },
        residents: {
          title: 'Résidents',
          description: 'Seuls les résidents peuvent utiliser la porte.',
        },
        restricted: {
          title: 'Restreint',
          description: 'Seuls les utilisateurs sélectionnés peuvent utiliser la porte.',
        },
        private: {
          title: 'Privé',
          description: 'Seuls les utilisateurs de cet emplacement peuvent utiliser la porte.',
        },
      },
    },
    disableCommonDoorConfirmationAlert: {
      title: 'Désactiver la porte commune',
      message: 'Êtes-vous sûr de vouloir que cette porte ne soit plus une porte commune?',
    },
    deviceAssignedToAmsEditAlert: {
      title: "Périphérique attribué à l'AMS",
      message:
        "Ce périphérique est attribué au système de gestion des accès. N'oubliez pas de mettre également à jour le service AMS.",
    },
    deviceAssignedToAmsDeleteAlert: {
      message:
        'Ce périphérique est attribué au système de gestion des accès. Il doit être retiré de ce service avant que vous puissiez le supprimer.',
      title: 'Suppression impossible',
    },
    deviceInAubrelRuleAlert: {
      title: 'Mettre à jour le périphérique',
      message: 'Le périphérique est utilisé dans une règle Aubrel. Êtes-vous sûr de vouloir modifier ses paramètres?',
    },
  },
  configureLocation: {
    nameLabel: 'Nom',
    floorNameLabel: 'Etage',
    roomNameLabel: 'Pièce',
    editLocation: "Modifier l'emplacement",
    deleteLocation: "Supprimer l'emplacement",
    addNewRoom: 'Ajouter une nouvelle pièce',
    editRoom: 'Modifier la pièce',
  },
  setupInstruction: {
    howTo: 'Comment <b>activer le périphérique.</b>',
    powerUp: 'Mettez <b>votre périphérique sous tension.</b>',
    insert: 'Insérez <b>les piles.</b>',
    remove: 'Retirez <b>la languette isolante.</b>',
    or: 'ou',
    connect: 'Branchez-le sur <b>une prise de courant.</b>',
    moreInfo: "Pour plus d'informations sur le montage du périphérique, consultez le manuel du fabricant.",
    moreInfoUrl: "Pour plus d'informations sur le montage du périphérique, consultez %{url}.",
    confirmationCheckboxLabel: 'Le périphérique est activé',
    cancelAlertTitle: "Annuler l'ajout de périphériques",
    cancelAlertMessage:
      "Le périphérique sera supprimé de la passerelle. Êtes-vous sûr de vouloir annuler l'ajout de ce périphérique?",
  },
  pairingInstructionStack: {
    headerTitle: "Instructions d'appairage",
  },
  selectVendor: {
    vendor: 'Fabricant',
    other: 'Autres',
    screenTitle: 'Choisir le fabricant',
    installationGuideScreenTitle: "Guides d'installation",
    pairingInstructionScreenTitle: "Instructions d'appairage",
    addDeviceScreenTitle: 'Ajouter un périphérique',
    manufacturerScreenSubTitle: 'Choisissez le fabricant du périphérique',
    deviceScreenSubTitle: 'Choisissez le périphérique',
    noDeviceFound: 'Aucun périphérique trouvé.',
    searchbar: {
      placeholder: 'Rechercher un périphérique',
      helperText: 'Entrez le nom du périphérique ou de son fabricant',
    },
  },
  instructions: {
    searchbar: {
      placeholder: 'Rechercher un périphérique',
      helperText: 'Entrez le nom du périphérique ou de son fabricant',
      noDeviceFound: 'Aucun périphérique trouvé.',
    },
  },
};
