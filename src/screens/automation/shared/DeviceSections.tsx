import type { ReactElement } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import { List } from '#/components/List';
import { PlaceholderText } from '#/components/PlaceholderText';
import { Metrics } from '#/components/theme/metrics';
import type { DeviceGroup } from '#/core/utils/formatters/places';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useLocation } from '#/homes/hooks';
import type { DeviceRecord } from '#/homes/records';

type Placed = Pick<DeviceRecord, 'id' | 'locationId' | 'rootLocationId'>;

/** Groups devices by floor and room. A device that stands directly on a floor is in no group. */
export function useGroupedDevices<Device extends Placed>(devices: readonly Device[]) {
  const floors = useLocation((home) => home.location?.children);
  const { getGroupedDevices } = useFormats();
  return getGroupedDevices(devices, floors);
}

export type DeviceSectionsProps<Device> = {
  groupedDevices: readonly DeviceGroup<Device>[];
  /** The rest of the screen's body; it scrolls with the list. */
  header?: ReactElement;
  footer?: ReactElement;
  emptyText?: string;
};

/** A virtualized list with one section per room. Takes the place of the frame's body. */
export function DeviceSections<Device extends Placed>({
  groupedDevices,
  header,
  footer,
  emptyText,
  renderDevice,
}: DeviceSectionsProps<Device> & { renderDevice: (device: Device) => ReactElement }) {
  const { formatSectionTitle } = useFormats();
  const sections = groupedDevices.map((group) => ({
    key: group.roomId ?? 'no room',
    title: formatSectionTitle(group),
    data: group.devices,
  }));
  return (
    <SectionList
      sections={sections}
      keyExtractor={({ id }) => id}
      renderSectionHeader={({ section }) => <List.Section variant="box" title={section.title} />}
      renderItem={({ item }) => renderDevice(item)}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      ListEmptyComponent={emptyText ? <PlaceholderText>{emptyText}</PlaceholderText> : undefined}
      initialNumToRender={24}
      stickySectionHeadersEnabled={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 }, content: { paddingBottom: Metrics.baseMargin } });
