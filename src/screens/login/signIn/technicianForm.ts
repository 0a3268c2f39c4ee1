import { EditionConfig } from '#/core/config';
import { CognitoError } from '#/core/errors';
import type { TextKey } from '#/core/i18n';
import { messageWith } from '#/core/utils/formatters/messages';
import { object, requiredEmailRule, requiredRule, string } from '#/core/utils/validation';
import { technicianResetPassword, technicianSignIn } from '../state/auth';
import { NETWORK_ERROR } from '../technicians';

export const emptyValues = { email: '', password: '', newPassword: '' };
type Values = typeof emptyValues;

export const schema = object({
  email: requiredEmailRule,
  password: requiredRule,
  // The user pool's password policy.
  newPassword: string()
    .min(8, messageWith('validations.min', { min: 8 }))
    .matches(/[a-z]/, { name: 'lowercase', message: 'validations.mustIncludeLowercase' })
    .matches(/[A-Z]/, { name: 'uppercase', message: 'validations.mustIncludeUppercase' })
    .matches(/[0-9]/, { name: 'numeric', message: 'validations.mustIncludeNumeric' })
    .matches(/[\^$*.[\]{}()?\-"!@#%&/,><':;|_~`=+]/, { name: 'special', message: 'validations.mustIncludeSpecial' }),
});

export const toRequest = ({ email, password, newPassword }: Values) =>
  newPassword
    ? technicianResetPassword(email.toLowerCase(), password, newPassword)
    : technicianSignIn(email.toLowerCase(), password);

export const isDeveloper = ({ email, password }: Values) =>
  email === 'dev' && password === EditionConfig.developerAccessCode;

const poolErrors: Record<string, TextKey | undefined> = {
  [CognitoError.NEW_PASSWORD_REQUIRED]: 'errors.cognitoNewPasswordRequired',
  [CognitoError.RESET_REQUIRED]: 'errors.cognitoResetRequired',
  [CognitoError.NOT_AUTHORIZED]: 'errors.invalidCredentials',
  [CognitoError.USER_NOT_FOUND]: 'errors.invalidCredentials',
  [CognitoError.INVALID_PASSWORD_FORMAT]: 'errors.cognitoInvalidPasswordFormat',
  [NETWORK_ERROR]: 'errors.noInternetConnection',
};
export const poolErrorText = (name: string) => poolErrors[name] ?? 'errors.defaultMessage';
