import type { ArcMembershipStatus, ArcStatus, UserLocationRole } from '#/core/enums';
import type { RootState } from '#/root/store';
import { entryById } from '../utils/records';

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

/** A device of the selected home; without one, a private door of the keychain. */
export function findDevice(state: State, id: string) {
  const { homes, keychain } = state;
  const devices = homes.selectedRootId ? selectedHome(state)?.devices : keychain.devices.privateDoors;
  return entryById(devices as readonly Device[] | undefined, id);
}
