import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { formatError } from '#/core/errors/format';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';

export type WatchedError = {
  error: number | null | undefined;
  /** Clears the error once it has been shown. */
  action?: UnknownAction;
  /** Codes that the screen shows inline instead, such as under a form field. */
  blacklist?: readonly number[];
};

/** Errors that the focused screen shows inline, by clear action type. Screens below must not show them again. */
const shown = new Map<string | undefined, number>();

/**
 * The errors to show now. Updates `seen`, the last handled error for each entry of `watched`. An error that arrives
 * while the screen is unfocused waits for its next focus, unless another screen shows it first.
 */
export function errorsToShow(watched: readonly WatchedError[], seen: WatchedError['error'][], focused: boolean) {
  return watched.filter(({ error, action, blacklist }, index) => {
    if (!error) {
      seen[index] = error;
      shown.delete(action?.type);
      return false;
    }
    if (!focused || error === seen[index]) return false;
    seen[index] = error;
    if (!blacklist?.includes(error)) return shown.get(action?.type) !== error;
    shown.set(action?.type, error);
    return false;
  });
}

/**
 * A screen's snackbar message. The focused screen shows an error once and clears it. Errors that were stored
 * before the screen mounted are ignored.
 *
 *   const { message, clearMessage } = useSnackbarMessage([{ error, action: clearAutomationError() }]);
 */
export function useSnackbarMessage(watched: readonly WatchedError[] = []) {
  const dispatch = useDispatch();
  const focused = useScreenFocused();
  const [message, setText] = useState<string | null>(null);
  const seen = useRef(watched.map(({ error }) => error));

  function setMessage(text: string, action?: UnknownAction) {
    setText(text);
    if (action) dispatch(action);
  }

  useEffect(() => {
    for (const { error, action } of errorsToShow(watched, seen.current, focused))
      setMessage(formatError(error), action);
  });
  return { message, setMessage, clearMessage: () => setText(null) };
}
