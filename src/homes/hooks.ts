import { shallowEqual } from 'react-redux';
import { EditionConfig } from '#/core/config';
import { ArcMembershipStatus, ArcStatus } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { findDevice, type RootState, useAppSelector } from '#/core/store/rootState';
import { deviceFormats } from '#/core/utils/formatters/devices';
import { selectHome } from './selectors';

/** A home by its id; without one, the home that is selected. */
export const useLocation = (id?: string) =>
  useAppSelector((state) => (id ? state.homes.locations[id] : selectHome(state)));

export const useAlarmPinSet = () =>
  useAppSelector(
    ({ homes }) =>
      homes.rootLocations?.find(({ locationId }) => locationId === homes.selectedRootId)?.hasAlarmPin ?? false,
  );

/** Is the alarm receiving centre in service for the selected home, as far as the edition and the home need it? */
export const arcActive = (state: RootState) => {
  if (!EditionConfig.arcEnabled) return true;
  const home = selectHome(state);
  if (!home || !state.homes.rootLocations?.length) return false;
  return home.arcServiceStatus !== ArcStatus.Enabled || home.arcMembershipStatus === ArcMembershipStatus.ACTIVE;
};
export const useArcActive = () => useAppSelector(arcActive);

export const useCertifiedModeActive = () => useAppSelector((state) => selectHome(state)?.location?.isCertifiedMode);

/** Returns the device name formatter. Its identity changes with the language. */
export function useLocalizedDeviceName() {
  return deviceFormats(useTexts()).getDeviceName;
}

/** A device of the selected home, or of the keychain when none is, with the name to show. */
export function useDevice(id: string) {
  const device = useAppSelector((state) => findDevice(state, id), shallowEqual);
  const nameOf = useLocalizedDeviceName();
  return device && { ...device, displayName: nameOf(device.name, device.modelId, device.manualName) };
}
