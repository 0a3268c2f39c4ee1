import {
  type NavigationAction,
  NavigationContext,
  NavigationRouteContext,
  PreventRemoveContext,
} from '@react-navigation/core';
import { useContext, useEffect, useEffectEvent, useId } from 'react';
import { confirmUnsavedChanges } from '#/core/utils/dialogs';

type LeaveGuardOptions = {
  /** Resolves with whether to leave. By default the "unsaved changes" question. */
  ask?: () => boolean | Promise<boolean | undefined>;
  /** The screen cannot be left at all, e.g. while its request is running. */
  blocked?: boolean;
  /** Called instead of going back. */
  onLeave?: () => void;
};

type Removal = { data: { action: NavigationAction }; defaultPrevented: boolean; preventDefault: () => void };

/** Android's back button, the iOS swipe and `NavigationService.back`, unless a guard has let it pass already. */
const needsAsking = (action: NavigationAction) =>
  ['GO_BACK', 'POP', 'BACK'].includes(action.type) && !('allowed' in action);

/** `useLeaveGuard` without the route parameter: for navigators and wizards, whose question is not about one form. */
export function useBackGuard(
  active: boolean,
  { ask = confirmUnsavedChanges, blocked = false, onLeave }: LeaveGuardOptions = {},
) {
  const navigation = useContext(NavigationContext);
  const routeKey = useContext(NavigationRouteContext)?.key;
  const { setPreventRemove, notifyPreventRemove } = useContext(PreventRemoveContext) ?? {};
  const id = useId();

  const intercept = useEffectEvent(async (event: Removal) => {
    const { action } = event.data;
    if (event.defaultPrevented || !needsAsking(action)) return;
    event.preventDefault();
    if (blocked || !(await ask())) return;
    if (onLeave) onLeave();
    else navigation?.dispatch({ ...action, allowed: true } as NavigationAction);
  });

  // Not `usePreventRemove`, which stops every removal, also a sign-out. Registering still makes iOS cancel its swipe.
  const guarded = active || blocked;
  useEffect(() => {
    if (!guarded || !routeKey) return;
    const setPrevented = (prevented: boolean) => {
      setPreventRemove?.(id, routeKey, prevented);
      notifyPreventRemove?.();
    };
    setPrevented(true);
    const unsubscribe = navigation?.addListener('beforeRemove', (event) => void intercept(event));
    return () => {
      unsubscribe?.();
      setPrevented(false);
    };
  }, [guarded, id, navigation, routeKey, setPreventRemove, notifyPreventRemove]);
}

/**
 * Asks before the user leaves a `dirty` screen by the header's arrow, Android's back button, the iOS swipe or a top
 * tab. Navigation by code (after a save or a delete, at a sign-out) is never stopped.
 *
 *   useLeaveGuard(form.dirty);
 *   useLeaveGuard(form.dirty, { blocked: form.busy });
 */
export function useLeaveGuard(dirty: boolean, options?: LeaveGuardOptions) {
  useBackGuard(dirty, options);

  // A tab navigator reads this parameter before it switches tabs.
  const navigation = useContext(NavigationContext);
  const params: { dirty?: boolean } | undefined = useContext(NavigationRouteContext)?.params;
  const publish = useEffectEvent(() => {
    if (dirty !== Boolean(params?.dirty)) navigation?.setParams({ dirty });
  });
  useEffect(() => publish(), [dirty]);
}
