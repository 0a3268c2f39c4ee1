// The technicians' user pool: the part of its JSON protocol that the app uses.
import { type Fields, HttpError } from '../router';
import { entry, type State } from '../state/state';
import { newTokens, takeRefreshToken } from '../state/tokens';

const SERVICE = 'AWSCognitoIdentityProviderService.';
/**
 * The return type `never` allows its use after `??`. Each refusal has status 400, so clients tell
 * them apart by `__type`.
 */
function denied(__type: string, message: string): never {
  throw new HttpError(400, { __type, message });
}
/**
 * Turns a missing or non-object value into `{}`, so that destructuring it gives undefined fields
 * instead of throwing.
 */
const parts = (value: unknown) => (typeof value === 'object' && value !== null ? (value as Fields) : {});

/**
 * `old` is the refresh token being used, if any. A refresh then returns no new `RefreshToken`; a
 * sign-in does.
 */
function session(state: State, userId: string, old?: string) {
  const user = entry(state.users, userId) ?? denied('UserNotFoundException', 'User does not exist.');
  const { access, refresh } = newTokens(state, user, old);
  const result = { AccessToken: access, IdToken: access, ExpiresIn: state.tokenLife, TokenType: 'Bearer' };
  return { AuthenticationResult: old ? result : { ...result, RefreshToken: refresh } };
}

export function userPool(state: State, target: string, body: Fields) {
  // `AWSCognitoIdentityProviderService.InitiateAuth` becomes `InitiateAuth`.
  const operation = target.replace(SERVICE, '');
  if (operation === 'InitiateAuth') {
    const { USERNAME, PASSWORD, REFRESH_TOKEN } = parts(body.AuthParameters);
    // The protocol has two names for the same flow.
    if (body.AuthFlow === 'REFRESH_TOKEN_AUTH' || body.AuthFlow === 'REFRESH_TOKEN') {
      const refresh = String(REFRESH_TOKEN);
      const user = takeRefreshToken(state, refresh) ?? denied('NotAuthorizedException', 'Invalid Refresh Token');
      return session(state, user.id, refresh);
    }
    const known = entry(state.pool, String(USERNAME)) ?? denied('UserNotFoundException', 'User does not exist.');
    if (known.password !== PASSWORD) denied('NotAuthorizedException', 'Incorrect username or password.');
    if (!known.mustChange) return session(state, known.userId);
    // No tokens are issued until the password is changed. The `Session` value must come back
    // unchanged in the challenge response below.
    return { ChallengeName: 'NEW_PASSWORD_REQUIRED', Session: `change-${known.userId}`, ChallengeParameters: {} };
  }
  if (operation === 'RespondToAuthChallenge') {
    const { USERNAME, NEW_PASSWORD } = parts(body.ChallengeResponses);
    const known = entry(state.pool, String(USERNAME));
    // Once the password is changed, `mustChange` is false, so the same challenge can't be answered
    // twice.
    if (!known?.mustChange || body.Session !== `change-${known.userId}`)
      return denied('NotAuthorizedException', 'Invalid session for the user.');
    // At least eight characters with a lowercase letter, an uppercase letter and a digit:
    // `Abcdefg1` passes, `abcdefg1` doesn't.
    if (!/^(?=.*[a-z])(?=.*[A-Z])(?=.*\d).{8,}$/.test(String(NEW_PASSWORD)))
      denied('InvalidPasswordException', 'Password does not conform to policy');
    // Changes the pool record itself, so the next `InitiateAuth` with the new password gets a
    // session at once.
    Object.assign(known, { password: String(NEW_PASSWORD), mustChange: false });
    return session(state, known.userId);
  }
  if (operation === 'RevokeToken') {
    // The result is ignored, so revoking an unknown token gets the same empty reply.
    takeRefreshToken(state, String(body.Token));
    return {};
  }
  return denied('UnknownOperationException', operation);
}
