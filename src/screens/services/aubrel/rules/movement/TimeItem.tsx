import { Menu } from '#/components/Menu';
import type { Field } from '#/core/forms/useForm';
import type { TimeTrigger } from '#/homes';
import { toDate, toTime } from './times';

/** A time picker row bound to a field of hour and minutes. */
export const TimeItem = ({ label, name, value, onChangeFieldValue }: Field<TimeTrigger> & { label: string }) => (
  <Menu.TimePickerItem
    label={label}
    value={toDate(value)}
    onChange={(date) => date && onChangeFieldValue(name, toTime(date))}
  />
);
