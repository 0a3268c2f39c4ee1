import { login } from '#/core/api/client';
import { userPool } from '#/core/api/userPool';
import { UserLocationRole } from '#/core/enums';
import { CognitoError, getErrorCode, RemoteErrorCode } from '#/core/errors';
import { UserPoolError } from '#/platform/userPool';
import { currentState } from '../store/rootState';

/**
 * Checks the password that the signed-in user types again before a sensitive step, by signing in with it: technicians
 * in their user pool, everybody else at the backend. Rejects with the code of the failure.
 */
export async function validateUserPassword(email: string, password: string): Promise<void> {
  const technician = currentState()?.user.data.roles?.includes(UserLocationRole.Technician);
  try {
    await (technician ? userPool.signIn(email, password) : login(email, password));
  } catch (reason) {
    if (!technician) throw getErrorCode(reason);
    throw reason instanceof UserPoolError ? reason.code : reason;
  }
}

/** Did that check fail for the password, and not for the network or the backend? */
export const isWrongPassword = (reason: unknown) =>
  reason === RemoteErrorCode.USER_BAD_CREDENTIALS || reason === CognitoError.NOT_AUTHORIZED;
