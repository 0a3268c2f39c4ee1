import { useEffect } from 'react';
import { splash } from '#/platform/splash';

/** For the first screen of a stack: hides the native splash screen `delay` milliseconds after it has mounted. */
export function useHideSplash(delay = 0) {
  useEffect(() => {
    // Not cancelled on unmount: the splash screen must go even if this screen is left first.
    setTimeout(splash.hide, delay);
  }, [delay]);
}
