import { type Dispatch, nanoid } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useFocusCheck, useScreenFocused } from '#/core/navigation/useScreenFocused';
import { silently } from '#/core/store/area';
import { keyOf, type Requests, sendRequests, toList } from '#/core/store/area/sendRequests';
import { appState } from '#/platform/appState';
import { hideError, markErrorHandled, showError } from '../snackbar';
import { useAppStateChange } from './effects';

/** A falsy value sends nothing: `homeId && fetchRules(homeId)`. */
type MaybeRequests = Requests | false | null | undefined | '';

/** An action built during render is memoized together with its id, but every send needs an id of its own. */
const sendAgain = (dispatch: Dispatch, requests: Requests) =>
  sendRequests(
    dispatch,
    toList(requests).map((one) => one && { ...one, meta: { ...one.meta, id: nanoid() } }),
  );

type LoadOptions = {
  /** Do not load again on a later focus, once the load has succeeded. */
  once?: boolean;
  /** What the request depends on besides its payload, such as the selected home. A change loads again. */
  subject?: string | null;
  /** Return true if the screen shows the failure itself, or ignores it; otherwise the snackbar shows it. */
  onError?: (code: number) => boolean | undefined;
};

const initial = { busy: true, refreshing: false, done: false, error: null as number | null };

/**
 * Sends a request whenever the screen gains focus, and when the request's payload changes. After a stay in the
 * background, during which others may have changed the data, it is sent again silently:
 *
 *   const load = useLoadOnFocus(fetchRules(homeId));
 *   <FullScreen.Body refreshControl={<RefreshControl {...load.refreshControl} />}>
 */
export function useLoadOnFocus(requests: MaybeRequests, { once = false, subject, onError }: LoadOptions = {}) {
  const dispatch = useDispatch();
  const focused = useScreenFocused();
  const isFocused = useFocusCheck();
  const key = requests ? `${subject} ${keyOf(requests)}` : undefined;
  const [state, setState] = useState({ ...initial, key });
  const current = state.key === key ? state : initial;
  const loads = useRef(0);
  const reported = useRef<number | null>(null);

  function report(error: number | null, superseded = false) {
    reported.current = error;
    if (error === null || !isFocused()) return;
    // A phone cuts off requests in the background, and may report that only after the return, which sends them again.
    if (superseded || appState.current() === 'background' || onError?.(error)) markErrorHandled(error);
    else showError(error);
  }
  async function load(refreshing: boolean) {
    if (!requests) return;
    loads.current += 1;
    const own = loads.current;
    if (refreshing) hideError(reported.current);
    setState({ key, busy: true, refreshing, done: current.done, error: null });
    const { done, error } = await sendAgain(dispatch, requests);
    const superseded = own !== loads.current;
    if (!superseded) setState({ key, busy: false, refreshing: false, done: done || current.done, error });
    report(error, superseded);
  }

  const onFocus = useEffectEvent(() => {
    if (!(once && current.done)) load(false);
  });
  useEffect(() => {
    if (focused && key) onFocus();
  }, [focused, key]);

  async function refresh() {
    if (!requests || !isFocused()) return;
    if (!current.done) return load(false);
    const silent = toList(requests).map((one) => one && silently(one));
    // The phone may not be online again yet, so try twice. Only the second failure shows, and the old data stays.
    const { error } = await sendAgain(dispatch, silent);
    if (error !== null) report((await sendAgain(dispatch, silent)).error);
  }
  const wasAway = useRef(false);
  useAppStateChange((status) => {
    if (status === 'active' && wasAway.current) refresh();
    if (status !== 'inactive') wasAway.current = status === 'background';
  });

  const busy = current.busy && key !== undefined;
  return {
    /** True from the first render, so that an empty state does not flash. */
    busy,
    /** Busy, but not for a pull, which shows its own spinner. */
    loading: busy && !current.refreshing,
    /** This request has succeeded since the screen opened. Stays true during a reload. */
    done: current.done,
    error: current.error,
    reload: () => void load(false),
    /** Props of a `RefreshControl`, which spins only for a pull. */
    refreshControl: { refreshing: current.refreshing, onRefresh: () => void load(true) },
  };
}
