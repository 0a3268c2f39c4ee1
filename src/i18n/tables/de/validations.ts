import type { validations as english } from '../en/validations';
import type { Some } from '../types';

export const validations: Some<typeof english> = {
  required: 'Erforderlich',
  thisFieldIsRequired: 'Dieses Felt ist erforderlich',
  invalidEmail: 'Ungültige E-Mail-Adresse',
  minimumOneContact: 'Es ist mindestens ein Kontakt erforderlich',
  onlyDigitsAllowed: 'Es sind nur Ziffern erlaubt',
  min: 'Muss mindestens %{min} Zeichen lang sein',
  max: 'Muss höchstens %{max} Zeichen lang sein',
  atLeast7Digits: 'Muss mindestens 7 Stellen lang sein',
  atLeast4: 'Muss mindestens 4 Zeichen lang sein',
  atLeast8: 'Muss mindestens 8 Zeichen lang sein',
  atMost16: 'Muss höchstens 16 Zeichen lang sein',
  exactly: 'Muss genau %{length} Stellen lang sein',
  capitalLetter: 'Muss mindestens 1 Großbuchstaben enthalten',
  character: 'Muss mindestens 1 Zeichen enthalten',
  digit: 'Muss mindestens 1 Ziffer enthalten',
  noMatch: 'Passwörter stimmen nicht überein',
  pinsDontMatch: 'PIN-Nummern stimmen nicht überein',
  invalidFormat: 'Ungültiges Format',
  invalidPassword: 'Ungültiges Passwort',
  doorCodesDontMatch: 'Türcodes stimmen nicht überein.',
  invalidSymbol: 'Ungültiges Zeichen',
  invalidPhoneNumber: 'Ungültige Telefonnummer',
  ownEmailNotAvailable: 'Ungültige E-Mail-Adresse',
  mustIncludeLowercase: 'Muss Kleinbuchstaben enthalten.',
  mustIncludeUppercase: 'Muss Großbuchstaben enthalten',
  mustIncludeNumeric: 'Muss ein numerisches Zeichen enthalten',
  mustIncludeSpecial: 'Muss ein Sonderzeichen enthalten',
  guestUserInvitationEmailRequired:
    'Wenn Sie eine E-Mail-Einladung senden möchten, müssen Sie eine E-Mail-Adresse eingeben.',
};
