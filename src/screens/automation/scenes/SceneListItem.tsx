import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '#/components/ActivityIndicator';
import { IconButton } from '#/components/IconButton';
import { List, type ListItemProps } from '#/components/List';
import { Colors } from '#/components/theme/colors';
import { useTexts } from '#/core/i18n';
import type { DeviceGroupScene } from '#/homes/records';
import { RowIcon } from '../shared/AutomationList';

type Props = ListItemProps & { scene: DeviceGroupScene; onTriggered: () => void };

export function SceneListItem({ scene, onTriggered, ...row }: Props) {
  const t = useTexts();
  return (
    <List.Item
      {...row}
      itemKey={scene.id}
      primaryText={scene.name}
      leftImageComponent={<RowIcon name="scene" />}
      actionComponent={
        <View style={styles.action}>
          {scene.pending ? (
            <ActivityIndicator />
          ) : (
            <IconButton.Fontello
              icon="play-circle"
              size={28}
              color={Colors.runSceneIconButton}
              accessibilityLabel={`${t('screens.automation.sceneConfiguration.restoreSceneButtonLabel')}: ${scene.name ?? ''}`}
              onPress={() => onTriggered()}
            />
          )}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ action: { width: 42, height: 42, alignItems: 'center', justifyContent: 'center' } });
