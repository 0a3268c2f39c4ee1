import type { invitationCode as english } from '../../en/screens/invitationCode';
import type { Some } from '../../types';

export const invitationCode: Some<typeof english> = {
  header: "Entrer le code d'invitation",
  description: "Le code d'invitation à 36 caractères est fourni avec le code QR",
  label: "Code d'invitation",
  invalidFormat: "Le format du code d'invitation est invalide. Il doit comporter exactement 36 caractères.",
  verify: 'Vérifier',
};
