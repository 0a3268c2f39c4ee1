import { useEffect } from 'react';
import { NavigationService } from '#/core/navigation';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { showSnackbar } from '../snackbar';

/** Shows the route's `message` param in the snackbar once the screen is focused, and clears the param. */
export function useRouteMessage(message: string | null | undefined) {
  const focused = useScreenFocused();
  useEffect(() => {
    if (!focused || !message) return;
    showSnackbar(message);
    NavigationService.setParams({ message: null });
  }, [focused, message]);
}
