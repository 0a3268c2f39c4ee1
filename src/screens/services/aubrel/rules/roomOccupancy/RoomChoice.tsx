import { useState } from 'react';
import { Button } from '#/components/Button';
import { FullScreen } from '#/components/FullScreen';
import { List } from '#/components/List';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import type { Floor } from '#/core/utils/formatters/places';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useLocation } from '#/homes/hooks';
import { getWatchableFloors } from '../sensors';

type ListProps = { data: Floor[]; selectedId?: string; onListItemPress: (roomId: string) => void };

function FloorsSectionList({ data, selectedId, onListItemPress }: ListProps) {
  const { formatFloorName, formatRoomName } = useFormats();
  return (
    <List>
      {data.map((floor) => (
        <List.RadioButtonGroupSection
          key={floor.id}
          variant="box"
          title={formatFloorName(floor.name)}
          value={selectedId}
          onValueChange={onListItemPress}
        >
          {floor.children?.map(({ id, name }) => (
            <List.Item
              key={id}
              itemKey={id}
              primaryText={formatRoomName(name)}
              withArrow={false}
              onPress={onListItemPress}
            />
          ))}
        </List.RadioButtonGroupSection>
      ))}
    </List>
  );
}

export function AubrelRoomOccupancyRoom({ route }: ScreenProps<'AubrelRoomOccupancyRoom'>) {
  const t = useTexts();
  const { formatRoomName } = useFormats();
  const devices = useLocation((home) => home.devices);
  const allFloors = useLocation((home) => home.location?.children);
  const [selectedRoomId, setSelectedRoomId] = useState(route.params?.selectedRoomId);
  const floors = getWatchableFloors(allFloors, devices);
  const room = floors.flatMap(({ children }) => children).find(({ id }) => id === selectedRoomId);
  const submit = () =>
    NavigationService.navigate('AubrelRoomOccupancySetup', {
      selectedRoomId,
      selectedRoomName: formatRoomName(room?.name),
    });

  return (
    <FullScreen>
      <FullScreen.Header title={t('screens.aubrel.roomOccupancy.roomSelection.screenTitle')} />
      <FullScreen.Body noPadding>
        <FloorsSectionList data={floors} selectedId={selectedRoomId} onListItemPress={setSelectedRoomId} />
      </FullScreen.Body>
      <FullScreen.Footer>
        <Button mode="contained" disabled={!room} onPress={submit}>
          {t('ok')}
        </Button>
      </FullScreen.Footer>
    </FullScreen>
  );
}
