import { shallowEqual, useSelector } from 'react-redux';
import { EditionConfig } from '#/core/config';
import { ArcMembershipStatus, ArcStatus } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { findDevice, type State, selectedHome } from '#/core/store/rootState';
import { deviceFormats } from '#/core/utils/formatters/devices';

/** A home by its id; without one, the home that is selected. */
export const useLocation = (id?: string) =>
  useSelector((state: State) => (id ? state.homes.locations[id] : selectedHome(state)));

export const useAlarmPinSet = () =>
  useSelector(
    ({ homes }: State) =>
      homes.rootLocations?.find(({ locationId }) => locationId === homes.selectedRootId)?.hasAlarmPin ?? false,
  );

/** Is the alarm receiving centre in service for the selected home, as far as the edition and the home need it? */
export const arcActive = (state: State) => {
  if (!EditionConfig.arcEnabled) return true;
  const home = selectedHome(state);
  if (!home || !state.homes.rootLocations?.length) return false;
  return home.arcServiceStatus !== ArcStatus.Enabled || home.arcMembershipStatus === ArcMembershipStatus.ACTIVE;
};
export const useArcActive = () => useSelector(arcActive);

export const useCertifiedModeActive = () =>
  useSelector((state: State) => selectedHome(state)?.location?.isCertifiedMode);

/** How a device is called: the function is a new one after a change of language. */
export function useLocalizedDeviceName() {
  return deviceFormats(useTexts()).getDeviceName;
}

/** A device of the selected home, or of the keychain when none is, with the name to show. */
export function useDevice(id: string) {
  const device = useSelector((state: State) => findDevice(state, id), shallowEqual);
  const nameOf = useLocalizedDeviceName();
  return device && { ...device, displayName: nameOf(device.name, device.modelId, device.manualName) };
}
