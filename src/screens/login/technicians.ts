// Technicians sign in at a hosted user pool, whose failures have names rather than error codes.
import { userPool } from '#/core/api/userPool';
import { CognitoError, LocalErrorCode } from '#/core/errors';
import { ExpectedError } from '#/core/store/area';
import { isUnreachable, UserPoolError } from '#/platform/userPool';

/** The `cognitoError` of a call that got no response. */
export const NETWORK_ERROR = 'NetworkError';

/** Expected, so no error report is filed for a technician's wrong password. */
class PoolFailure extends ExpectedError {
  constructor(readonly cognitoError: string) {
    super(LocalErrorCode.UNKNOWN_ERROR);
  }
}

function rethrow(reason: unknown): never {
  if (reason instanceof UserPoolError) throw new PoolFailure(reason.code);
  throw new PoolFailure(isUnreachable(reason) ? NETWORK_ERROR : 'UnknownError');
}

/** The failure payload of a technician's request. `cognitoError` is null if the backend failed, not the pool. */
export const technicianFailure = (error: number, _payload: unknown, reason: unknown) => ({
  error,
  cognitoError: reason instanceof PoolFailure ? reason.cognitoError : null,
});

export const signInAtPool = (email: string, password: string) => userPool.signIn(email, password).catch(rethrow);

export async function completeNewPassword(email: string, password: string, newPassword: string) {
  // Signing in again opens a fresh challenge; the first one may have expired.
  await userPool.signIn(email, password).catch((reason: unknown) => {
    if (!(reason instanceof UserPoolError && reason.code === CognitoError.NEW_PASSWORD_REQUIRED)) rethrow(reason);
  });
  await userPool
    .completeNewPassword(newPassword, { email, name: email, locale: 'en', given_name: email })
    .catch(rethrow);
}
