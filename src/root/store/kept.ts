import { atRest, readKeptSlices } from '#/core/store/persistence';
import type { RootState } from './index';
import { slices } from './slices';

const nothing = { type: '@@store/kept' };

/** What a home waited for when the app was closed. */
type Waiting = {
  devices?: { alarmProfileChangePending?: boolean }[];
  automation?: { scenes?: { pending?: boolean }[] };
};
function restHome(home: Waiting) {
  for (const device of home.devices ?? [])
    if (device.alarmProfileChangePending) device.alarmProfileChangePending = false;
  for (const scene of home.automation?.scenes ?? []) scene.pending = false;
}

/** The slices that outlived the app's last run, ready to go on with. */
export function keptState(): Partial<RootState> {
  const { app, homes, arc, usersManagement } = readKeptSlices();
  const rest = <Slice extends 'homes' | 'arc' | 'usersManagement'>(slice: Slice, stored?: object) =>
    stored && { [slice]: atRest(stored, slices[slice](undefined, nothing)) };
  const kept: Partial<RootState> = {
    ...(app && { app: { ...slices.app(undefined, nothing), ...app } }),
    ...rest('homes', homes),
    ...rest('arc', arc),
    ...rest('usersManagement', usersManagement),
  };
  for (const home of Object.values(kept.homes?.locations ?? {})) if (home) restHome(home as Waiting);
  return kept;
}
