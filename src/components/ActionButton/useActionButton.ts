import { NavigationRouteContext, useNavigation } from '@react-navigation/core';
import { useContext, useEffect, useRef } from 'react';
import { Metrics } from '#/components/theme/metrics';
import type { ActionButtonParams, FABAction } from './params';

/**
 * Offers the floating action button while this tab's screen is focused. The shell shows it to administrators only.
 * A press runs a single action directly, and unfolds several.
 *
 *   useActionButton([{ icon: 'plus', label, onPress: () => NavigationService.navigate('GroupConfiguration') }]);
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

/** The height to keep free at the bottom of this screen, if it offers the action button. */
export function useActionButtonRoom() {
  const params: ActionButtonParams | undefined = useContext(NavigationRouteContext)?.params;
  return params?.isFABVisible ? Metrics.FAB.large + Metrics.baseMargin : 0;
}
