import { type DependencyList, useEffect, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { type AppStatus, appState } from '#/platform/appState';
import { type RootState, useAppSelector } from '../../store/rootState';

/** Like `useEffect`, but skips the first render. */
export function useDidMountEffect(effect: () => void, dependencies: DependencyList) {
  const previous = useRef(dependencies);
  useEffect(() => {
    if (dependencies.every((value, index) => Object.is(value, previous.current[index]))) return;
    previous.current = dependencies;
    effect();
  });
}

/** The previous render's value; undefined on the first. */
export function usePrevious<Value>(value: Value) {
  'use no memo'; // Memoizing would return a stale value, not the previous render's.
  const previous = useRef<Value>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}

export function useAppStateChange(handler: (status: AppStatus) => void) {
  useEffect(() => appState.onChange(handler), [handler]);
}

/** Re-renders only when a member of the result changes. */
export const useShallowEqualSelector = <Result>(selector: (state: RootState) => Result) =>
  useAppSelector(selector, shallowEqual);

/** An abort signal that fires on unmount. Undefined on the first render. */
export function useAbortController() {
  const [signal, setSignal] = useState<AbortSignal>();
  useEffect(() => {
    const controller = new AbortController();
    setSignal(controller.signal);
    return () => controller.abort();
  }, []);
  return signal;
}

/** How often `active` has turned true. As a `key`, it resets a dialog on opening but keeps it during its fade-out. */
export function useActivationCount(active: boolean) {
  const [seen, setSeen] = useState({ active, count: 0 });
  if (active !== seen.active) setSeen({ active, count: seen.count + Number(active) });
  return seen.count;
}
