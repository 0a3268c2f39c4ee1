import { useEffect, useEffectEvent, useState } from 'react';
import { reachability } from '#/platform/reachability';
import { usePrevious } from './effects';

/** Whether the Internet is reachable; undefined while that is unknown. */
export function useInternetReachable() {
  const [reachable, setReachable] = useState<boolean>();
  useEffect(() => {
    let changed = false;
    reachability.isReachable().then((first) => changed || setReachable(first));
    return reachability.onChange((next) => {
      changed = true;
      setReachable(next);
    });
  }, []);
  return reachable;
}

/** Calls `handler` whenever the Internet is reachable again after an outage. */
export function useInternetRestored(handler: () => void) {
  const reachable = useInternetReachable();
  const restored = usePrevious(reachable) === false && reachable === true;
  const onRestored = useEffectEvent(handler);
  useEffect(() => {
    if (restored) onRestored();
  }, [restored]);
}
