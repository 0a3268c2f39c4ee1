import { shallowEqual } from 'react-redux';
import { useTexts } from '#/core/i18n';
import { findDevice, useAppSelector } from '#/core/store/rootState';
import { deviceFormats } from '#/core/utils/formatters/devices';
import { selectHasAlarmPin, validateArcActive } from './readiness';
import type { HomeRecord } from './records';
import { selectHome } from './selectors';

/**
 * A part of the selected home, or of the home with this id; undefined until that home is loaded. Pick no more than the
 * component renders: the record as a whole changes with every event.
 */
export function useLocation<Part>(pick: (home: HomeRecord) => Part, id?: string) {
  return useAppSelector((root) => {
    const home = id === undefined ? selectHome(root) : root.homes.locations[id];
    return home && pick(home);
  });
}

export const useAlarmPinSet = () => useAppSelector(selectHasAlarmPin);
export const useArcActive = () => useAppSelector(validateArcActive);
export const useCertifiedModeActive = () => useLocation((home) => home.location?.isCertifiedMode);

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
