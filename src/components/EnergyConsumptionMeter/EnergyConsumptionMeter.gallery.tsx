import { EnergyConsumptionMeter } from '#/components/EnergyConsumptionMeter';
import type { Samples } from '#/screens/gallery/types';

export const samples: Samples = { rest: () => <EnergyConsumptionMeter value={1240} /> };
