import { secrets } from '#/platform/secrets';

/** `pool`: a technician's session, whose tokens come from the hosted user pool. */
export type Tokens = { access: string | null; refresh: string | null; pool: boolean };

const keys = {
  access: 'access_token',
  refresh: 'refresh_token',
  pool: 'is_cognito_session',
  push: 'registered_push_token',
} as const;
const none: Tokens = { access: null, refresh: null, pool: false };

function read(key: string) {
  try {
    return secrets.get(key) || null;
  } catch {
    return null;
  }
}
function write(key: string, text: string) {
  try {
    secrets.set(key, text);
  } catch {
    console.warn(`Could not store "${key}"; it is kept until the app ends.`);
  }
}

let tokens: Tokens = { access: read(keys.access), refresh: read(keys.refresh), pool: read(keys.pool) !== null };
let pushToken = read(keys.push);
let sessionCount = 0;
let removal: Promise<boolean> = Promise.resolve(true);

export const currentTokens = () => tokens;
export const signedIn = () => tokens.access !== null || tokens.refresh !== null;
/** Changes at every sign-out, so that responses from an earlier session can be discarded. */
export const currentSessionId = () => sessionCount;

export async function saveTokens(changes: Partial<Tokens>) {
  tokens = { ...tokens, ...changes };
  const snapshot = tokens;
  // Removal is asynchronous on phones: wait, or it would delete the tokens written here.
  await removal;
  if (snapshot !== tokens) return;
  if (tokens.access) write(keys.access, tokens.access);
  if (tokens.refresh) write(keys.refresh, tokens.refresh);
  if (tokens.pool) write(keys.pool, 'true');
}

/** The push token that the backend has accepted in this session. */
export const registeredPushToken = () => pushToken;
export function saveRegisteredPushToken(token: string | null) {
  pushToken = token;
  write(keys.push, token ?? '');
}

/** Removes the key, or else overwrites it: an empty value reads as none. */
async function forget(key: string) {
  try {
    await secrets.remove(key);
  } catch {
    try {
      secrets.set(key, '');
    } catch {
      return false;
    }
  }
  return true;
}

/** Ends the session: clears the tokens and invalidates requests in flight. Resolves false if storage failed. */
export function removeTokens(): Promise<boolean> {
  sessionCount += 1;
  tokens = none;
  pushToken = null;
  removal = Promise.all(Object.values(keys).map(forget)).then((forgotten) => !forgotten.includes(false));
  return removal;
}
