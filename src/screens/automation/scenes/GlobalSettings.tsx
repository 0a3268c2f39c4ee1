import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '#/components/Divider';
import { LabeledSwitch } from '#/components/LabeledSwitch';
import { BaseSpacer } from '#/components/Spacer';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { useRequest } from '#/core/store/area/useRequest';
import { type GroupAction, groupCommand } from '../groups/commands';
import { SceneSliderItem } from './SceneSliderItem';
import { SceneStatusItem } from './SceneStatusItem';
import type { Track } from './useCommandTracker';

/** The value last chosen on this screen. After a failed command it is the last accepted one again. */
function useGroupValue<Value extends boolean | number>(groupId: string, action: GroupAction, track: Track) {
  const request = useRequest();
  const [value, setValue] = useState<Value>();
  const accepted = useRef<Value>(undefined);
  async function send(next: Value) {
    setValue(next);
    const command = request.sendAsync(groupCommand(groupId, action, next), {
      onError: () => setValue(accepted.current),
    });
    const { done } = await track(command);
    if (done) accepted.current = next;
  }
  return { value, send };
}

type Props = {
  groupId: string;
  states: readonly string[];
  on: boolean;
  onToggle: (on: boolean) => void;
  track: Track;
};

/** The switch, and the controls that command the whole group at once. */
export function GlobalSettings({ groupId, states, on, onToggle, track }: Props) {
  const t = useTexts();
  const label = t('screens.automation.sceneConfiguration.globalSettingsLabel');
  const power = useGroupValue<boolean>(groupId, 'onoff', track);
  const level = useGroupValue<number>(groupId, 'level', track);
  return (
    <>
      <View style={styles.switchRow}>
        <LabeledSwitch label={label} value={on} onValueChange={onToggle} />
      </View>
      {on && (
        <>
          <Divider within />
          {states.includes('onoff') && <SceneStatusItem enabled={power.value} onChange={power.send} />}
          {states.includes('level') && <SceneSliderItem value={level.value} title={label} onChange={level.send} />}
          <BaseSpacer />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  switchRow: { marginTop: Metrics.smallMargin, marginHorizontal: Metrics.baseMargin },
});
