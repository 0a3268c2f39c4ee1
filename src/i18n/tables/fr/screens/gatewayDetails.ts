import type { gatewayDetails as english } from '../../en/screens/gatewayDetails';
import type { Some } from '../../types';

export const gatewayDetails: Some<typeof english> = {
  statusSectionTitle: 'Statut',
  connectionStatusLabel: 'Etat de la connexion',
  activeConnectionLabel: 'Connexion active',
  networksSectionTitle: 'Réseaux',
  configureWiFiLabel: 'Configurer le WiFi',
  gsmStatusLabel: 'Etat du GSM',
  gsmNetworkLabel: 'Réseau GSM',
  gsmSignalLabel: 'Intensité du signal GSM',
  configureGsmLabel: 'Configurer le GSM',
  infoSectionTitle: 'Infos',
  certificationLabel: 'Certification',
  serialNumberLabel: 'Numéro de série',
  firmwareLabel: 'Micrologiciel',
  manufacturerLabel: 'Fabricant',
  ethernetStatusLabel: 'Ethernet',
  wifiNetworkLabel: 'Réseau WiFi',
  wifiSignalLabel: 'Intensité du signal WiFi',
  configureWifiLabel: 'Configurer le WiFi',
  gsmServiceModeLabel: 'Mode de service GSM',
  gsmStatusSectionTitle: 'Etat du GSM',
  simCardSectionTitle: 'Carte SIM',
  apnLabel: 'APN',
  pinLabel: 'PIN',
  embeddedSimCardSectionTitle: 'Carte SIM intégrée',
  activeSimLabel: 'SIM active',
  embeddedSimCardLabel: 'SIM intégrée',
  simCardLabel: 'Carte SIM',
  configureGsmScreenTitle: 'Configurer le GSM',
  editApnFieldLabel: 'APN',
  editPinFieldLabel: 'PIN',
  editApnDialogTitle: "Modifier l'APN",
  editPinDialogTitle: 'Modifier le PIN de la carte SIM',
  sabotageDetected: 'Sabotage détecté',
  switchActiveSimConfirmationTitle: 'Choisir une nouvelle SIM active?',
  switchActiveSimConfirmationMessage:
    'Le changement de carte SIM nécessite les bons paramètres pour la nouvelle carte SIM. Si le GSM est votre connexion active, la passerelle sera hors ligne pendant le changement.\n\nVoulez-vous poursuivre le changement de carte SIM?',
  activeSimSwitchLabel: 'Active',
  wifiNotConnectedError: 'Veuillez réessayer de vous connecter à votre WiFi.',
  batteryVoltageLabel: 'Tension de la batterie',
  batteryVoltageValuePlaceholder: 'Aucune batterie',
  powerSourceVoltageLabel: "Tension d'alimentation",
  resetWiFiSettingsDialogMessage:
    "<b>REMARQUE:</b> si vous supprimez les paramètres WiFi actuels, votre passerelle ne sera plus connectée à Internet si aucun câble Ethernet n'est branché ou si le signal GSM est faible.\n\nVous devez entrer votre mot de passe pour pouvoir confirmer la suppression des paramètres WiFi.",
  removeWifiSettingsLabel: 'Supprimer les paramètres WiFi actuels',
  resetWiFiSettingsConfirmationButtonLabel: 'Supprimer',
  connectionType: {
    ethernet: 'Ethernet',
    wifi: 'WiFi',
    gsm: 'GSM',
  },
  connectionStatus: {
    connected: 'Connecté',
    disconnected: 'Déconnecté',
  },
  information: {
    headerTitle: 'Détails de la passerelle',
    status: {
      title: 'Statut',
      message: 'Indique si la passerelle est en ligne et quelle connexion elle utilise actuellement.',
    },
    networks: {
      title: 'Réseaux',
      message:
        "Affiche la configuration et l'état des 3 types de connexion disponibles pour cette passerelle: Ethernet, WiFi et GSM. Ethernet ou WiFi sont les connexions principales.\n\nConfigurez le WiFi ou la carte SIM GSM en appuyant sur <u>Configurer le WiFi</u> ou <u>Configurer le GSM</u>.",
    },
    certificationInfo: {
      title: 'Certification',
      message: "Certification (EN 50131) uniquement si l'installation est en mode EN.",
    },
    wifi: {
      title: 'Réseau WiFi',
      message:
        "La passerelle prend uniquement en charge la bande 2,4 GHz. Les réseaux 5 GHz n'apparaissent donc pas dans la liste des réseaux disponibles.",
    },
    removeWifiSettings: {
      title: 'Supprimer les paramètres WiFi actuels',
      message:
        'Si vous supprimez les paramètres WiFi, un nouveau SSID et un mot de passe seront nécessaires pour vous reconnecter plus tard à un réseau WiFi.',
    },
  },
  sabotageAlert: {
    title: 'Sabotage de la passerelle',
    message:
      "Un sabotage a été détecté sur la passerelle. L'armement n'est plus possible. Veuillez vérifier votre périphérique.",
    instructionHeader: 'Pour mettre fin au sabotage, veuillez vérifier les points suivants:',
    instructionContent:
      '1. Vérifiez si la passerelle a été endommagée\n2. Vérifiez si le support de sécurité est mal fixé ou a été retiré',
  },
};
