/*
 * Shows a time of day in a row and lets the user change it in a picker, or delete it when
 * `clearable` is set. The value is turned into a date, the picker works in minutes since midnight,
 * and the confirmed minutes are written back onto that same date. Both confirming and deleting end
 * in `report`, which tells the parent; the row itself stores no time.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useActionSheet } from '#/components/ActionSheet';
import { TimePicker } from '#/components/TimePicker';
import { minutesOf } from '#/components/TimePicker/times';
import { Colors } from '#/components/theme/colors';
import { dayjs, useTexts } from '#/core/i18n';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useNow } from '#/core/utils/hooks/time';
import { PickerRow, type PickerRowProps } from './PickerRow';

export type DateValue = Date | string | number;

export type TimePickerItemProps = PickerRowProps & {
  /** Picking a time preserves the date. */
  value?: DateValue | null;
  name?: string;
  onChangeFieldValue?: (name: string, value?: Date) => void;
  onChange?: (value?: Date) => void;
  /** Offers to delete the time once one is set. */
  clearable?: boolean;
  placeholder?: string;
  headerTextIOS?: string;
  inactiveLabel?: string;
};

/** Row that picks a time of day. */
export function TimePickerItem({
  value,
  name = 'time',
  onChangeFieldValue,
  onChange,
  clearable = false,
  placeholder,
  headerTextIOS,
  inactiveLabel,
  ...row
}: TimePickerItemProps) {
  const t = useTexts();
  const { formatDate } = useFormats();
  const actions = useActionSheet();
  const now = useNow();
  // Without a value the current moment stands in, so a first pick is reported with today's date.
  const date = dayjs(value ?? now);
  // Calls both callbacks when both are given; `undefined` means that the time was deleted.
  const report = (next?: Date) => {
    onChangeFieldValue?.(name, next);
    onChange?.(next);
  };
  // Used only when there is a time to delete. Editing goes on to the picker through `open`, while
  // deleting reports at once without opening it.
  const choose = (open: () => void) =>
    actions.show([
      {
        title: t('edit'),
        icon: <MaterialCommunityIcons name="pencil" size={24} color={Colors.primaryIcon} />,
        onPress: open,
      },
      {
        title: t('delete'),
        icon: <MaterialCommunityIcons name="close" size={24} color={Colors.primaryIcon} />,
        destructive: true,
        onPress: () => report(undefined),
      },
    ]);
  // A row that is not clearable shows the current time while it has no value, and ignores
  // `placeholder`.
  const text = clearable && !value ? placeholder : formatDate(date, 'LT');
  return (
    <PickerRow
      {...row}
      text={row.disabled ? (inactiveLabel ?? t('timePicker.inactiveStateLabel')) : text}
      onPress={clearable && value ? choose : undefined}
      picker={({ open, close }) => (
        <TimePicker
          open={open}
          time={minutesOf(date.hour(), date.minute())}
          title={headerTextIOS ?? t('menuItem.timePicker.headerTitleIOS')}
          onConfirm={(time) => {
            // A `time` of 1425 gives hour 23 and minute 45. The day, and any seconds of `date`,
            // stay as they were.
            report(
              date
                .hour(Math.floor(time / 60))
                .minute(time % 60)
                .toDate(),
            );
            return true;
          }}
          onDismiss={close}
        />
      )}
    />
  );
}
