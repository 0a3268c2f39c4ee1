import { Menu } from '#/components/Menu';
import { TemperaturePicker } from '#/components/TemperaturePicker';
import { AubrelRuleType } from '#/core/enums';
import type { Field } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { DevicesSection } from '../fields';
import { type Limits, pickLimit, TEMPERATURE_ALERT_MAX_DEGREES, TEMPERATURE_ALERT_MIN_DEGREES } from './limits';

const texts = 'screens.aubrel.temperature';

// Each range leaves one degree for the other limit.
const sides = [
  { side: 'lower', minValue: TEMPERATURE_ALERT_MIN_DEGREES, maxValue: TEMPERATURE_ALERT_MAX_DEGREES - 1 },
  { side: 'upper', minValue: TEMPERATURE_ALERT_MIN_DEGREES + 1, maxValue: TEMPERATURE_ALERT_MAX_DEGREES },
] as const;

export function LimitSections({ limits, onChange }: { limits: Limits; onChange: (next: Partial<Limits>) => void }) {
  const t = useTexts();
  return sides.map(({ side, minValue, maxValue }) => (
    <Menu.Section key={side} title={t(`${texts}.${side}LimitSectionTitle`)}>
      <Menu.SwitchItem
        label={t(`${texts}.${side}LimitItemLabel`)}
        value={limits[`${side}LimitEnabled`]}
        onChange={(enabled) =>
          onChange(side === 'lower' ? { lowerLimitEnabled: enabled } : { upperLimitEnabled: enabled })
        }
      />
      <TemperaturePicker
        isMenuSection={false}
        label={t(`${texts}.${side}LimitValueItemLabel`)}
        minValue={minValue}
        maxValue={maxValue}
        name={`${side}LimitValue`}
        value={limits[`${side}LimitValue`]}
        // Otherwise every value that the iOS wheel passes could move the other limit.
        changeOnDismiss
        onChangeFieldValue={(_, degrees) => onChange(pickLimit(limits, side, degrees))}
      />
    </Menu.Section>
  ));
}

export function ThermometersSection({ field }: { field: Field<string[]> }) {
  const t = useTexts();
  return (
    <DevicesSection
      ruleType={AubrelRuleType.Temperature}
      title={t(`${texts}.addRoomsSectionTitle`)}
      description={t(`${texts}.addRoomsSectionDescription`)}
      field={field}
    />
  );
}
