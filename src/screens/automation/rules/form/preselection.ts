/** The first device, or a device only if there is no other. */
export type Preselect = 'first' | 'only';

/** The device that is chosen when a list opens, or ''. Only devices with a row count, in the order of `candidates`. */
export function preselectedId<Device extends { id: string }>(
  candidates: readonly Device[],
  groups: readonly { devices: readonly Device[] }[],
  preselect: Preselect,
) {
  const listed = candidates.filter((device) => groups.some(({ devices }) => devices.includes(device)));
  return preselect === 'only' && listed.length > 1 ? '' : (listed[0]?.id ?? '');
}
