import { NavigationContext } from '@react-navigation/core';
import { useContext, useEffect, useRef, useSyncExternalStore } from 'react';

/** Whether the enclosing screen is focused. Unlike the library's hook it also works outside a navigator (always true). */
export function useScreenFocused() {
  const navigation = useContext(NavigationContext);
  const subscribe = (onChange: () => void) => {
    const subscriptions = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe?.();
    };
  };
  const isFocused = () => navigation?.isFocused() ?? true;
  return useSyncExternalStore(subscribe, isFocused, isFocused);
}

/** For async code: returns a function that says whether the component is still mounted and its screen focused. */
export function useFocusCheck() {
  const navigation = useContext(NavigationContext);
  const mounted = useRef(true);
  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
    };
  }, []);
  return () => mounted.current && (navigation?.isFocused() ?? true);
}
