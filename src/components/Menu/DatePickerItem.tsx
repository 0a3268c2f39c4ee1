import { useState } from 'react';
import { BottomSheetIOS } from '#/components/BottomSheetIOS';
import { Dialog } from '#/components/Dialog';
import { DialogButtons } from '#/components/DialogButtons';
import { MonthCalendar } from '#/components/MonthCalendar';
import { atTimeOf, nearest } from '#/components/MonthCalendar/days';
import { dayjs, useTexts } from '#/core/i18n';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useToday } from '#/core/utils/hooks/time';
import { runtime } from '#/platform/runtime';
import { PickerRow, type PickerRowProps } from './PickerRow';
import type { DateValue } from './TimePickerItem';

export type DatePickerItemProps = PickerRowProps & {
  /** Defaults to today. Picking a day preserves the time of day. */
  value?: DateValue | null;
  min?: DateValue;
  max?: DateValue;
  name?: string;
  onChangeFieldValue?: (name: string, date: Date) => void;
  onChange?: (name: string | undefined, date: Date) => void;
  headerTextIOS?: string;
  inactiveLabel?: string;
};

const day = (value?: DateValue) => (value === undefined ? undefined : dayjs(value));

/** Row that picks a date from a calendar. */
export function DatePickerItem({
  value,
  min,
  max,
  name,
  onChangeFieldValue,
  onChange,
  headerTextIOS,
  inactiveLabel,
  ...row
}: DatePickerItemProps) {
  const t = useTexts();
  const { formatDate } = useFormats();
  const today = useToday();
  const date = dayjs(value ?? today);
  const [selected, setSelected] = useState(date);
  // Reset the selection when `value` changes.
  const [previous, setPrevious] = useState(date);
  if (!Object.is(date.valueOf(), previous.valueOf())) {
    setPrevious(date);
    setSelected(date);
  }
  const title = headerTextIOS ?? t('menuItem.datePicker.headerTitleIOS');
  const bounds = { min: day(min), max: day(max) };
  // Clamp the selection, so that a disabled day is never highlighted or reported.
  const highlighted = nearest(selected, bounds);
  const confirm = () => {
    const picked = atTimeOf(highlighted, date);
    if (name) onChangeFieldValue?.(name, picked);
    onChange?.(name, picked);
  };
  return (
    <PickerRow
      {...row}
      text={row.disabled ? (inactiveLabel ?? t('timePicker.inactiveStateLabel')) : formatDate(date, 'll')}
      picker={({ open, close }) => {
        const calendar = <MonthCalendar {...bounds} selected={highlighted} opensAt={date} onSelect={setSelected} />;
        if (runtime.os === 'ios') {
          return (
            <BottomSheetIOS open={open} headerTitle={title} onSubmit={confirm} onDismiss={close}>
              {calendar}
            </BottomSheetIOS>
          );
        }
        const cancel = () => {
          close();
          setSelected(date);
        };
        return (
          <Dialog
            bare
            visible={open}
            onDismiss={cancel}
            label={title}
            actions={
              <DialogButtons
                onCancel={cancel}
                onPress={() => {
                  close();
                  confirm();
                }}
              >
                {t('confirm')}
              </DialogButtons>
            }
          >
            {calendar}
          </Dialog>
        );
      }}
    />
  );
}
