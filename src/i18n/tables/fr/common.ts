/*
 * Holds the French texts shared across the app, from button labels and dialogs to device options,
 * units and iOS permission prompts. Single words are plain strings at the first level, and texts
 * for one feature are grouped in nested objects. The French root table spreads this object, so a
 * first-level key here becomes a first-level key there and mustn't reuse a section name such as
 * devices or screens; nested uses, as in bottomNavigation.devices, don't clash. Texts with %{...}
 * slots are templates completed by the caller, the rest are shown as written.
 */
import type { common as english } from '../en/common';
import type { Some } from '../types';

/**
 * Slots keep their names: 90 minutes split into hours = 1 and minutes = 30 makes timeValueInHours
 * '1 h 30 min'. minSearchLength is plural, so a remainder of 1 has its own key. dates.today ends
 * in 'à' because a time follows. In unsavedChangesAlert 'Oui' means leave, so the message must
 * stay a question that yes answers that way. technicianPasswordInformation demands a special
 * character that passwordInformation doesn't. Names such as NSCameraUsageDescription are
 * Info.plist keys known to iOS and can't be renamed. Keys such as '24hLabel' start with a digit
 * and need quotes and bracket access.
 */
export const common: Some<typeof english> = {
  back: 'Retour',
  next: 'Suivant',
  nextStep: 'Etape suivante',
  confirm: 'Confirmer',
  goBack: 'Revenir',
  finish: 'Terminer',
  skip: 'Passer',
  close: 'Fermer',
  cancel: 'Annuler',
  doNotCancel: 'Ne pas annuler',
  dismiss: 'Fermer',
  connect: 'Connecter',
  edit: 'Modifier',
  save: 'Enregistrer',
  submit: 'Valider',
  continue: 'Continuer',
  delete: 'Supprimer',
  leave: 'Quitter',
  none: 'Aucun',
  ok: 'OK',
  yes: 'Oui',
  no: 'Non',
  on: 'ON',
  off: 'OFF',
  active: 'Actif',
  inactive: 'Inactif',
  lock: 'Verrouiller',
  unlock: 'Déverrouiller',
  closed: 'Fermé',
  open: 'Ouvert',
  online: 'En ligne',
  offline: 'Hors ligne',
  loading: 'Chargement',
  loaderMessage:
    'Veuillez patienter un instant. Le chargement de toutes les informations peut prendre quelques secondes.',
  unknownVendor: 'Fabricant inconnu',
  savedChangesMessage: 'Les modifications ont été enregistrées.',
  watt: 'Watt',
  password: 'Mot de passe',
  passwordInformation:
    'Le mot de passe doit comporter au moins 8 caractères et inclure au moins une lettre majuscule, une lettre minuscule et un chiffre.',
  iAccept: "J'accepte",
  termsOfUse: 'les conditions générales',
  privacyPolicy: 'la politique de confidentialité',
  floorLevel: 'Etage',
  floorLevelNumber: 'Etage %{floorNumber}',
  roles: {
    user: 'Utilisateur',
    admin: 'Administrateur',
    technician: 'Technicien',
    owner: 'Propriétaire',
    guest: 'Invité',
    superUser: 'Superutilisateur',
  },
  bugReporter: {
    reportBug: 'Signaler un problème',
    reportFeedback: 'Suggérer une amélioration',
    talkToUs: 'Contactez-nous',
  },
  logoutAlert: {
    title: 'Se déconnecter',
    message: 'Êtes-vous sûr de vouloir vous déconnecter?',
    logoutButton: 'Se déconnecter',
  },
  unsavedChangesAlert: {
    title: 'Modifications non enregistrées',
    message: 'Vous avez des changements non enregistrés. Êtes-vous sûr de vouloir quitter cette page?',
    leave: 'Oui',
    stay: 'Non',
  },
  exitInstallationAlert: {
    title: "Annulation de l'installation",
    message: "Êtes-vous sûr de vouloir annuler le processus d'installation?",
  },
  deleteARCContactAlert: {
    title: 'Confirmer la suppression',
    message: 'Êtes-vous sûr de vouloir supprimer ce contact?',
  },
  deleteLocationWithGatewayAlert: {
    title: 'Confirmer la suppression',
    message: "Êtes-vous sûr de vouloir supprimer l'emplacement avec cette passerelle?",
  },
  fields: {
    error: 'Erreur',
    success: 'Succès',
    select: 'Sélectionner...',
  },
  developerOptions: {
    screenTitle: 'Options de développement',
    version: 'version',
    enableBugReporter: 'Activer le signalement de bugs',
    copyDeviceToken: 'Copier le jeton du téléphone',
    pushNotRegistered: 'Les notifications push ne sont pas enregistrées.',
    pushNotAvailable: "Les notifications push ne sont pas disponibles dans l'émulateur.",
    enableErrorReports: "Activer les rapports d'erreurs",
    prodApiLabel: 'API de production',
    testApiLabel: 'API de test',
    internalApiLabel: 'API interne',
  },
  backLayer: {
    locations: 'Emplacements',
    cantDeleteRoomTitle: 'Suppression impossible',
    cantDeleteRoomMessage:
      'Une pièce contenant des périphériques ne peut pas être supprimée. Veuillez supprimer vos périphériques ou les attribuer à une autre pièce.',
    deleteRoomConfirmationTitle: 'Confirmation de suppression',
    deleteRoomConfirmationMessage: 'Êtes-vous sûr de vouloir supprimer cette pièce?',
    showEmptyRoomsLabel: 'Afficher les pièces vides',
    myKeychain: 'Mon trousseau de clés',
    searchLocationPlaceholder: 'Rechercher un emplacement',
  },
  locked: 'Verrouillé',
  unlocked: 'Déverrouillé',
  languages: {
    en: 'Anglais',
    nb: 'Norvégien (Bokmål)',
    sv: 'Suédois',
    da: 'Danois',
  },
  timePicker: {
    activationSwitchLabel: 'Définir la durée',
    inactiveStateLabel: 'Inactif',
    minuteLabelShort: 'min',
    hoursLabel: 'heures',
    hourLabel: 'heure',
  },
  technician: {
    loginTitle: 'Connexion technicien',
  },
  countryPickerPlaceholder: 'Choisir le pays',
  scan: 'Scanner',
  bottomNavigation: {
    dashboard: 'Accueil',
    devices: 'Périphériques',
    services: 'Services',
    settings: 'Paramètres',
    automation: 'Règles',
    usermanagement: 'Utilisateurs',
  },
  sendingToGateway: 'Envoi à la passerelle',
  sendingToGatewayMessage: 'Veuillez patienter.',
  resetPasswordEmailSent: 'Un e-mail contenant les instructions à suivre a été envoyé',
  countryPrefixPickerSearchbarPlaceholder: 'Rechercher un pays ou un indicatif',
  productsCard: {
    installedLabel: 'installé (%{quantity})',
  },
  currency: {
    delimiter: ',',
    separator: '.',
    format: 'NOK %n',
  },
  searchbarPlaceholder: 'Rechercher',
  service: {
    healthService: {
      serviceOverview: {
        logoSlogan: "L'aide médicale, près de vous",
        logoDescription: 'Parlez à des professionnels de santé par téléphone, depuis chez vous.',
        talkToUs: 'Contactez-nous',
        '24/7hours': 'Ouvert 24h/24 et 7j/7',
        notAMember: 'Pas encore membre?',
        callButton: 'Appeler le 00 00 00 00',
        serviceLabel: 'Service de santé',
      },
      serviceInformation: {
        logoSlogan: "L'aide médicale, près de vous",
        about: 'À propos du service',
        description:
          "Le service de santé vous permet d'obtenir par téléphone les conseils de professionnels de santé.\n\nLes appels sont facturés au tarif normal de votre opérateur téléphonique.\n\nEn cas d'urgence, appelez toujours le numéro d'urgence.",
      },
    },
  },
  deviceAutoOffTimer: {
    timerLabel: 'Eteindre après',
    timerActiveSwitchLabel: 'Arrêt auto',
    information: {
      title: "À propos de l'arrêt auto",
      content:
        "Avec l'arrêt auto, la prise connectée s'éteint d'elle-même après une durée définie.\n\nActivez la fonction et choisissez la durée. Elle convient aux appareils qui ne doivent pas rester allumés, comme les cafetières et les fers à repasser.",
    },
    menuTitle: "Minuterie d'arrêt auto",
    setAutoOff: 'Définir la durée',
    setAutoOffDuration: "Définissez la durée avant l'arrêt de la prise",
    timerSecondaryLabel: 'Durée max. %{hours} h %{minutes} min',
    timeValueInHours: '%{hours} h %{minutes} min',
    timeValueInMinutes: '%{minutes} min',
  },
  ios: {
    infoPlistStrings: {
      NSCameraUsageDescription: "L'application utilise l'appareil photo pour scanner les codes QR.",
      NSMicrophoneUsageDescription:
        "L'application utilise le microphone pour que vous puissiez parler via vos caméras.",
      NSMotionUsageDescription:
        "L'application n'utilise pas les données de mouvement. Sa bibliothèque de localisation inclut cette fonction.",
      NSPhotoLibraryUsageDescription:
        "L'application utilise vos photos pour que vous puissiez choisir et enregistrer des images.",
      NSLocationAlwaysAndWhenInUseUsageDescription:
        "L'application utilise votre position pour trouver l'adresse de votre logement ainsi que les réseaux et périphériques à proximité.",
      NSLocationAlwaysUsageDescription:
        "L'application utilise votre position pour trouver l'adresse de votre logement ainsi que les réseaux et périphériques à proximité.",
      NSLocationUsageDescription:
        "L'application utilise votre position pour trouver l'adresse de votre logement ainsi que les réseaux et périphériques à proximité.",
      NSLocationWhenInUseUsageDescription:
        "L'application utilise votre position pour trouver l'adresse de votre logement ainsi que les réseaux et périphériques à proximité.",
      NSPhoneCallUsageDescription:
        "L'application utilise le téléphone pour que vous puissiez appeler vos contacts et le centre de télésurveillance.",
    },
  },
  automation: {
    widget: {
      saveEnergy: "Economiser l'énergie",
      quickCooling: 'Refroidissement rapide',
      enableLabel: 'Activer',
    },
  },
  smartplugConnectedDeviceType: {
    refrigeratorLabel: 'Réfrigérateur',
    freezerLabel: 'Congélateur',
    otherLabel: 'Autre',
  },
  sirenLevel: {
    veryHigh: 'Très élevé',
    high: 'Elevé',
    medium: 'Moyen',
    low: 'Adapté aux animaux',
    off: 'OFF',
  },
  numberOfSelectedListElementsLabel: '(%{number}) sélectionnés',
  listActionSwitch: {
    onLabel: 'ON',
    offLabel: 'OFF',
  },
  menuItem: {
    datePicker: {
      headerTitleIOS: 'Choisir la date',
    },
    timePicker: {
      headerTitleIOS: "Choisir l'heure",
    },
  },
  dates: {
    today: "Aujourd'hui à",
    yesterday: 'Hier à',
  },
  wlanEncryption: {
    none: 'Aucun',
    wep: 'WEP',
    wepOpen: 'WEP ouvert',
    wepShared: 'WEP partagé',
    wpa: 'WPA/WPA2',
  },
  network: {
    excellent: 'Excellent',
    veryGood: 'Très bon',
    good: 'Bon',
    poor: 'Faible',
    noSignal: 'Aucun signal',
    unknown: 'Inconnu',
  },
  gsmServiceMode: {
    preferAll: 'Tous les réseaux',
    prefer2G: 'Préférer 2G',
    only2G: '2G uniquement',
    prefer3G: 'Préférer 3G',
    only3G: '3G uniquement',
    prefer4G: 'Préférer 4G',
    only4G: '4G uniquement',
  },
  gatewayConnectionSource: {
    unknown: 'Inconnu',
    ethernet: 'Ethernet',
    wifi: 'WiFi',
    gsm: 'GSM',
  },
  gatewayOfflineDialog: {
    title: 'Passerelle hors ligne',
    message: 'Réessayez plus tard.',
  },
  specificDoorLockOfflineDialog: {
    title: 'Serrure hors ligne',
    message: 'La serrure est hors ligne. Veuillez vérifier votre périphérique.',
  },
  unspecifiedDoorLocksOfflineDialog: {
    title: 'Serrure hors ligne',
    message: "Une des serrures auxquelles l'utilisateur a accès est hors ligne.",
  },
  deviceAggregatedDataChart: {
    scopes: {
      '24hLabel': '24 h',
      '7dLabel': '7 jours',
      '30dLabel': '30 jours',
      '60dLabel': '60 jours',
      '1yLabel': '1 an',
    },
  },
  locationType: {
    apartmentBuilding: "Immeuble d'habitation",
    officeBuilding: 'Immeuble de bureaux',
    apartment: 'Appartement',
    detachedHouse: 'Maison individuelle',
    semiDetachedHouse: 'Maison jumelée',
    rowHouse: 'Maison mitoyenne',
    secondaryHome: 'Résidence secondaire',
    dorm: 'Résidence étudiante',
    other: 'Autre (texte libre)',
    rentalUnit: 'Logement locatif',
  },
  deviceAccessType: {
    private: 'Privé',
    public: 'Public',
    residents: 'Résidents',
    restricted: 'Restreint',
    internal: 'Interne',
  },
  cannotDeleteMasterCodeAlertTitle: 'Impossible de supprimer le code de porte',
  organizationType: {
    housingCommunity: 'Copropriété',
    rentalCompany: 'Société de location',
    other: 'Autre',
  },
  technicianPasswordInformation:
    'Le mot de passe doit comporter au moins 8 caractères et inclure au moins une lettre majuscule, une lettre minuscule, un chiffre et un caractère spécial.',
  lockModuleNotIntegratedAlert: {
    description:
      "Les accès de porte ne peuvent pas encore être créés, car le module n'est pas intégré à la serrure.\nVeuillez consulter les instructions d'appairage pour savoir comment obtenir «Integration activated» sur votre serrure.",
    title: 'Non disponible',
  },
  countryPrefix: 'Indicatif',
  role: {
    superUser: 'Superutilisateur',
  },
  serviceConditions: 'Conditions du service',
  degreeCelsius: '℃',
  timePeriodPicker: {
    hours: '%{value} h',
    minutes: '%{value} min',
  },
  enabled: 'Activé',
  disabled: 'Désactivé',
  noChanges: 'Aucun changement',
  seconds: '%{value} secondes',
  eventList: {
    resolvedBy: 'Confirmée par %{resolvedBy}',
    markAsResolved: 'Confirmer',
    resolvedByYou: 'Confirmée par vous',
  },
  doorAndWindowSensorsConnectedDeviceType: {
    door: 'Porte',
    window: 'Fenêtre',
    refrigerator: 'Réfrigérateur',
    freezer: 'Congélateur',
    armory: 'Armoire à armes',
    medicineCabinet: 'Armoire à pharmacie',
    other: 'Autre',
  },
  updateApp: {
    alert: {
      requiredTitle: 'Mise à jour requise',
      forceUpdate: {
        message: "La version %{appVersion} de l'application contient de graves problèmes. Vous devez la mettre à jour.",
      },
      softUpdate: {
        message: "Une nouvelle version de l'application est disponible. Nous vous recommandons de la mettre à jour.",
      },
      buttonMessage: {
        cancel: 'Annuler',
        update: 'Mettre à jour',
      },
      recommendedTitle: 'Mise à jour recommandée',
    },
  },
  deviceExistsInHomeCareRule:
    "Ce périphérique fait partie d'une règle de soins à domicile. Retirez-le de la règle avant de le supprimer.",
  alertCenter: {
    screenTitle: "Centre d'alertes",
    deviceAlertsSectionHeader: 'Périphériques',
    offlineRulesSectionHeader: 'Règles avec périphériques hors ligne',
    gatewayAlertsSectionHeader: 'Passerelle',
    gatewayUsesGsm: 'Passerelle sur GSM',
    gatewayInSabotage: 'Sabotage de la passerelle',
    gatewayLowBattery: 'Batterie faible de la passerelle',
    gatewayUsesGsmAdvice: 'Veuillez connecter la passerelle au WiFi ou avec un câble Ethernet.',
    noAlertsMessage: "Il n'y a aucune alerte.",
  },
  quickActions: {
    screenTitle: 'Actions rapides',
    newDeviceSectionTitle: 'Ajouter un périphérique',
    rulesSectionTitle: 'Règles',
    usersSectionTitle: 'Utilisateurs',
    devices: {
      manual: 'Ajouter manuellement',
      qrCode: 'Scanner le code QR',
      openScan: 'Rechercher des périphériques',
    },
    rules: {
      newRule: 'Ajouter une règle',
    },
    users: {
      newUser: 'Ajouter un utilisateur',
      newGuestUser: 'Ajouter un utilisateur invité',
    },
  },
  doorCodeInput: {
    '4to6CodeLengthInfo': 'Entrez un code à 4, 5 ou 6 chiffres.',
  },
  accessibility: {
    fullScreen: 'Plein écran',
    exitFullScreen: 'Quitter le plein écran',
    mapLayers: 'Calques de la carte',
    myPosition: 'Ma position',
    rooms: 'Étages et pièces',
    reveal: 'Afficher %{label}',
    options: 'Options',
  },
  components: {
    searchbar: {
      minSearchLength: 'Encore %{length} caractères...',
      minOneSearchLength: 'Encore 1 caractère...',
    },
  },
};
