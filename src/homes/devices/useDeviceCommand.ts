import { useState } from 'react';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { type DeviceActionBody, makeDeviceAction, selectActionState } from './commands';

export type DeviceCommand = Omit<DeviceActionBody, 'params'> & {
  /** Does not store the sent value, and stays busy until the device reports the state or the gateway times out. */
  waitForReport?: boolean;
  /** Called after this control's own command has succeeded. */
  onDone?: () => void;
};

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
  const [sent, setSent] = useState<Value>();

  /** Omit `value` for an action without parameters. */
  function send(value?: Value) {
    setSent(value);
    const params = value === undefined ? {} : { value };
    request.send(makeDeviceAction(deviceId, { ...command, params }, !waitForReport, waitForReport), onDone);
  }
  const { busy, error } = request;
  return { value: busy ? (sent ?? stored) : stored, stored, busy, error, send };
}
