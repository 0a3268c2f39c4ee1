import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';

/** Runs `reset` before the screen is painted with the focus regained. Not on mount, where a scroll forces a layout. */
export function useOnReturn(reset: () => void) {
  const focused = useScreenFocused();
  const wasFocused = useRef(focused);
  const onReturn = useEffectEvent(reset);
  useLayoutEffect(() => {
    if (focused && !wasFocused.current) onReturn();
    wasFocused.current = focused;
  }, [focused]);
}
