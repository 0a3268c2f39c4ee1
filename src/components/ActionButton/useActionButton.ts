import { useNavigation } from '@react-navigation/core';
import { useEffect, useRef } from 'react';
import type { ActionButtonParams, FABAction } from './params';

/**
 * Offers the floating action button while this tab's screen is focused. The shell shows it to administrators only.
 * A press runs a single action directly, and unfolds several.
 *
 *   useActionButton([{ icon: 'plus', label: 'add', onPress: () => NavigationService.navigate('GroupConfiguration') }]);
 */
export function useActionButton(actions: readonly FABAction[]) {
  const { setParams } = useNavigation<{ setParams(params: ActionButtonParams): void }>();
  const latest = useRef(actions);
  useEffect(() => {
    latest.current = actions;
  });

  // Setting params re-renders the screen, so the effect must not depend on the identity of `actions`.
  const labels = actions.map(({ label }) => label).join();
  useEffect(() => {
    const FABActions = latest.current.map((action, index) => ({
      ...action,
      onPress: () => latest.current[index]?.onPress(),
    }));
    setParams({
      isFABVisible: FABActions.length > 0,
      onFABPress: FABActions.length === 1 ? FABActions[0].onPress : undefined,
      FABActions,
    });
  }, [setParams, labels]);
}
