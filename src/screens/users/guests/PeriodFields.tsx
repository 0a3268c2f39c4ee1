import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Paragraph } from '#/components/FormLayout';
import { Menu } from '#/components/Menu';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { errorText } from '../paragraphs';
import { texts } from './guest';
import { LATEST_DATE, type Period } from './validity';

export function TimezoneItem() {
  const t = useTexts();
  const { getTimezoneFormattedValue } = useFormats();
  return <Menu.Item label={t(`${texts}.timezoneLabel`)} value={getTimezoneFormattedValue()} />;
}

type PeriodFieldsProps = {
  period: Period;
  onChange: (change: Partial<Period>) => void;
  /** The first day that the calendars offer. */
  earliest: Date | number;
  /** The first row of the "valid to" section. */
  children?: ReactNode;
};

/** Date and time of a period's start and end. */
export function PeriodFields({ period, onChange, earliest, children }: PeriodFieldsProps) {
  const t = useTexts();
  const rows = (name: keyof Period) => (
    <>
      <Menu.DatePickerItem
        label={t(`${texts}.availabilityDateItemLabel`)}
        value={period[name]}
        min={earliest}
        max={LATEST_DATE}
        onChange={(_, date) => onChange({ [name]: date })}
      />
      <Menu.TimePickerItem
        label={t(`${texts}.availabilityTimeItemLabel`)}
        value={period[name]}
        onChange={(date) => date && onChange({ [name]: date })}
      />
    </>
  );
  return (
    <Menu>
      <Menu.Section title={t(`${texts}.availableFromSectionTitle`)}>{rows('validFrom')}</Menu.Section>
      <Menu.Section title={t(`${texts}.availableToSectionTitle`)}>
        {children}
        {rows('validTo')}
      </Menu.Section>
      <Menu.Section>
        <TimezoneItem />
      </Menu.Section>
    </Menu>
  );
}

/** What is wrong with the period. Stands in the footer, as the fields are longer than a phone's screen. */
export const PeriodError = ({ children }: { children?: string }) =>
  children ? (
    <Paragraph role="alert" style={[errorText, styles.error]}>
      {children}
    </Paragraph>
  ) : null;

const styles = StyleSheet.create({ error: { marginBottom: Metrics.baseMargin } });
