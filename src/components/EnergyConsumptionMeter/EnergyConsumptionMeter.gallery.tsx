/*
 * Shows the meter with a four-digit value.
 */
import { EnergyConsumptionMeter } from '#/components/EnergyConsumptionMeter';
import type { Samples } from '#/components/gallery';

export const samples: Samples = { rest: () => <EnergyConsumptionMeter value={1240} /> };
