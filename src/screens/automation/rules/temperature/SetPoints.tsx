import { TemperaturePicker } from '#/components/TemperaturePicker';
import { useTexts } from '#/core/i18n';
import { linkedField, type RuleForm } from '../form/useRuleForm';
import type { TemperatureValues } from '../kinds';
import { adjustSaveEnergy, saveEnergyLimit } from './saveEnergy';

export const texts = 'screens.automation.rules.temperature';

/** The rows of the set point and the save-energy temperature. */
export function SetPoints({ rule: { form, stored, editable } }: { rule: RuleForm<TemperatureValues> }) {
  const t = useTexts();
  const { temperature, saveEnergyTemperature } = form.values;
  const isNew = !stored;
  return (
    <>
      <TemperaturePicker
        isMenuSection={false}
        label={t(`${texts}.temperatureItemLabel`)}
        editable={editable}
        {...linkedField(form, 'temperature', (setPoint) => ({
          saveEnergyTemperature: adjustSaveEnergy(saveEnergyTemperature, setPoint, isNew),
        }))}
      />
      <TemperaturePicker
        isMenuSection={false}
        label={t(`${texts}.saveEnergyTemperatureItemLabel`)}
        maxValue={isNew ? saveEnergyLimit(temperature) : undefined}
        editable={editable}
        {...form.field('saveEnergyTemperature')}
      />
    </>
  );
}
