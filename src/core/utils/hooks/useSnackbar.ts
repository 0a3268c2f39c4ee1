import type { UnknownAction } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { type RootState, useAppSelector } from '#/core/store/rootState';
import { useSnackbarMessage, type WatchedError } from './useSnackbarMessage';

/** Where a slice stores its error, and how to clear it. A slice exports one; a screen may spread it to add options. */
export type ErrorSource = Pick<WatchedError, 'blacklist' | 'includeStored'> & {
  select: (root: RootState) => number | null | undefined;
  clear: () => UnknownAction;
};

/**
 * A screen's snackbar. It shows the errors of `sources`, the failures of `useForm` and `useLoadOnFocus`, and whatever
 * is passed to `showSnackbar` or `showError` while the screen is focused.
 *
 *   const snackbar = useSnackbar([automationErrors]);
 *   <FullScreen {...snackbar}>
 */
export function useSnackbar(sources: readonly ErrorSource[] = []) {
  const errors = useAppSelector((root) => sources.map(({ select }) => select(root)), shallowEqual);
  const { message, messageKey, clearMessage } = useSnackbarMessage(
    sources.map((source, index) => ({ ...source, error: errors[index], action: source.clear() })),
  );
  return { snackbar: message, snackbarKey: messageKey, onSnackbarDismiss: clearMessage };
}
