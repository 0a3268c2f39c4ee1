import { autoBatchEnhancer } from '@reduxjs/toolkit';

const INTERVAL = 100;
let lastNotified = Number.NEGATIVE_INFINITY;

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
      notify();
    }, wait);
  },
});
