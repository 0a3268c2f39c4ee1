import { useRef, useState } from 'react';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { type DeviceActionBody, makeDeviceAction, selectActionState } from './commands';

export type DeviceCommand = Omit<DeviceActionBody, 'params'> & {
  /** Does not store the sent value, and stays busy until the device reports the state or the gateway times out. */
  waitForReport?: boolean;
  /** Called after this control's own command has succeeded. */
  onDone?: () => void;
};

/** The longest pause between two taps that count as one, in milliseconds. */
const DOUBLE_TAP = 500;

/**
 * Binds one control to one action of a device:
 *
 *   const power = useDeviceCommand<boolean>(id, { feature: 'bulb', action: 'onoff' });
 *   <Switch value={power.value} loading={power.busy} onValueChange={power.send} />
 *
 * `value` is the sent value while this control's request runs, else the stored one, so a failure reverts the control.
 * The failure is also the `device` area's error, which the screen's snackbar shows.
 */
export function useDeviceCommand<Value = unknown>(
  deviceId: string,
  { waitForReport = false, onDone, ...command }: DeviceCommand,
) {
  const stored = useAppSelector((state) => selectActionState(state, deviceId, command)?.value) as Value | undefined;
  const request = useRequest();
  const { busy, error } = request;
  const [sent, setSent] = useState<Value>();
  const lastTap = useRef<{ value?: Value; at: number }>(null);

  /** Omit `value` for an action without parameters. */
  function send(value?: Value) {
    const tap = { value, at: Date.now() };
    const isRepeated = lastTap.current?.value === value && Math.abs(tap.at - (lastTap.current?.at ?? 0)) < DOUBLE_TAP;
    lastTap.current = tap;
    // The first tap's command may have ended already. A second pulse would stop a gate that has begun to open.
    if (isRepeated && error === null) return;
    setSent(value);
    const params = value === undefined ? {} : { value };
    request.send(makeDeviceAction(deviceId, { ...command, params }, !waitForReport, waitForReport), onDone);
  }
  return { value: busy ? (sent ?? stored) : stored, stored, busy, error, send };
}
