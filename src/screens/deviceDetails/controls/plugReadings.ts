import type { DeviceRecord, Features } from '#/homes/records';

type PlugStates = Features[string]['states'];

/** The whole minutes until a plug switches itself off; undefined if no countdown is running. */
export function autoOffMinutesLeft({ onoff, autooff }: PlugStates, now: number) {
  const delay = autooff?.value;
  if (!onoff?.value || !onoff.lastUpdated || typeof delay !== 'number' || !autooff?.lastUpdated) return undefined;
  // The countdown starts when the plug is switched on or, if that one has run out, when the delay was set.
  return [onoff.lastUpdated, autooff.lastUpdated]
    .map((start) => delay - Math.max(0, Math.floor((now - new Date(start).getTime()) / 60_000)))
    .find((left) => left > 0);
}

/** The energy used since the last reset. A plug that was never reset counts from when it was added. */
export function consumptionSince(device?: Pick<DeviceRecord, 'features' | 'createdAt'>) {
  const { summationdelivered, consumptionsince } = device?.features?.smartplug?.states ?? {};
  const total = summationdelivered?.value;
  return {
    value: typeof total === 'number' ? total - Number(consumptionsince?.value ?? 0) : undefined,
    lastReset: consumptionsince?.lastUpdated ?? device?.createdAt,
  };
}
