import type { ArcMembershipStatus, ArcStatus, UserLocationRole } from '#/core/enums';
import type { RootState } from '#/store';

/** What the shared helpers read of a device, whichever list it comes from. */
export type KnownDevice = {
  id: string;
  modelId?: string;
  name?: string;
  /** The user gave the name; otherwise the model's is shown. */
  manualName?: boolean;
};
type KnownHome = {
  location?: { isCertifiedMode?: boolean };
  devices?: readonly KnownDevice[];
  userRoleAtLocation?: UserLocationRole;
  arcServiceStatus?: ArcStatus | null;
  arcMembershipStatus?: ArcMembershipStatus | null;
};
type KnownState = {
  homes: {
    selectedRootId: string | null;
    rootLocations?: readonly { locationId: string; hasAlarmPin?: boolean }[];
    locations: Record<string, KnownHome | undefined>;
  };
  keychain: { devices: { privateDoors: readonly KnownDevice[] } };
  user: { data: { roles?: readonly string[] } };
};
/** The store's state, with what the helpers rely on. */
export type State = RootState & KnownState;

let store: { getState(): State } | undefined;
/** Called once, when the store is made: functions outside the screens read it from then on. */
export function provideStore(made: { getState(): State }) {
  store = made;
}
/** For sagas and functions. Components select what they show, so that it follows the store. */
export const currentState = () => store?.getState();

export const selectedHome = ({ homes }: State) => homes.locations[homes.selectedRootId ?? ''];

/** A device as a home has it. The keychain's private doors are such records too. */
type Device = NonNullable<NonNullable<ReturnType<typeof selectedHome>>['devices']>[number];

const indexes = new WeakMap<readonly KnownDevice[], Map<string, KnownDevice>>();
/** Through an index that all who look share: 200 tiles that each search the list cost more than a live event. */
function indexOf(devices: readonly KnownDevice[]) {
  let index = indexes.get(devices);
  if (!index) {
    index = new Map(devices.map((device) => [device.id, device]));
    indexes.set(devices, index);
  }
  return index;
}
/** A device of the selected home; without one, a private door of the keychain. */
export function findDevice(state: State, id: string) {
  const { homes, keychain } = state;
  const devices = homes.selectedRootId ? selectedHome(state)?.devices : keychain.devices.privateDoors;
  return devices && (indexOf(devices).get(id) as Device | undefined);
}
