import type { Dispatch } from '@reduxjs/toolkit';
import { dispatchRequest } from '#/core/store/area/outcome';
import { getNewDevices, resetOpenScan, turnOffOpenScan, turnOnOpenScan } from '../state/openScan';

const SCAN_MS = 180_000;
const POLL_MS = 2000;

/** "opening" is the first start of a visit. "scanning" lasts until a stop is confirmed, "stopped" follows only that. */
export type ScanPhase = 'opening' | 'restarting' | 'scanning' | 'stopped' | 'failed';

type Options = {
  dispatch: Dispatch;
  /** Fixed for the visit, so that a stop reaches the gateway that was started even after a switch of home. */
  gatewayId: string | undefined;
  onPhase: (phase: ScanPhase) => void;
  /** A start failed while the screen was focused, or a repeated stop, which may be long after the visit. */
  onError: (code: number) => void;
};

/** Whether the focused visit will stop this gateway, so that an earlier visit must not. */
let handOver: ((gatewayId: string | undefined) => boolean) | undefined;

/** One visit of the scan screen. It owns the timers, and leaves no gateway open for joining. */
export function createScanSession({ dispatch, gatewayId, onPhase, onError }: Options) {
  let entered = false;
  let focused = false;
  let phase: ScanPhase = 'opening';
  /** A start was sent, and no stop was confirmed since: the gateway may let devices join. */
  let open = false;
  let unansweredStarts = 0;
  /** The code that the last start has reported: a stop that fails alike, as at an offline gateway, is not reported too. */
  let reported: number | null = null;
  let stopping = false;
  let limit: ReturnType<typeof setTimeout> | undefined;
  let polling: ReturnType<typeof setInterval> | undefined;

  function clearTimers() {
    clearTimeout(limit);
    clearInterval(polling);
    limit = undefined;
    polling = undefined;
  }
  function setPhase(next: ScanPhase) {
    phase = next;
    onPhase(next);
  }
  const armLimit = () => setTimeout(() => open && stop(), SCAN_MS);
  const adopt = (startedGatewayId: string | undefined) => startedGatewayId === gatewayId && open;
  const isAdopted = () => !focused && handOver?.(gatewayId) === true;

  async function start(next: ScanPhase = 'restarting') {
    clearTimers();
    limit = armLimit();
    setPhase(next);
    open = gatewayId !== undefined;
    unansweredStarts += 1;
    reported = null;
    const { done, error } = await dispatchRequest(dispatch, turnOnOpenScan(gatewayId));
    unansweredStarts -= 1;
    if (!done) {
      if (unansweredStarts === 0 && phase !== 'scanning') setPhase('failed');
      if (error === null || !focused) return;
      reported = error;
      return onError(error);
    }
    // A stop that was sent meanwhile may have reached the gateway first.
    open = true;
    if (!focused) return isAdopted() ? undefined : sendStop();
    clearInterval(polling);
    polling = setInterval(() => dispatch(getNewDevices()), POLL_MS);
    limit ??= armLimit();
    setPhase('scanning');
  }

  async function sendStop(repeat = true): Promise<void> {
    stopping = true;
    const { done, error } = await dispatchRequest(dispatch, turnOffOpenScan(gatewayId));
    stopping = false;
    if (done) {
      open = false;
      if (phase === 'scanning') setPhase('stopped');
    } else if (error !== null && open && !isAdopted()) {
      if (repeat) return sendStop(false);
      if (error !== reported) onError(error);
    }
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
