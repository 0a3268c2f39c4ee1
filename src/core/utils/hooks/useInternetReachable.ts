import { useEffect, useState } from 'react';
import { reachability } from '#/platform/reachability';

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
