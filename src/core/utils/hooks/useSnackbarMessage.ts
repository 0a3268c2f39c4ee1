import { NavigationContext } from '@react-navigation/core';
import type { UnknownAction } from '@reduxjs/toolkit';
import { useContext, useEffect, useEffectEvent, useReducer, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { formatError } from '#/core/errors/format';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { isErrorHandled, registerSnackbar } from '../snackbar';

export type WatchedError = {
  error: number | null | undefined;
  /** Clears the error once it has been shown. */
  action?: UnknownAction;
  /** Codes that the screen shows inline instead, such as under a form field. */
  blacklist?: readonly number[];
  /** Also show an error that was stored before the screen mounted. */
  includeStored?: boolean;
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

type Message = { message: string | null; messageKey: number };
const withText = ({ messageKey }: Message, message: string | null): Message => ({
  message,
  messageKey: messageKey + 1,
});

/**
 * The state behind `useSnackbar`, for a screen without a frame. The focused screen shows an error once and clears it.
 * Errors that were stored before the screen mounted are ignored.
 *
 *   const { message, clearMessage } = useSnackbarMessage([{ error, action: clearAutomationError() }]);
 */
export function useSnackbarMessage(watched: readonly WatchedError[] = [], { fallback = false } = {}) {
  const dispatch = useDispatch();
  const navigation = useContext(NavigationContext);
  const focused = useScreenFocused();
  const [{ message, messageKey }, setText] = useReducer(withText, { message: null, messageKey: 0 });
  const seen = useRef(watched.map(({ error, includeStored }) => (includeStored ? null : error)));

  const hideText = useEffectEvent((text: string) => {
    if (text === message) setText(null);
  });

  function setMessage(text: string, action?: UnknownAction) {
    setText(text);
    if (action) dispatch(action);
  }

  const showErrors = useEffectEvent(() => {
    for (const [index, entry] of watched.entries()) {
      const { error, action, blacklist } = entry;
      if (!error || error === seen.current[index] || !isErrorHandled(error) || blacklist?.includes(error)) continue;
      seen.current[index] = error;
      if (action) dispatch(action);
    }
    for (const { error, action } of errorsToShow(watched, seen.current, focused))
      setMessage(formatError(error), action);
  });
  const codes = watched.map(({ error }) => error).join();
  useEffect(() => {
    // Wait a tick: the sender of the failed request learns of it just after the store, and may show it itself.
    const timer = setTimeout(() => showErrors());
    return () => clearTimeout(timer);
  }, [codes, focused]);

  useEffect(() => {
    if (!focused) return;
    const snackbar = {
      show(text: string) {
        // `focused` lags one render behind a navigation.
        if (navigation?.isFocused() === false) return false;
        setText(text);
        return true;
      },
      hide: (text: string) => hideText(text),
    };
    return registerSnackbar(snackbar, fallback);
  }, [focused, navigation, fallback]);

  return { message, messageKey, setMessage, clearMessage: () => setText(null) };
}
