import { List } from '#/components/List';
import { OfflineMark } from '#/components/OfflineMark';
import type { AubrelRuleType } from '#/core/enums';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useLocation } from '#/homes/hooks';
import { getDevicesByRuleType } from './sensors';

type Props = {
  ruleType: AubrelRuleType;
  /** In the order in which they were ticked. Ids that the list does not show are preserved. */
  selectedDevices: string[];
  onSelectDevice: (ids: string[]) => void;
  /** If not empty, only these rooms are shown. */
  includeRooms?: string[];
  excludeRooms?: string[];
};

type RowProps = { name: string; online: boolean; selected: boolean; onToggle: () => void };

function DeviceRow({ name, online, selected, onToggle }: RowProps) {
  return (
    <List.Item
      primaryText={name}
      labelsControl
      numberOfLines={2}
      leftImageComponent={
        // An offline device can be removed from a rule, but not added.
        <List.Checkbox accessibilityLabel={name} value={selected} disabled={!online && !selected} onPress={onToggle} />
      }
      rightIconComponent={!online && <OfflineMark />}
    />
  );
}

/** The devices that a rule can watch, grouped by floor and room, each with a checkbox. */
export function GroupedDevicesList({ ruleType, selectedDevices, onSelectDevice, includeRooms, excludeRooms }: Props) {
  const { getGroupedDevices, formatSectionTitle, getDeviceName } = useFormats();
  const devices = useLocation((home) => home.devices);
  const floors = useLocation((home) => home.location?.children);
  const groups = getGroupedDevices(getDevicesByRuleType(ruleType, devices), floors ?? []).filter(({ roomId = '' }) =>
    includeRooms?.length ? includeRooms.includes(roomId) : !excludeRooms?.includes(roomId),
  );
  const toggle = (id: string) =>
    onSelectDevice(
      selectedDevices.includes(id) ? selectedDevices.filter((other) => other !== id) : [...selectedDevices, id],
    );

  return (
    <List>
      {groups.map((group) => (
        <List.Section key={group.roomId ?? ''} variant="box" title={formatSectionTitle(group)}>
          {group.devices.map(({ id, name, modelId, manualName, online }) => (
            <DeviceRow
              key={id}
              name={getDeviceName(name, modelId, manualName) ?? name ?? ''}
              online={Boolean(online)}
              selected={selectedDevices.includes(id)}
              onToggle={() => toggle(id)}
            />
          ))}
        </List.Section>
      ))}
    </List>
  );
}
