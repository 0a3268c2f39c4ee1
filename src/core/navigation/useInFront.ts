import { NavigationContext } from '@react-navigation/core';
import { useContext, useSyncExternalStore } from 'react';

/** Is the screen around this component the one in front? What stands outside all screens always is. */
export function useInFront() {
  const navigation = useContext(NavigationContext);
  const onTurn = (turn: () => void) => {
    const leave = [navigation?.addListener('focus', turn), navigation?.addListener('blur', turn)];
    return () => {
      for (const off of leave) off?.();
    };
  };
  const inFront = () => navigation?.isFocused() ?? true;
  return useSyncExternalStore(onTurn, inFront, inFront);
}
