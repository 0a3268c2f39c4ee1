import type { RouteName } from '#/core/navigation';
import type { DeviceSummary } from '../shared/selectors';
import { isController, isIOModule, isLock, isSensor, isSwitchable } from './capabilities';

type Template = {
  label: string;
  route: RouteName;
  /** The home needs a device for each of these tests. */
  needs: readonly ((device: DeviceSummary) => unknown)[];
  isAlarmRule?: true;
  /** Not listed at all in a home without the devices. */
  hiddenWithoutDevices?: true;
};

const isAlarmDevice = (device: DeviceSummary) => device.isAlarmDevice;

const templates = [
  { label: 'alarmOn', route: 'RulesAlarmOn', needs: [isAlarmDevice], isAlarmRule: true },
  { label: 'alarmOff', route: 'RulesAlarmOff', needs: [isAlarmDevice], isAlarmRule: true },
  { label: 'ioModule', route: 'RulesIOModuleSelect', needs: [isIOModule], hiddenWithoutDevices: true },
  { label: 'devices', route: 'RulesDeviceSelect', needs: [isSwitchable] },
  { label: 'doorLock', route: 'RulesDoorLockSelect', needs: [isLock] },
  { label: 'temperature', route: 'RulesTemperatureSelectSensor', needs: [isSensor, isController] },
] as const satisfies readonly Template[];

/** The templates for which the home has the devices, and the others. */
export function splitTemplates(devices: readonly DeviceSummary[], alarmRulesEnabled: boolean) {
  const fits = ({ needs }: Template) => needs.every((test) => devices.some(test));
  const offered = templates.filter(({ isAlarmRule }: Template) => alarmRulesEnabled || !isAlarmRule);
  return {
    available: offered.filter(fits),
    other: offered.filter((template: Template) => !fits(template) && !template.hiddenWithoutDevices),
  };
}
