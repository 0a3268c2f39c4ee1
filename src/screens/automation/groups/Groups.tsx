import { Pressable, StyleSheet } from 'react-native';
import { useActionButton } from '#/components/ActionButton/useActionButton';
import { List } from '#/components/List';
import { RockerSwitch } from '#/components/RockerSwitch';
import { NavigationService } from '#/core/navigation';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { deleteGroup, fetchGroups } from '#/homes/automation';
import { selectRootId } from '#/homes/selectors';
import { AutomationList, RowIcon, type RowProps } from '../shared/AutomationList';
import { selectGroups } from '../shared/selectors';
import { groupCommand } from './commands';

function GroupRow({ id, name, ...row }: RowProps & { id: string; name: string }) {
  const command = useRequest();
  return (
    <List.Item
      {...row}
      testID={`Group-${id}`}
      primaryText={name}
      numberOfLines={2}
      withArrow={false}
      leftImageComponent={<RowIcon name="group" />}
      actionComponent={
        // Swallows a tap on the rocker's disabled half, which would otherwise open the group.
        <Pressable accessible={false} tabIndex={-1}>
          <RockerSwitch
            size={32}
            subject={name}
            style={styles.rocker}
            onAction={(on) => command.send(groupCommand(id, 'onoff', on))}
          />
        </Pressable>
      }
      onPress={() => NavigationService.navigate('GroupSettings', { id })}
    />
  );
}

export function Groups() {
  const homeId = useAppSelector(selectRootId);
  const groups = useAppSelector(selectGroups);
  useLoadOnFocus(homeId && fetchGroups(homeId));
  useActionButton([
    {
      icon: 'plus',
      label: 'screens.automation.groupConfiguration.addGroup.headerTitle',
      onPress: () => NavigationService.navigate('GroupConfiguration'),
    },
  ]);
  return (
    <AutomationList
      what="Group"
      items={groups}
      renderRow={({ id, name }, row) => <GroupRow id={id} name={name} {...row} />}
      onEdit={({ id }) => NavigationService.navigate('GroupConfiguration', { id, editMode: true })}
      deletionOf={({ id }) => deleteGroup(id)}
    />
  );
}

const styles = StyleSheet.create({ rocker: { width: 100 } });
