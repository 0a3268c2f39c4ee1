import { DEFAULT_RULE_TEMPERATURE_LIMIT_LOW, SAVE_ENERGY_TEMPERATURE_DIFFERENCE } from '#/homes/automation/ruleTypes';

/** The highest save-energy temperature that a new rule offers. */
export const saveEnergyLimit = (setPoint: number) =>
  Math.max(DEFAULT_RULE_TEMPERATURE_LIMIT_LOW, setPoint - SAVE_ENERGY_TEMPERATURE_DIFFERENCE);

/** The save-energy temperature after the set point has changed. Only an existing rule may have the two equal. */
export function adjustSaveEnergy(saveEnergy: number, setPoint: number, isNew: boolean) {
  const tooHigh = isNew ? saveEnergy >= setPoint : saveEnergy > setPoint;
  return tooHigh || setPoint === DEFAULT_RULE_TEMPERATURE_LIMIT_LOW ? saveEnergyLimit(setPoint) : saveEnergy;
}
