import { useEffect, useState, useSyncExternalStore } from 'react';
import { dayjs } from '#/core/i18n';
import { appState } from '#/platform/appState';

const minute = 60_000;

/** Ticks, also at once when the app returns to the front: timers rest while it is away. */
function ticks(interval: number, tick: () => void) {
  const timer = setInterval(tick, interval);
  const leave = appState.onChange((status) => {
    if (status === 'active') tick();
  });
  return () => {
    clearInterval(timer);
    leave();
  };
}

/** The time, read again every `interval` milliseconds. */
export function useNow(interval = minute) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => ticks(interval, () => setNow(Date.now())), [interval]);
  return now;
}

const everyMinute = (tick: () => void) => ticks(minute, tick);
const startOfToday = () => dayjs().startOf('day').valueOf();
/** The first moment of today. A component that asks is drawn again only when the day changes. */
export const useToday = () => useSyncExternalStore(everyMinute, startOfToday, startOfToday);
