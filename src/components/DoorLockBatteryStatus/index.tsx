import type { ComponentType } from 'react';
import { Colors } from '#/components/theme/colors';
import { DeviceModel } from '#/Devices/catalog';

export type BatteryIndicatorProps = { percentage?: number; color?: string; displayValue?: boolean };
export type DoorLockBatteryStatusProps = {
  deviceModel: DeviceModel;
  percentage?: number;
  indicatorComponent: ComponentType<BatteryIndicatorProps>;
};

const tessvold: DeviceModel[] = [DeviceModel.TESSVOLD_CODE, DeviceModel.TESSVOLD_TOUCH, DeviceModel.TESSVOLD_TOUCH_PRO];
const grovant: DeviceModel[] = [
  DeviceModel.GROVANT_CODE_TOUCH,
  DeviceModel.GROVANT_CODE_V2_DATEK,
  DeviceModel.GROVANT_CODE_V2_CALBROK,
  DeviceModel.GROVANT_FINGER_TOUCH,
];

/** Indicator props for a lock's battery, or null to hide it. Each lock family reports its charge differently. */
function batteryLook(model: DeviceModel, percentage?: number): Omit<BatteryIndicatorProps, 'percentage'> | null {
  if (tessvold.includes(model)) {
    // These locks report only a rough charge, so a low percentage is not shown as a number.
    const full = percentage !== undefined && percentage > 42;
    return { color: full ? Colors.positive : Colors.negative, displayValue: full };
  }
  if (grovant.includes(model)) return {};
  return percentage !== undefined && percentage <= 20 ? { color: Colors.negative } : null;
}

export function DoorLockBatteryStatus({
  deviceModel,
  percentage,
  indicatorComponent: Indicator,
}: DoorLockBatteryStatusProps) {
  const look = batteryLook(deviceModel, percentage);
  return look && <Indicator percentage={percentage} {...look} />;
}
