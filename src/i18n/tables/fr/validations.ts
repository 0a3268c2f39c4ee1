import type { validations as english } from '../en/validations';
import type { Some } from '../types';

export const validations: Some<typeof english> = {
  required: 'Champ obligatoire',
  thisFieldIsRequired: 'Ce champ est requis',
  invalidEmail: 'Adresse e-mail invalide',
  minimumOneContact: 'Au moins un contact est requis',
  onlyDigitsAllowed: 'Seuls les chiffres sont autorisés',
  min: 'Doit contenir au moins %{min} caractères',
  max: 'Doit contenir au maximum %{max} caractères',
  atLeast7Digits: 'Doit comporter au moins 7 chiffres',
  atLeast4: 'Doit comporter au moins 4 caractères',
  atLeast8: 'Doit comporter au moins  de 8 caractères',
  atMost16: 'Doit comporter au maximum 16 caractères',
  exactly: 'Doit avoir exactement %{length} chiffres',
  capitalLetter: 'Doit contenir au moins 1 lettre majuscule',
  character: 'Doit contenir au moins 1 caractère',
  digit: 'Doit contenir au moins 1 chiffre',
  noMatch: 'Les mots de passe ne correspondent pas',
  pinsDontMatch: 'Les codes PIN ne correspondent pas',
  invalidFormat: 'Format invalide',
  invalidPassword: 'Mot de passe incorrect',
  doorCodesDontMatch: 'Les codes de la porte ne correspondent pas.',
  invalidSymbol: 'Symbole invalide',
  invalidPhoneNumber: 'Numéro de téléphone invalide',
  ownEmailNotAvailable: 'Adresse e-mail invalide',
  mustIncludeLowercase: 'Doit contenir une lettre minuscule.',
  mustIncludeUppercase: 'Doit contenir une lettre majuscule',
  mustIncludeNumeric: 'Doit contenir un caractère numérique',
  mustIncludeSpecial: 'Doit contenir un caractère spécial',
  guestUserInvitationEmailRequired:
    'Si vous souhaitez envoyer une invitation par e-mail, vous devez saisir une adresse e-mail.',
};
