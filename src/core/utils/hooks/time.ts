import { useEffect, useState, useSyncExternalStore } from 'react';
import { dayjs } from '#/core/i18n';
import { appState } from '#/platform/appState';

const minute = 60_000;

/** An interval that also ticks when the app returns to the foreground, as timers pause in the background. */
function ticks(interval: number, tick: () => void) {
  const timer = setInterval(tick, interval);
  const unsubscribe = appState.onChange((status) => {
    if (status === 'active') tick();
  });
  return () => {
    clearInterval(timer);
    unsubscribe();
  };
}

/** The current time, updated every `interval` milliseconds. */
export function useNow(interval = minute) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => ticks(interval, () => setNow(Date.now())), [interval]);
  return now;
}

const everyMinute = (tick: () => void) => ticks(minute, tick);
const startOfToday = () => dayjs().startOf('day').valueOf();
/** The start of today. Re-renders only when the day changes. */
export const useToday = () => useSyncExternalStore(everyMinute, startOfToday, startOfToday);
