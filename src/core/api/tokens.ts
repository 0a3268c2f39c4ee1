import { secrets } from '#/platform/secrets';

/** `pool`: a technician's session, whose tokens come from the hosted user pool. */
export type Tokens = { access: string | null; refresh: string | null; pool: boolean };

const keys = { access: 'access_token', refresh: 'refresh_token', pool: 'is_cognito_session' } as const;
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

let held: Tokens = { access: read(keys.access), refresh: read(keys.refresh), pool: read(keys.pool) !== null };
let signIns = 0;
let removal: Promise<boolean> = Promise.resolve(true);

export const currentTokens = () => held;
export const signedIn = () => held.access !== null || held.refresh !== null;
/** Tells one sign-in from the next: what was asked for in an earlier one is nobody's any more. */
export const currentSignIn = () => signIns;

export async function saveTokens(changes: Partial<Tokens>) {
  held = { ...held, ...changes };
  const mine = held;
  // Removing takes a moment on phones, and must not take what comes after it.
  await removal;
  if (mine !== held) return;
  if (held.access) write(keys.access, held.access);
  if (held.refresh) write(keys.refresh, held.refresh);
  if (held.pool) write(keys.pool, 'true');
}

/** Signs out, as far as the backend's answers are concerned. False when the phone could not forget the tokens. */
export function removeTokens(): Promise<boolean> {
  signIns += 1;
  held = none;
  const forget = (key: string) =>
    secrets.remove(key).then(
      () => true,
      () => false,
    );
  removal = Promise.all(Object.values(keys).map(forget)).then((forgotten) => !forgotten.includes(false));
  return removal;
}
