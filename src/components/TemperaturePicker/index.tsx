import { DescriptionContainer } from '#/components/FormLayout';
import { PickerItem, type PickerItemProps } from '#/components/Menu/PickerItem';
import { Section } from '#/components/Menu/Section';
import { Typography } from '#/components/Typography';
import { DEFAULT_RULE_TEMPERATURE_LIMIT_HIGH, DEFAULT_RULE_TEMPERATURE_LIMIT_LOW } from '#/homes/automation/ruleTypes';

export type TemperaturePickerProps = Omit<PickerItemProps, 'data' | 'value' | 'onChange' | 'onChangeFieldValue'> & {
  value?: number | null;
  onChangeFieldValue?: (name: string, value: number) => void;
  minValue?: number;
  maxValue?: number;
  /** False gives the bare row, for the caller's own section. */
  isMenuSection?: boolean;
  /** Shown above the row. */
  description?: string;
};

/** Menu row that picks whole degrees Celsius. */
export function TemperaturePicker({
  minValue = DEFAULT_RULE_TEMPERATURE_LIMIT_LOW,
  maxValue = DEFAULT_RULE_TEMPERATURE_LIMIT_HIGH,
  isMenuSection = true,
  description,
  onChangeFieldValue,
  ...rest
}: TemperaturePickerProps) {
  const data = Array.from({ length: maxValue - minValue + 1 }, (_, index) => ({
    value: minValue + index,
    label: `${minValue + index}℃`,
  }));
  const row = (
    <PickerItem {...rest} data={data} onChangeFieldValue={(name, value) => onChangeFieldValue?.(name, Number(value))} />
  );
  return (
    <>
      {description ? (
        <DescriptionContainer>
          <Typography>{description}</Typography>
        </DescriptionContainer>
      ) : null}
      {isMenuSection ? <Section>{row}</Section> : row}
    </>
  );
}
