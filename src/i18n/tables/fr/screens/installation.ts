import type { installation as english } from '../../en/screens/installation';
import type { Some } from '../../types';

export const installation: Some<typeof english> = {
  scanQR: {
    header: 'Ajouter une passerelle',
    subheader: 'Scannez le code QR pour enregistrer la passerelle',
    description: "Il se trouve à l'arrière de la passerelle.",
    link: 'Pas de code QR ou impossible de le scanner?',
    verifying: 'Vérification du code...',
    verified: 'Code vérifié',
    invalidFormat: 'Le format du code QR est invalide.',
    retry: 'Réessayer',
    backdropHeader: 'Scanner le code QR',
    invalidQR: "Ce code QR n'appartient pas à une passerelle.",
    permissionUnauthorized: "Accès à l'appareil photo non autorisé",
    permissionPending: "Autorisation de l'appareil photo en attente",
  },
  serialNumber: {
    header: 'Ajouter une passerelle',
    serialNumberDescription:
      "Vous trouverez le numéro de série (S/N) et le code d'installation (Inst code) sur la passerelle.",
    installationCodeDescription:
      "Saisissez les 4 derniers chiffres du code d'installation (Inst code) visible sur la passerelle.",
    serialInputLabel: 'Numéro de série (S/N)',
    installationCodeInputLabel: "Code d'installation (Inst code)",
    validate: 'Vérifier',
  },
  validatedGateway: {
    header: 'Passerelle trouvée',
    description: 'La passerelle est prête à être enregistrée.',
  },
  selectNetwork: {
    header: 'Choisir le réseau',
    addNetwork: 'Ajouter un réseau',
    backdropHeader: 'Choisir le réseau WiFi',
  },
  enterPassword: {
    header: 'Entrer le mot de passe',
  },
  installationCompleted: {
    header: 'La passerelle est enregistrée.',
    instructions:
      "Vous pouvez maintenant ajouter des périphériques. La passerelle peut être connectée au WiFi, mais nous recommandons d'utiliser le câble Ethernet.",
    addDevices: 'Ajouter des périphériques',
    dashboard: 'Accueil',
    screenTitle: 'Installation terminée',
  },
  arcOptionalConfirmationDialogTitle: "Le service de télésurveillance n'est pas disponible",
  arcOptionalConfirmationDialogMessage:
    "Le service de télésurveillance n'est pas disponible pour ce code postal. Êtes-vous sûr de vouloir poursuivre l'installation?",
  partnerCode: {
    screenTitle: 'Entrer le code partenaire',
    enterPartnerPrefix: 'Veuillez entrer les 3 premières lettres du nom du partenaire.',
    enterPartnerCodeDescription:
      "Veuillez entrer un code à %{codeLength} chiffres pour identifier le cocontractant responsable de l'abonnement. Ce code est disponible auprès de lui.",
  },
  selectLocationType: {
    screenTitle: "Choisir le type d'emplacement",
    customTypeFieldLabel: "Type d'emplacement",
  },
  selectCountry: {
    screenTItle: 'Choisir le pays',
  },
  arcInvalidPostalCodeDialog: {
    title: "Le service de télésurveillance n'est pas disponible",
    message: "Le code postal saisi est invalide. Êtes-vous sûr de vouloir poursuivre l'installation?",
  },
  arcUnhandledCountryDialog: {
    message:
      "Le service de télésurveillance n'est pas disponible dans ce pays. Êtes-vous sûr de vouloir poursuivre l'installation?",
    title: "Le service de télésurveillance n'est pas disponible",
  },
};
