import { useCallback, useLayoutEffect, useRef } from 'react';

/** One identity for the latest `callback`, so that the rows of a long list that receive it do not all re-render. */
export function useStableCallback<Args extends unknown[]>(callback: (...args: Args) => void) {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
