import { isHttpResponse } from '#/core/api/http';
import { currentSignIn, currentTokens } from '#/core/api/tokens';
import { EzvizErrorCode, LocalErrorCode, RemoteErrorCode } from './codes';
import { mask } from './mask';
import { reportError } from './reports';

export * from './codes';
export * from './messages';
export { createUIErrorReport } from './reports';

let signOut: (code: number) => void = () => {};
/** How a user is signed out whose session can't be renewed. */
export function onSessionLost(call: typeof signOut) {
  signOut = call;
}

/** The number of a known code, which may be given by its name. */
function known(code: unknown): number | undefined {
  if (typeof code !== 'number' && typeof code !== 'string') return undefined;
  for (const table of [LocalErrorCode, RemoteErrorCode, EzvizErrorCode] as Record<string, string | number>[]) {
    const other = table[code];
    if (other !== undefined) return typeof other === 'number' ? other : Number(code);
  }
  return undefined;
}

/** The code of whatever a request failed with: a code of the app, the backend's refusal, or a fault in the app itself. */
export function getErrorCode(reason: unknown): number {
  const code = known(reason);
  if (code !== undefined) return code;
  if (!isHttpResponse(reason)) return LocalErrorCode.UNKNOWN_ERROR;
  try {
    const body = reason.data as { status?: unknown; code?: unknown; message?: string };
    // The backend's way to say that it had no answer from behind in time.
    if (body.status === 504) return LocalErrorCode.GATEWAY_TIMEOUT;
    const given = body.code || JSON.parse(body.message ?? '').code;
    return known(given) ?? (Number(given) || LocalErrorCode.UNKNOWN_ERROR);
  } catch {
    return LocalErrorCode.UNKNOWN_ERROR;
  }
}

let lostSignIn = -1;

/** The one step that every failure goes through: it is reported, it may end the session, and it becomes a code. */
export async function handleError(reason: unknown): Promise<number> {
  if (reason instanceof Error) console.error(mask(reason));
  reportError(reason);
  const code = getErrorCode(reason);
  const lost = code === RemoteErrorCode.USER_BAD_REFRESH_TOKEN || code === LocalErrorCode.COGNITO_SESSION_EXPIRED;
  // Several requests may learn of it; one sign-out is enough, and none may hit the next user.
  if (lost && currentTokens().refresh && lostSignIn !== currentSignIn()) {
    lostSignIn = currentSignIn();
    signOut(code);
  }
  return code;
}
