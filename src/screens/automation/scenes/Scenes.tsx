import { useActionButton } from '#/components/ActionButton/useActionButton';
import { NavigationService } from '#/core/navigation';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { deleteScene, fetchScenes, triggerScene } from '#/homes/automation';
import type { DeviceGroupScene } from '#/homes/records';
import { selectGroup, selectRootId } from '#/homes/selectors';
import { AutomationList, type RowProps } from '../shared/AutomationList';
import { selectScenes } from '../shared/selectors';
import { SceneListItem } from './SceneListItem';

function SceneRow({ scene, ...row }: RowProps & { scene: DeviceGroupScene }) {
  const run = useRequest();
  const groupName = useAppSelector((root) => selectGroup(root, scene.groupId)?.name);
  return (
    <SceneListItem
      {...row}
      scene={scene}
      secondaryText={groupName}
      onTriggered={() => run.send(triggerScene({ groupId: scene.groupId, sceneId: scene.id }))}
    />
  );
}

export function Scenes() {
  const homeId = useAppSelector(selectRootId);
  const scenes = useAppSelector(selectScenes);
  useLoadOnFocus(homeId && fetchScenes(homeId));
  useActionButton([
    {
      icon: 'plus',
      label: 'screens.automation.sceneConfiguration.addScene.headerTitle',
      onPress: () => NavigationService.navigate('SceneGroupSelection'),
    },
  ]);
  return (
    <AutomationList
      what="Scene"
      items={scenes}
      renderRow={(scene, row) => <SceneRow scene={scene} {...row} />}
      onEdit={({ id }) => NavigationService.navigate('SceneDevicesSelection', { id })}
      deletionOf={({ id, groupId }) => deleteScene({ groupId, sceneId: id })}
    />
  );
}
