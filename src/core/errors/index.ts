import { isHttpResponse } from '#/core/api/http';
import { currentSessionId, currentTokens } from '#/core/api/tokens';
import { EzvizErrorCode, LocalErrorCode, RemoteErrorCode } from './codes';
import { mask } from './mask';
import { reportError } from './reports';

export * from './codes';
export * from './messages';
export { createUIErrorReport } from './reports';

let signOut: (code: number) => void = () => {};
/** Registers the callback that signs the user out when the session cannot be renewed. */
export function onSessionLost(call: typeof signOut) {
  signOut = call;
}

/** The number of a known error code, given as a number or a name. */
function known(code: unknown): number | undefined {
  if (typeof code !== 'number' && typeof code !== 'string') return undefined;
  for (const table of [LocalErrorCode, RemoteErrorCode, EzvizErrorCode] as Record<string, string | number>[]) {
    const other = table[code];
    if (other !== undefined) return typeof other === 'number' ? other : Number(code);
  }
  return undefined;
}

/** The error code for anything a request may throw: a local code, an error response or an exception. */
export function getErrorCode(reason: unknown): number {
  const code = known(reason);
  if (code !== undefined) return code;
  if (!isHttpResponse(reason)) return LocalErrorCode.UNKNOWN_ERROR;
  try {
    const body = reason.data as { status?: unknown; code?: unknown; message?: string };
    // The backend timed out waiting for an upstream service.
    if (body.status === 504) return LocalErrorCode.GATEWAY_TIMEOUT;
    const given = body.code || JSON.parse(body.message ?? '').code;
    return known(given) ?? (Number(given) || LocalErrorCode.UNKNOWN_ERROR);
  } catch {
    return LocalErrorCode.UNKNOWN_ERROR;
  }
}

/** Whether `handleError` signs the user out for this code. */
export const isSessionLost = (code?: number | null) =>
  code === RemoteErrorCode.USER_BAD_REFRESH_TOKEN || code === LocalErrorCode.COGNITO_SESSION_EXPIRED;

let lostSessionId = -1;

/** The current session is ending on purpose: do not sign the user out as "expired" when its tokens are rejected. */
export function expectSessionLoss() {
  lostSessionId = currentSessionId();
}

/** Every failure goes through here: reports it, signs out if the session is lost, and returns its error code. */
export async function handleError(reason: unknown): Promise<number> {
  if (reason instanceof Error) console.error(mask(reason));
  reportError(reason);
  return handleErrorSilently(reason);
}

/** Like `handleError`, but files no report: for background retries, which would repeat the same one. */
export function handleErrorSilently(reason: unknown): number {
  const code = getErrorCode(reason);
  // Several requests may fail this way: sign out once, and never the next user.
  if (isSessionLost(code) && currentTokens().refresh && lostSessionId !== currentSessionId()) {
    lostSessionId = currentSessionId();
    signOut(code);
  }
  return code;
}
