import { View } from 'react-native';
import { DeviceTypeIcon } from '#/components/DeviceTypeIcon';
import { Divider } from '#/components/Divider';
import { List } from '#/components/List';
import { Colors } from '#/components/theme/colors';
import { primaryMark } from '#/components/theme/marks';
import { useTexts } from '#/core/i18n';
import { useRequest } from '#/core/store/area/useRequest';
import { getFeatures } from '#/core/utils/devices';
import { deviceCatalog } from '#/Devices/catalog';
import { makeDeviceAction } from '#/homes/devices/commands';
import { useDevice } from '#/homes/hooks';
import { SceneSliderItem } from './SceneSliderItem';
import { SceneStatusItem } from './SceneStatusItem';
import type { Track } from './useCommandTracker';

type Props = { id: string; withControls: boolean; track: Track };

/** One member of a scene's group. It reads its own device, so that a live event re-renders only this row. */
export function SceneDevice({ id, withControls, track }: Props) {
  const t = useTexts();
  const command = useRequest();
  const device = useDevice(id);
  const entry = device && deviceCatalog[device.modelId];
  if (!device || !entry) return null;

  const controlOf = <Value,>(state: 'onoff' | 'level') => {
    const action = entry.sceneActions?.[state];
    if (!action || !entry.availableGroupStates.includes(state)) return undefined;
    const [value] = getFeatures(device, [entry.sceneStateAccessors?.[state] ?? '']);
    return {
      value: value as Value | undefined,
      send: (next: Value) =>
        void track(command.sendAsync(makeDeviceAction(id, { ...action, params: { value: next } }))),
    };
  };
  const power = controlOf<boolean>('onoff');
  const level = controlOf<number>('level');

  return (
    <View testID={`SceneDevice-${id}`}>
      <List.Item
        primaryText={device.displayName}
        numberOfLines={2}
        infoText={device.online ? undefined : t('offline')}
        infoTextColor={Colors.offline}
        leftImageComponent={<DeviceTypeIcon model={device.modelId} size={22} color={primaryMark} />}
      />
      {withControls && device.online && (
        <>
          <Divider within />
          {power && <SceneStatusItem deviceName={device.displayName} enabled={power.value} onChange={power.send} />}
          {level && (
            <SceneSliderItem
              value={level.value}
              title={device.name}
              deviceModel={device.modelId}
              onChange={level.send}
            />
          )}
        </>
      )}
    </View>
  );
}
