import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { HeaderSwitchItem } from '#/components/HeaderSwitchItem';
import { Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { whiteGlyphOn, whiteTextOn } from '#/components/theme/contrast';
import { useTexts } from '#/core/i18n';
import { useAppSelector } from '#/core/store/rootState';
import { placeFormats } from '#/core/utils/formatters/places';
import { selectSelectedLocationId, setEmptyLocationsVisible } from '#/homes';
import { SUBLOCATION_ROW_CONTENT_HEIGHT, SUBLOCATION_ROW_HEADER_HEIGHT } from './layout';
import { useFloors } from './useFloors';
import { useRoomMenu } from './useRoomMenu';

/** The chips' touch area reaches this far into the label row and the row below. */
const slop = 6;

const SublocationRow = ({ label, children }: { label: string; children: ReactNode }) => (
  <View>
    <View style={styles.floor}>
      <Typography verbatim role="heading" numberOfLines={1} style={styles.floorLabel}>
        {label}
      </Typography>
    </View>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.chipRow}
      contentContainerStyle={styles.chips}
    >
      {children}
    </ScrollView>
  </View>
);

type ChipProps = {
  testID: string;
  label: string;
  /** What a long press opens, for screen readers. */
  options: string;
  selected: boolean;
  onSelect: () => void;
  onLongPress: () => void;
};

const SublocationChip = ({ testID, label, options, selected, onSelect, onLongPress }: ChipProps) => (
  <Pressable
    testID={testID}
    role="radio"
    aria-checked={selected}
    aria-label={label}
    hitSlop={{ top: slop, bottom: slop }}
    onPress={selected ? undefined : onSelect}
    onLongPress={onLongPress}
    accessibilityActions={[{ name: 'longpress', label: options }]}
    onAccessibilityAction={onLongPress}
    style={({ pressed }) => [styles.chip, (selected || pressed) && styles.selectedChip]}
  >
    {selected && (
      <MaterialCommunityIcons aria-hidden name="check" size={16} color="#fff" style={whiteGlyphOn(Colors.primary)} />
    )}
    <Typography verbatim selectable={false} numberOfLines={1} style={styles.chipLabel}>
      {label}
    </Typography>
  </Pressable>
);

type Props = { rootLocationId: string; onSelect: (roomId: string) => void; onClose: () => void };

/** The selected home's rooms as chips, floor by floor, and the switch that adds the empty ones. */
export function Floors({ rootLocationId, onSelect, onClose }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  const { floors, hasEmptyRooms, emptyRoomsVisible } = useFloors();
  const selectedRoomId = useAppSelector(selectSelectedLocationId);
  const openMenu = useRoomMenu(onClose);
  const { formatFloorName, formatRoomName } = placeFormats(t);

  return (
    <>
      {floors.map((floor) => (
        <SublocationRow key={floor.id} label={formatFloorName(floor.name)}>
          {floor.rooms.map(({ id, name }) => (
            <SublocationChip
              key={id}
              testID={`room-${id}`}
              label={formatRoomName(name)}
              options={t('accessibility.options')}
              selected={id === selectedRoomId}
              onSelect={() => onSelect(id)}
              onLongPress={() => openMenu({ rootLocationId, floorId: floor.id, roomId: id }, formatRoomName(name))}
            />
          ))}
        </SublocationRow>
      ))}
      <HeaderSwitchItem
        label={t('backLayer.showEmptyRoomsLabel')}
        active={emptyRoomsVisible}
        disabled={!hasEmptyRooms}
        onPress={(visible) => dispatch(setEmptyLocationsVisible(rootLocationId, visible))}
        style={styles.emptyRooms}
      />
    </>
  );
}

const white = whiteTextOn(Colors.primary);
const styles = StyleSheet.create({
  floor: { height: SUBLOCATION_ROW_HEADER_HEIGHT, justifyContent: 'center', paddingHorizontal: Metrics.baseMargin },
  floorLabel: { fontSize: 14, lineHeight: 20, fontWeight: '500', ...white },
  chipRow: { marginVertical: -slop },
  chips: { paddingVertical: slop, paddingHorizontal: Metrics.baseMargin, gap: Metrics.smallMargin },
  chip: {
    height: SUBLOCATION_ROW_CONTENT_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.tinyMargin,
    paddingHorizontal: Metrics.halfLargeMargin,
    borderRadius: SUBLOCATION_ROW_CONTENT_HEIGHT / 2,
    backgroundColor: Colors.backLayerLocationChipInactive,
  },
  selectedChip: { backgroundColor: Colors.backLayerLocationChipActive },
  chipLabel: { fontSize: 14, ...white },
  emptyRooms: { marginTop: Metrics.baseMargin },
});
