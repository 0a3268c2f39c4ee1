import { formatMessage, type TextKey, type Translate } from '#/core/i18n';
import { modelNameKey, unknownModelNameKey } from '../modelNames';

type NamedDevice = { id: string; modelId?: string; name?: string; manualName?: boolean };

const strengths: readonly (readonly [number, TextKey])[] = [
  [90, 'network.excellent'],
  [75, 'network.veryGood'],
  [50, 'network.good'],
  [15, 'network.poor'],
];

export function deviceFormats(t: Translate) {
  /** The user's name for the device, else the model's; undefined for a model missing from the catalog. */
  function getDeviceName(name?: string, modelId?: string, manualName?: boolean) {
    if (manualName && name) return name;
    const key = modelId && modelNameKey(modelId);
    return key ? t(key) : undefined;
  }

  function getDeviceNameById(id: string, devices?: readonly NamedDevice[] | null) {
    const device = devices?.find((device) => device.id === id);
    return device ? getDeviceName(device.name, device.modelId, device.manualName) : t(unknownModelNameKey);
  }

  /** The strength of a device's radio link, in words. */
  function getDeviceNetworkStrength(strength: unknown) {
    if (typeof strength !== 'number' || Number.isNaN(strength)) return t('network.unknown');
    return t(strengths.find(([limit]) => strength > limit)?.[1] ?? 'network.noSignal');
  }
  return { getDeviceName, getDeviceNameById, getDeviceNetworkStrength };
}

/** For sagas and helpers; components use `useFormats`. */
export const { getDeviceName, getDeviceNameById, getDeviceNetworkStrength } = deviceFormats(formatMessage);
