import { type DependencyList, useEffect, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { type AppStatus, appState } from '#/platform/appState';
import { type RootState, useAppSelector } from '../../store/rootState';

/** An effect that leaves out the first drawing: it follows changes only. */
export function useDidMountEffect(effect: () => void, dependencies: DependencyList) {
  const before = useRef(dependencies);
  useEffect(() => {
    if (dependencies.every((value, at) => Object.is(value, before.current[at]))) return;
    before.current = dependencies;
    effect();
  });
}

/** The value of the drawing before; undefined at the first. */
export function usePrevious<Value>(value: Value) {
  'use no memo'; // A kept result would be older than the drawing before.
  const previous = useRef<Value>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}

export function useAppStateChange(handler: (status: AppStatus) => void) {
  useEffect(() => appState.onChange(handler), [handler]);
}

/** Drawn again only when a member of the result changes. */
export const useShallowEqualSelector = <Result>(selector: (state: RootState) => Result) =>
  useAppSelector(selector, shallowEqual);

/** A signal that ends requests when the user leaves the screen. There is none at the first drawing. */
export function useAbortController() {
  const [signal, setSignal] = useState<AbortSignal>();
  useEffect(() => {
    const controller = new AbortController();
    setSignal(controller.signal);
    return () => controller.abort();
  }, []);
  return signal;
}
