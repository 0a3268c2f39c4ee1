import { useTexts } from '#/core/i18n';

type Options = { mode?: 'hours' | 'minutes'; minValue?: number; maxValue?: number; pickerStep?: number };

const modes = { hours: { min: 1, max: 12, minutes: 60 }, minutes: { min: 10, max: 120, minutes: 1 } };

/** Items of a period picker. Bounds and step are in the mode's unit; values are always minutes. */
export function useTimePeriodPicker({ mode = 'hours', minValue, maxValue, pickerStep = 1 }: Options = {}) {
  const t = useTexts();
  const { min, max, minutes } = modes[mode];
  const first = minValue ?? min;
  const step = pickerStep > 0 ? pickerStep : 1;
  return Array.from({ length: Math.floor(((maxValue ?? max) - first) / step) + 1 }, (_, index) => {
    const count = first + index * step;
    return { label: t(`timePeriodPicker.${mode}`, { value: count }), value: count * minutes };
  });
}
