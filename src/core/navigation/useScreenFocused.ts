import { NavigationContext } from '@react-navigation/core';
import { useContext, useSyncExternalStore } from 'react';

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
