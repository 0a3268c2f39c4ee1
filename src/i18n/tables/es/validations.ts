/*
 * Holds the Spanish messages for rejected form input. The table checks nothing itself: validation
 * code picks a key, and the limits named in the texts have to agree with the limits that code
 * applies.
 */
import type { validations as english } from '../en/validations';
import type { Some } from '../types';

/**
 * %{min}, %{max} and %{length} are filled in by the caller, so their names must stay untranslated.
 * With min = 8, min reads 'Debe contener al menos 8 caracteres', the same as the fixed atLeast8.
 * The fixed messages take no value, so a changed limit means editing the text. exactly and
 * atLeast7Digits speak of digits, the others with a length speak of characters.
 */
export const validations: Some<typeof english> = {
  required: 'Requerido',
  thisFieldIsRequired: 'Este campo es requerido',
  invalidEmail: 'Dirección de correo electrónico es inválida.',
  minimumOneContact: 'Se requiere al menos una persona de contacto',
  onlyDigitsAllowed: 'Solo se permiten dígitos',
  min: 'Debe contener al menos %{min} caracteres',
  max: 'Debe contener como máximo %{max} caracteres',
  atLeast7Digits: 'Debe contener al menos 7 dígitos',
  atLeast4: 'Debe contener al menos 4 caracteres',
  atLeast8: 'Debe contener al menos 8 caracteres',
  atMost16: 'Debe contener como máximo 16 caracteres',
  exactly: 'Debe contener exactamente %{length} dígitos',
  capitalLetter: 'Debe contener al menos 1 mayúscola',
  character: 'Debe contener al menos 1 caracter',
  digit: 'Debe contener al menos 1 dígito',
  noMatch: 'Contraseñas no son iguales',
  pinsDontMatch: 'Códigos PIN no son iguales',
  invalidFormat: 'Formato inválido',
  invalidPassword: 'Contraseña inválida',
  doorCodesDontMatch: 'Los códigos de puerta no son iguales',
  invalidSymbol: 'Símbolo inválido',
  invalidPhoneNumber: 'Número telefónico inválido',
  ownEmailNotAvailable: 'Dirección de correo electrónico es inválida.',
  mustIncludeLowercase: 'Debe contener una letra minúscula.',
  mustIncludeUppercase: 'Debe contener una letra mayúscula.',
  mustIncludeNumeric: 'Debe contener un carácter numérico.',
  mustIncludeSpecial: 'Debe contener un carácter especial.',
  guestUserInvitationEmailRequired:
    'Si deseas enviar una invitación por correo electrónico, debes ingresar una dirección de correo electrónico.',
};
