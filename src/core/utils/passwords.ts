import { login } from '#/core/api/client';
import { userPool } from '#/core/api/userPool';
import { UserLocationRole } from '#/core/enums';
import { CognitoError, getErrorCode, LocalErrorCode, RemoteErrorCode } from '#/core/errors';
import { formatError } from '#/core/errors/format';
import { isUnreachable, UserPoolError } from '#/platform/userPool';
import { FieldError } from '../forms/fieldError';
import { currentState } from '../store/rootState';

/**
 * Re-checks the signed-in user's password by signing in with it: technicians at the user pool, others at the backend.
 * Rejects with the error code.
 */
export async function validateUserPassword(email: string, password: string): Promise<void> {
  const technician = currentState()?.user.data.roles?.includes(UserLocationRole.Technician);
  try {
    await (technician ? userPool.signIn(email, password) : login(email, password));
  } catch (reason) {
    if (technician && isUnreachable(reason)) throw LocalErrorCode.NO_INTERNET_CONNECTION;
    throw reason instanceof UserPoolError ? reason.code : getErrorCode(reason);
  }
}

/** Whether `validateUserPassword` failed on the password itself, not on the network or the backend. */
export const isWrongPassword = (reason: unknown) =>
  reason === RemoteErrorCode.USER_BAD_CREDENTIALS || reason === CognitoError.NOT_AUTHORIZED;

/** Checks the password typed into a form's `password` field. Throws the message for it. */
export const checkPasswordField = (email: string, password: string) =>
  validateUserPassword(email, password).catch((reason) => {
    const message = isWrongPassword(reason) ? 'validations.invalidPassword' : formatError(getErrorCode(reason));
    throw new FieldError('password', message);
  });
