import { useEffect, useRef, useState } from 'react';
import { sendSoon } from '#/core/utils/sendSoon';

/** A copy of `value` that updates once the value has been unchanged for `delay` milliseconds. */
export function useDebouncedValue<Value>(value: Value, delay = 400) {
  const [debounced, setDebounced] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setDebounced(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return debounced;
}

/**
 * Trailing debounce for a command: a burst of calls runs `callback` once, with the last arguments. The timer survives
 * re-renders and unmounting, so a command that the user gave is still sent after leaving the screen.
 */
export function useDebouncedCallback<Args extends unknown[]>(callback: (...args: Args) => void, delay = 500) {
  const cancel = useRef<() => void>(undefined);
  return (...args: Args) => {
    cancel.current?.();
    cancel.current = sendSoon(() => callback(...args), delay);
  };
}
