import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { formatError } from '#/core/errors/format';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';

export type WatchedError = {
  error: number | null | undefined;
  /** Takes the error away once it was told. */
  action?: UnknownAction;
  /** Codes that the screen shows in their place, such as under a form's field. */
  blacklist?: readonly number[];
};

/** Errors that the screen in front shows in their place, by the action that clears them: none is told again beneath. */
const shown = new Map<string | undefined, number>();

/**
 * What a screen has to tell now. `seen` holds the errors that it knows of, in the order of `watched`, and is kept up to
 * date here. One that comes while the screen lies beneath waits until the user returns, unless somebody shows it.
 */
export function errorsToTell(watched: readonly WatchedError[], seen: WatchedError['error'][], inFront: boolean) {
  return watched.filter(({ error, action, blacklist }, at) => {
    if (!error) {
      seen[at] = error;
      shown.delete(action?.type);
      return false;
    }
    if (!inFront || error === seen[at]) return false;
    seen[at] = error;
    if (!blacklist?.includes(error)) return shown.get(action?.type) !== error;
    shown.set(action?.type, error);
    return false;
  });
}

/**
 * What a screen's snackbar says. A failure is told once, by the screen in front, and cleared there. What had failed
 * before the screen was opened is not its business.
 *
 *   const { message, clearMessage } = useSnackbarMessage([{ error, action: clearAutomationError() }]);
 */
export function useSnackbarMessage(watched: readonly WatchedError[] = []) {
  const dispatch = useDispatch();
  const inFront = useScreenFocused();
  const [message, setText] = useState<string | null>(null);
  const seen = useRef(watched.map(({ error }) => error));

  function setMessage(text: string, action?: UnknownAction) {
    setText(text);
    if (action) dispatch(action);
  }

  useEffect(() => {
    for (const { error, action } of errorsToTell(watched, seen.current, inFront))
      setMessage(formatError(error), action);
  });
  return { message, setMessage, clearMessage: () => setText(null) };
}
