import { isSessionLost, LocalErrorCode } from '#/core/errors';
import { formatError } from '#/core/errors/format';

type Snackbar = {
  /** Shows the text and returns true, or returns false because its screen is not focused. */
  show: (text: string) => boolean;
  /** Hides the text if it is showing. */
  hide: (text: string) => void;
};

const snackbars: Snackbar[] = [];
let queued: { text: string; until: number } | undefined;
const handled = new Set<{ code: number }>();

/** How long a message waits for the next screen to mount. */
const QUEUE_MS = 2000;
/** How long after a failure its stored copy counts as shown. */
const HANDLED_MS = 500;

/** Shows the text on the focused screen. While there is none, as during a navigation, on the next one. */
function deliver(text: string) {
  const shown = snackbars.some(({ show }) => show(text));
  queued = shown ? undefined : { text, until: Date.now() + QUEUE_MS };
}

/**
 * Called by a screen when it gains focus. A `fallback` gets only the texts that no other snackbar takes. Returns the
 * function that unregisters it.
 */
export function registerSnackbar(snackbar: Snackbar, fallback = false) {
  if (fallback) snackbars.push(snackbar);
  else snackbars.unshift(snackbar);
  if (queued && (Date.now() > queued.until || snackbar.show(queued.text))) queued = undefined;
  return () => void snackbars.splice(snackbars.indexOf(snackbar), 1);
}

/** Shows a text on the focused screen. Called right after navigating, it shows on the screen that comes next. */
export function showSnackbar(text: string) {
  // A screen that was just left counts as focused until the next render.
  setTimeout(() => deliver(text));
}

/**
 * Call this when a request's failure is shown some other way, or not at all. Screens that watch the slice then clear
 * its copy of the error without showing it.
 */
export function markErrorHandled(code: number) {
  // The sign-in screen, which comes next, explains a lost session.
  if (isSessionLost(code)) return;
  const mark = { code };
  handled.add(mark);
  // The second timer keeps the mark until the screens have had their tick, however long they took to render.
  setTimeout(() => setTimeout(() => handled.delete(mark)), HANDLED_MS);
}
export const isErrorHandled = (code: number) => [...handled].some((mark) => mark.code === code);

/** Shows a request's failure on the focused screen, once, whichever slice stores it. Fits `onError`. */
export function showError(code: number) {
  if (isSessionLost(code)) return;
  markErrorHandled(code);
  deliver(formatError(code));
}

/** `showError` for a request that its sender leaves to the snackbar. One that the user has cancelled needs no words. */
export function reportFailure(code: number | null) {
  if (code === LocalErrorCode.CANCELED_BY_USER) markErrorHandled(code);
  else if (code !== null) showError(code);
}

/** Call this when the request that failed with `code` is sent again, so that the message does not outlive a success. */
export function hideError(code: number | null) {
  if (code !== null) for (const { hide } of snackbars) hide(formatError(code));
}
