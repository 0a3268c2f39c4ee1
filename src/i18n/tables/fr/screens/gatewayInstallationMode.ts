import type { gatewayInstallationMode as english } from '../../en/screens/gatewayInstallationMode';
import type { Some } from '../../types';

export const gatewayInstallationMode: Some<typeof english> = {
  screenTitle: "Mode d'installation",
  sectionTitle: "Choisissez le mode d'installation de cette passerelle.",
  sectionHeader: "Le mode choisi ne peut plus être modifié après l'installation.",
  radioButton: {
    standardMode: 'Mode standard',
    certifiedMode: 'Mode certifié',
  },
  standardMode: {
    sectionTitle: 'Mode standard',
    sectionDescription:
      "Pour ceux qui souhaitent plus de choix, par exemple adapter les paramètres d'alarme à leurs besoins au-delà de ce que permet le mode certifié.\n\nRemarque: une compagnie d'assurance peut refuser d'assurer votre bien si l'installation n'est pas réalisée en mode certifié EN-50131.",
  },
  certifiedMode: {
    sectionDescription:
      "Pour ceux qui souhaitent que le système d'alarme suive la norme EN-50131. Certains paramètres d'alarme sont alors imposés par la norme et ne peuvent pas être modifiés.\n\nRemarque: vérifiez auprès de votre compagnie d'assurance si elle exige ce mode.",
    sectionTitle: 'Mode certifié',
  },
  infoDialog: {
    selectedInstallationMode: "Le mode d'installation choisi est:",
    certifiedMode: 'Mode certifié',
    standardMode: 'Mode standard',
    title: "Confirmer le mode d'installation",
    chosenModeInfo:
      "Le mode choisi sera appliqué à la passerelle et ne pourra plus être modifié. Confirmez votre choix avant de poursuivre l'installation.",
  },
};
