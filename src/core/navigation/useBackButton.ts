import { useEffect, useEffectEvent } from 'react';
import { onBackButton } from '#/platform/backButton';
import { useScreenFocused } from './useScreenFocused';

/** Takes over Android's back button while the screen is focused and `enabled`. To guard leaving, use `useLeaveGuard`. */
export function useBackButton(onPress: () => void, enabled = true) {
  const active = useScreenFocused() && enabled;
  const press = useEffectEvent(onPress);
  useEffect(() => {
    if (!active) return;
    return onBackButton(() => {
      press();
      return true;
    });
  }, [active]);
}
