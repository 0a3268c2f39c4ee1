import { autoBatchEnhancer, type Store } from '@reduxjs/toolkit';

const INTERVAL = 100;
/** A burst has ended when no notification has followed for this long. */
const BURST_END = 3 * INTERVAL;
let lastNotified = Number.NEGATIVE_INFINITY;
/** True while subscribers are being notified of readings that the throttle has held back. */
let inBurst = false;

/**
 * Throttles the notification of subscribers for actions marked with `SHOULD_AUTOBATCH`: a single reading renders at
 * once, a burst ten times a second. Reducers and sagas see every action immediately, and any unmarked action, such as
 * an alarm, notifies without delay.
 */
export const batchReadings = autoBatchEnhancer({
  type: 'callback',
  queueNotification(notify) {
    const wait = Math.max(0, lastNotified + INTERVAL - performance.now());
    setTimeout(() => {
      lastNotified = performance.now();
      inBurst = wait > 0;
      try {
        notify();
      } finally {
        inBurst = false;
      }
    }, wait);
  },
});

/**
 * The same store, for components that can be out of sight. While hidden, its subscribers sit out a burst of readings.
 * They catch up when the burst ends, at any other action, and when they are shown.
 */
export function hideableStore<State>(store: Store<State>) {
  let hidden = false;
  const overdue = new Map<() => void, ReturnType<typeof setTimeout>>();
  function cancel(listener: () => void) {
    clearTimeout(overdue.get(listener));
    overdue.delete(listener);
  }
  function notify(listener: () => void) {
    cancel(listener);
    listener();
  }

  function subscribe(listener: () => void) {
    const unsubscribe = store.subscribe(() => {
      if (!hidden || !inBurst) return notify(listener);
      cancel(listener);
      overdue.set(listener, setTimeout(notify, BURST_END, listener));
    });
    return () => {
      cancel(listener);
      unsubscribe();
    };
  }
  function setHidden(next: boolean) {
    hidden = next;
    if (!hidden) for (const listener of [...overdue.keys()]) notify(listener);
  }
  return { ...store, subscribe, setHidden };
}
