import { StyleSheet, View } from 'react-native';
import { FullScreen } from '#/components/FullScreen';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { IconButton } from '#/components/IconButton';
import { Colors } from '#/components/theme/colors';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { triggerScene } from '#/homes/automation';
import { automationErrors } from '#/homes/errorSources';
import { useAdminPermissions } from '#/homes/permissions';
import { selectGroup } from '#/homes/selectors';
import {
  DETAILS_INFO_VISUAL_COMPONENT_SIZE,
  DetailsInfoHeader,
} from '#/screens/deviceDetails/shared/DetailsInfoHeader';
import { SceneListItem } from '../scenes/SceneListItem';
import { selectScenes } from '../shared/selectors';
import { useUntilGone } from '../shared/useUntilGone';
import { GroupControls } from './GroupControls';

const texts = 'screens.automation.groupSettings';

export function GroupSettings({ route }: ScreenProps<'GroupSettings'>) {
  const t = useTexts();
  const run = useRequest();
  const { id } = route.params;
  const group = useUntilGone(useAppSelector((root) => selectGroup(root, id)));
  const scenes = useAppSelector(selectScenes).filter(({ groupId }) => groupId === id);
  const isAdmin = useAdminPermissions();
  const snackbar = useSnackbar([automationErrors]);

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header
        title={t(`${texts}.headerTitle`)}
        actions={
          isAdmin && (
            <IconButton.MaterialCommunity
              icon="cog"
              color={Colors.primaryTextLight}
              accessibilityLabel={t('screens.automation.bottomSheet.editGroup')}
              onPress={() => NavigationService.navigate('GroupConfiguration', { id })}
            />
          )
        }
      />
      {group && (
        <FullScreen.Body noPadding>
          <DetailsInfoHeader
            image={
              <View style={styles.disc}>
                <FontelloIcon name="group" size={32} color="#fff" />
              </View>
            }
            primaryText={group.name}
            secondaryText={t(`${texts}.detailsInfoHeader.numberOfDevicesLabel`, { number: group.devices.length })}
          />
          <GroupControls group={group} />
          {scenes.map((scene, index) => (
            <SceneListItem
              key={scene.id}
              scene={scene}
              showDivider={index < scenes.length - 1}
              onTriggered={() => run.send(triggerScene({ groupId: id, sceneId: scene.id }))}
            />
          ))}
        </FullScreen.Body>
      )}
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: DETAILS_INFO_VISUAL_COMPONENT_SIZE,
    height: DETAILS_INFO_VISUAL_COMPONENT_SIZE,
    borderRadius: DETAILS_INFO_VISUAL_COMPONENT_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'grey',
  },
});
