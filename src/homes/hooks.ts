import { shallowEqual } from 'react-redux';
import { useTexts } from '#/core/i18n';
import { findDevice, useAppSelector } from '#/core/store/rootState';
import { deviceFormats } from '#/core/utils/formatters/devices';
import { selectHome } from './selectors';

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
