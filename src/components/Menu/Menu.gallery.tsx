import { type ReactNode, useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import plug from '#/assets/devices/plug-german.png';
import type { Samples } from '#/components/gallery';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { Menu } from '#/components/Menu';
import { AssistiveText } from '#/components/Menu/styles';
import { SectionInfo } from '#/components/SectionInfo';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';

const ignore = () => undefined;
const Frame = ({ children }: { children: ReactNode }) => (
  <Menu style={{ marginHorizontal: -16, backgroundColor: '#fff' }}>{children}</Menu>
);

const Rows = () => (
  <Frame>
    <Menu.Section
      title="Gateway"
      description="What the gateway is called, and how it is connected."
      rightComponent={
        <SectionInfo title="Gateway">
          <Typography>It connects the home.</Typography>
        </SectionInfo>
      }
    >
      <Menu.Item label="Name" value="Villa A<3" withArrow onPress={ignore} />
      <Menu.Item label="Connection" value="Ethernet" secondaryValue="since 08:12" />
      <Menu.Item
        label="Front door"
        secondaryText="Hall"
        iconComponent={<FontelloIcon name="door-lock" size={20} color={Colors.primaryIcon} />}
        withArrow
        onPress={ignore}
      />
      <Menu.Item label="Zone 4" secondaryText="Kitchen" description="Smoke detector" withArrow onPress={ignore} />
      <Menu.Item label="Restart" loading withArrow onPress={ignore} />
      <Menu.Item label="Network" value="Unknown" disabled withArrow onPress={ignore} />
      <Menu.Item label="Serial number" value="0021 3344" editable={false} withArrow onPress={ignore} />
      <Menu.Item label="Remove" destructive onPress={ignore} />
      <AssistiveText>The gateway keeps its rules when it is removed.</AssistiveText>
    </Menu.Section>
    <Menu.Section>
      <Menu.Item
        label="Bezeichnung der Alarmempfangszentrale"
        value="Sicherheitszentrale Schleswig-Holstein Nord und Umgebung"
        withArrow
        onPress={ignore}
      />
      <Menu.TextAreaItem
        label="Comment"
        value={'Beware of the dog.\nThe key hangs at the neighbour, third bell from the top.'}
      />
      <Menu.CollapsibleItem label="More">
        <Menu.Item label="Version" value="4.2.1" />
        <Menu.Item label="Hardware" value="B" />
      </Menu.CollapsibleItem>
      <Menu.CalendarItem hour={7} minutes={30} label="Disarm on weekdays" onPress={ignore} />
    </Menu.Section>
  </Frame>
);

const hours = [1, 2, 4, 8, 12, 24].map((value) => ({ value, label: String(value) }));
const rooms = ['Hall', 'Kitchen', 'Living room'].map((label) => ({ value: label, label }));

const Pickers = ({ disabled = false }) => {
  const [room, setRoom] = useState<string | number>('Kitchen');
  const [spare, setSpare] = useState<string | number>();
  const [time, setTime] = useState<Date | undefined>(() => new Date(2026, 11, 17, 14, 30));
  const [date, setDate] = useState(() => new Date(2026, 11, 17, 14, 30));
  return (
    <Frame>
      <Menu.Section title="Choices">
        <Menu.PickerItem label="Room" data={rooms} selectedValue={room} onChange={setRoom} disabled={disabled} />
        <Menu.PickerItem label="Spare room" data={rooms} value={spare} onChange={setSpare} disabled={disabled} />
        <Menu.PickerItem
          label="Search room"
          searchable
          data={rooms}
          selectedValue={room}
          onChange={setRoom}
          disabled={disabled}
        />
        <Menu.ActionSheetPickerItem
          label="Low period"
          title="Low period"
          itemLabel="hours"
          data={hours}
          value={4}
          formatValue={(label) => `${label ?? '--'} hours`}
          inactiveLabel="Inactive"
          onValueChange={ignore}
          disabled={disabled}
        />
        <Menu.TimePickerItem
          label="Time"
          clearable
          placeholder="None"
          value={time}
          onChange={setTime}
          disabled={disabled}
        />
        <Menu.DatePickerItem
          label="Day"
          value={date}
          min={new Date(2026, 11, 10)}
          max={new Date(2027, 1, 20)}
          onChange={(_, next) => setDate(next)}
          disabled={disabled}
        />
        <Menu.DurationPickerItem
          label="Off after"
          secondaryText="At most 4 hours 15 minutes"
          initialValue={90}
          max={255}
          onDateChange={ignore}
          disabled={disabled}
        />
      </Menu.Section>
    </Frame>
  );
};

const Inputs = () => {
  const [name, setName] = useState('Anna');
  const [number, setNumber] = useState({ phone: '91234567', phoneCountryCode: 'NO' });
  const [on, setOn] = useState(true);
  return (
    <Frame>
      <Menu.Section title="Entries">
        <Menu.TextInputItem label="First name" placeholder="None" value={name} onChange={setName} />
        <Menu.PhoneInputItem
          label="Phone"
          phoneDefaultValue={number.phone}
          phoneCountryCodeDefaultValue={number.phoneCountryCode}
          onChange={setNumber}
        />
        <Menu.SwitchItem label="Notifications" switchProps={{ value: on }} onChange={setOn} />
        <Menu.SwitchItem label="Being saved" pending switchProps={{ value: on }} />
        <Menu.SwitchItem label="Not yours to change" editable={false} switchProps={{ value: on }} />
        <Menu.SwitchItem label="Arm by position" value="Home" withArrow onPress={ignore} switchProps={{ value: on }} />
      </Menu.Section>
    </Frame>
  );
};

const logo = plug as ImageSourcePropType;
const Services = () => (
  <Frame>
    <Menu.Separator />
    <Menu.ServicesListItem
      primaryText="Alarm centre"
      secondaryText="Around the clock"
      logo={logo}
      showStatus
      active
      onPress={ignore}
    />
    <Menu.ServicesListItem primaryText="Cameras" logo={logo} fullSizeLogo showStatus onPress={ignore} />
    <Menu.ServicesListItem primaryText="Care" logo={logo} loading onPress={ignore} />
    <Menu.ServicesListItem primaryText="Cleaning" secondaryText="Not in your area" />
  </Frame>
);

export const samples: Samples = {
  rows: Rows,
  pickers: () => <Pickers />,
  'pickers, disabled': () => <Pickers disabled />,
  entries: Inputs,
  services: Services,
};
