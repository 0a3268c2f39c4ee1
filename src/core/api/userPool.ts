import { backend } from '#/core/boot';
import { retrieveData, storeData } from '#/core/utils/storage';
import { secrets } from '#/platform/secrets';
import { createUserPool, type Session, UserPoolError } from '#/platform/userPool';

// Secure storage only takes short values, so only the refresh token is persisted; the first call after a start renews
// the session.
const key = 'user_pool_refresh_token';
let session: Session | null | undefined;

function stored(): Session | null {
  const refreshToken = retrieveData(key);
  return refreshToken ? { accessToken: '', refreshToken, expiresAt: 0 } : null;
}

const { userPoolId, userPoolWebClientId } = backend.userPool;
/** The hosted user pool in which technicians sign in. */
export const userPool = createUserPool({
  clientId: userPoolWebClientId,
  // A pool's id begins with its region: "eu-central-1_Ab3dE6gH9".
  region: userPoolId.split('_')[0]!,
  endpoint: backend.poolEndpoint,
  store: {
    get() {
      session ??= session === null ? null : stored();
      return session;
    },
    set(next) {
      session = next;
      if (next) storeData(key, next.refreshToken);
      else secrets.remove(key).catch(() => {});
    },
  },
});

/** Forces a renewal after the backend rejected the access token, even if it has not expired by the phone's clock. */
export function renewedSession() {
  session &&= { ...session, expiresAt: 0 };
  return userPool.currentSession();
}

const fatal = ['NoCurrentUser', 'NotAuthorizedException', 'UserNotFoundException', 'PasswordResetRequiredException'];
/** Whether the pool has no user or has revoked the session, so that only a new sign-in helps. */
export const sessionEnded = (reason: unknown) => reason instanceof UserPoolError && fatal.includes(reason.code);
