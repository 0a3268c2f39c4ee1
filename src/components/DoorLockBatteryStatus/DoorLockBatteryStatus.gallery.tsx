import { DoorLockBatteryStatus } from '#/components/DoorLockBatteryStatus';
import type { Samples } from '#/components/gallery';
import { DeviceModel } from '#/Devices/catalog';
import { BatteryStatusWidgetIndicator } from './BatteryStatusWidgetIndicator';

const sample = (deviceModel: DeviceModel, percentage: number) => () => (
  <DoorLockBatteryStatus
    deviceModel={deviceModel}
    percentage={percentage}
    indicatorComponent={BatteryStatusWidgetIndicator}
  />
);

export const samples: Samples = {
  'Tessvold at 43': sample(DeviceModel.TESSVOLD_CODE, 43),
  'Tessvold at 42': sample(DeviceModel.TESSVOLD_CODE, 42),
  'Grovant at 5': sample(DeviceModel.GROVANT_CODE_TOUCH, 5),
  'another lock at 20': sample(DeviceModel.ID_LOCK, 20),
  'another lock at 21': sample(DeviceModel.ID_LOCK, 21),
};
