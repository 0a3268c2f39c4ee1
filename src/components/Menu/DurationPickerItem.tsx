import { useState } from 'react';
import { TimePicker } from '#/components/TimePicker';
import { hoursAndMinutes, LAST_TIME } from '#/components/TimePicker/times';
import { useTexts } from '#/core/i18n';
import { runtime } from '#/platform/runtime';
import { PickerRow, type PickerRowProps } from './PickerRow';

export type DurationPickerItemProps = PickerRowProps & {
  /** In minutes, like `min` and `max`. The row is uncontrolled after mounting. */
  initialValue?: number;
  /** Makes the row controlled. */
  value?: number;
  min?: number;
  /** Undefined or 0 means no limit. */
  max?: number;
  name?: string;
  onChangeFieldValue?: (name: string, minutes: number) => void;
  onDateChange?: (name: string | undefined, minutes: number) => void;
  activeLabel?: string;
  inactiveLabel?: string;
};

/** Row that picks a duration on hour and minute wheels. */
export function DurationPickerItem({
  initialValue = 0,
  value,
  min = 0,
  max,
  name,
  onChangeFieldValue,
  onDateChange,
  activeLabel,
  inactiveLabel,
  ...row
}: DurationPickerItemProps) {
  const t = useTexts();
  const [own, setOwn] = useState(initialValue);
  const chosen = value ?? own;
  const highest = max || LAST_TIME;
  const { hours, minutes } = hoursAndMinutes(chosen);
  const duration = [
    hours > 0 && `${hours} ${t('timePicker.hourLabel')}`,
    minutes > 0 && `${minutes} ${t('timePicker.minuteLabelShort')}`,
  ];
  return (
    <PickerRow
      {...row}
      text={
        row.disabled
          ? (inactiveLabel ?? t('timePicker.inactiveStateLabel'))
          : activeLabel || duration.filter(Boolean).join(' ')
      }
      picker={({ open, close }) => (
        <TimePicker
          open={open}
          time={chosen}
          min={min}
          // On Android the wheels have no upper limit: a larger value is clamped and the dialog stays open to show it.
          max={runtime.os === 'ios' ? highest : undefined}
          title={row.label ?? t('menuItem.timePicker.headerTitleIOS')}
          onConfirm={(time) => {
            const next = Math.min(time, highest);
            setOwn(next);
            if (name) onChangeFieldValue?.(name, next);
            onDateChange?.(name, next);
            return time <= highest;
          }}
          onDismiss={close}
        />
      )}
    />
  );
}
