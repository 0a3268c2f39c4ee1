import { type BatteryIndicatorProps, DoorLockBatteryStatus } from '#/components/DoorLockBatteryStatus';
import type { Samples } from '#/components/gallery';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { DeviceModel } from '#/Devices/catalog';

const Indicator = ({ percentage, color = Colors.positive, displayValue = true }: BatteryIndicatorProps) => (
  <Typography style={{ color }}>{displayValue ? `Battery ${percentage}%` : 'Battery'}</Typography>
);
const at = (deviceModel: DeviceModel, percentage: number) => () => (
  <DoorLockBatteryStatus deviceModel={deviceModel} percentage={percentage} indicatorComponent={Indicator} />
);

export const samples: Samples = {
  'Tessvold at 43': at(DeviceModel.TESSVOLD_CODE, 43),
  'Tessvold at 42': at(DeviceModel.TESSVOLD_CODE, 42),
  'Grovant at 5': at(DeviceModel.GROVANT_CODE_TOUCH, 5),
  'another lock at 20': at(DeviceModel.ID_LOCK, 20),
  'another lock at 21': at(DeviceModel.ID_LOCK, 21),
};
