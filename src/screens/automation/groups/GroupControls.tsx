import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Hue, Level, Temperature } from '#/components/ColorSlider';
import { RockerSwitch } from '#/components/RockerSwitch';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { useDidMountEffect } from '#/core/utils/hooks/effects';
import type { DeviceGroup } from '#/homes/records';
import { SliderCaption } from '../shared/SliderCaption';
import { selectDeviceSummaries } from '../shared/selectors';
import { groupCommand } from './commands';
import { groupStatesOf, membersOf } from './members';

const texts = 'screens.automation.groupSettings';

const colorSliders = [
  { shownFor: 'saturation', action: 'temperature', Slider: Temperature },
  { shownFor: 'hue', action: 'hue', Slider: Hue },
] as const;

function storedValues({ features }: DeviceGroup) {
  const read = (state: string) => {
    const value = features?.generic?.states[state]?.value;
    return value === undefined ? undefined : Number(value);
  };
  return { level: read('level'), temperature: read('temperature'), hue: read('hue') };
}

/** The rocker and the sliders. They are set up once; afterwards only the user and a failure move a slider. */
export function GroupControls({ group }: { group: DeviceGroup }) {
  const t = useTexts();
  const command = useRequest();
  const devices = useAppSelector(selectDeviceSummaries);
  const [states] = useState(() => groupStatesOf(membersOf(group.devices, devices)));
  const [values, setValues] = useState(() => storedValues(group));
  const [draggedLevel, setDraggedLevel] = useState<number>();
  useDidMountEffect(() => {
    if (command.error !== null) setValues(storedValues(group));
  }, [command.error]);

  function release(action: keyof typeof values, value: number) {
    setDraggedLevel(undefined);
    setValues({ ...values, [action]: value });
    command.send(groupCommand(group.id, action, value));
  }

  return (
    <View style={styles.controls}>
      <RockerSwitch style={styles.rocker} onAction={(on) => command.send(groupCommand(group.id, 'onoff', on))} />
      {states.includes('level') && (
        <View>
          <SliderCaption label={t(`${texts}.levelSliderLabel`)} value={`${draggedLevel ?? values.level ?? '--'}%`} />
          <Level
            label={t(`${texts}.levelSliderLabel`)}
            value={values.level ?? 0}
            onChange={setDraggedLevel}
            onSlidingComplete={(value) => release('level', value)}
          />
        </View>
      )}
      {colorSliders
        .filter(({ shownFor }) => states.includes(shownFor))
        .map(({ action, Slider }) => (
          <View key={action}>
            <SliderCaption label={t(`${texts}.${action}SliderLabel`)} />
            <Slider
              label={t(`${texts}.${action}SliderLabel`)}
              value={values[action]}
              onSlidingComplete={(value) => release(action, value)}
            />
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  controls: { gap: Metrics.largeMargin, padding: Metrics.baseMargin },
  rocker: { width: 144, alignSelf: 'center' },
});
