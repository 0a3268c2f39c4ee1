import { View, type ViewProps } from 'react-native';
import { ActionSheetPickerItem } from './ActionSheetPickerItem';
import { CalendarItem } from './CalendarItem';
import { CollapsibleItem } from './CollapsibleItem';
import { DatePickerItem } from './DatePickerItem';
import { DurationPickerItem } from './DurationPickerItem';
import { Item } from './Item';
import { PhoneInputItem } from './PhoneInputItem';
import { PickerItem } from './PickerItem';
import { Section, Separator } from './Section';
import { ServicesListItem } from './ServicesListItem';
import { SwitchItem } from './SwitchItem';
import { TextAreaItem } from './TextAreaItem';
import { TextInputItem } from './TextInputItem';
import { TimePickerItem } from './TimePickerItem';

/** A list of settings or details. `Menu.Section` groups rows such as `Menu.Item`. */
export const Menu = Object.assign((props: ViewProps) => <View {...props} />, {
  Section,
  Item,
  Separator,
  ActionSheetPickerItem,
  PickerItem,
  TimePickerItem,
  DatePickerItem,
  DurationPickerItem,
  SwitchItem,
  ServicesListItem,
  CollapsibleItem,
  TextInputItem,
  PhoneInputItem,
  CalendarItem,
  TextAreaItem,
});
