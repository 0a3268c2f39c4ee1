import type { Dispatch } from '@reduxjs/toolkit';
import { dispatchRequest } from '#/core/store/area/outcome';
import { getNewDevices, resetOpenScan, turnOffOpenScan, turnOnOpenScan } from '../state/openScan';

const SCAN_MS = 180_000;
const POLL_MS = 2000;

/** "opening" is the first start of a visit. "scanning" lasts until a stop is confirmed. */
export type ScanPhase = 'opening' | 'restarting' | 'scanning' | 'stopped' | 'failed';

type Options = {
  dispatch: Dispatch;
  /** Fixed for the visit, so that a stop reaches the gateway that was started even after a switch of home. */
  gatewayId: string | undefined;
  onPhase: (phase: ScanPhase) => void;
  /** A start or stop failed while the screen was focused. */
  onError: (code: number) => void;
};

/** Offers the focused visit a scan that an earlier visit has started. Returns whether it will stop that scan. */
let handOver: ((gatewayId: string | undefined) => boolean) | undefined;

/** One visit of the scan screen. It owns the timers, and leaves no gateway open for joining. */
export function createScanSession({ dispatch, gatewayId, onPhase, onError }: Options) {
  let entered = false;
  let focused = false;
  /** The gateway has confirmed a start, and no stop since. */
  let open = false;
  let starts = 0;
  let stopping = false;
  let limit: ReturnType<typeof setTimeout> | undefined;
  let polling: ReturnType<typeof setInterval> | undefined;

  function clearTimers() {
    clearTimeout(limit);
    clearInterval(polling);
    limit = undefined;
    polling = undefined;
  }
  const armLimit = () => setTimeout(() => open && stop(), SCAN_MS);

  function adopt(startedGatewayId: string | undefined) {
    if (startedGatewayId !== gatewayId || !(open || starts > 0)) return false;
    open = true;
    return true;
  }

  async function start(phase: ScanPhase = 'restarting') {
    clearTimers();
    limit = armLimit();
    onPhase(phase);
    starts += 1;
    const { done, error } = await dispatchRequest(dispatch, turnOnOpenScan(gatewayId));
    starts -= 1;
    if (!done) {
      if (starts === 0 && !polling) onPhase('failed');
      if (error !== null && focused) onError(error);
      return;
    }
    open = true;
    if (!focused) return handOver?.(gatewayId) ? undefined : sendStop();
    clearInterval(polling);
    polling = setInterval(() => dispatch(getNewDevices()), POLL_MS);
    limit ??= armLimit();
    onPhase('scanning');
  }

  async function sendStop() {
    stopping = true;
    const { done, error } = await dispatchRequest(dispatch, turnOffOpenScan(gatewayId));
    stopping = false;
    if (done) {
      open = false;
      onPhase('stopped');
    } else if (error !== null && focused) onError(error);
  }

  function stop() {
    clearTimers();
    if (!stopping) sendStop();
  }

  return {
    /** The screen gained focus. Only the first time starts a scan. */
    enter() {
      focused = true;
      handOver = adopt;
      if (entered) return;
      entered = true;
      dispatch(resetOpenScan());
      start('opening');
    },
    /** The screen lost focus or was removed. */
    leave() {
      focused = false;
      if (handOver === adopt) handOver = undefined;
      if (open) stop();
      else clearTimers();
    },
    start: () => void start(),
    stop,
  };
}
