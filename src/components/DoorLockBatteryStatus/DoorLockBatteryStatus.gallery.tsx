import { type BatteryIndicatorProps, DoorLockBatteryStatus } from '#/components/DoorLockBatteryStatus';
import type { Samples } from '#/components/gallery';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { DeviceModel } from '#/Devices/catalog';

const Indicator = ({ percentage, color = Colors.positive, displayValue = true }: BatteryIndicatorProps) => (
  <Typography style={{ color }}>{displayValue ? `Battery ${percentage}%` : 'Battery'}</Typography>
);
const sample = (deviceModel: DeviceModel, percentage: number) => () => (
  <DoorLockBatteryStatus deviceModel={deviceModel} percentage={percentage} indicatorComponent={Indicator} />
);

export const samples: Samples = {
  'Tessvold at 43': sample(DeviceModel.TESSVOLD_CODE, 43),
  'Tessvold at 42': sample(DeviceModel.TESSVOLD_CODE, 42),
  'Grovant at 5': sample(DeviceModel.GROVANT_CODE_TOUCH, 5),
  'another lock at 20': sample(DeviceModel.ID_LOCK, 20),
  'another lock at 21': sample(DeviceModel.ID_LOCK, 21),
};
