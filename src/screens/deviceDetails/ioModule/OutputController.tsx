import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { DisableableView } from '#/components/DisableableView';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { moves, moveTo, useAnimatedValue } from '#/components/motion';
import { TouchableWrapper } from '#/components/TouchableWrapper';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { whiteGlyphOn, whiteTextOn } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { spokenName } from '#/core/utils/spokenName';
import { type DeviceCommand, useDeviceCommand } from '#/homes/devices/useDeviceCommand';
import type { IOModuleButtonType, IOModuleDeviceSettings } from '#/homes/records';
import { runtime } from '#/platform/runtime';
import { type IOModuleOutput, outputButtonType, outputShownAsOn, outputValueToSend } from '../shared/ioOutput';

const texts = 'screens.deviceDetails.ioModule';
const HEIGHT = EditionConfig.widgetSwitchButtonSize;
const slop = Math.max(0, (44 - HEIGHT) / 2);
// Android does not restore a view that was scaled to 0.
const EMPTY = runtime.os === 'android' ? 0.01 : 0;

/** The left and the right side of each button type. Beside an icon, the label is only read out. */
const sides = {
  onoff: [{ label: `${texts}.switch.off` }, { label: `${texts}.switch.on` }],
  openclose: [{ label: `${texts}.switch.close` }, { label: `${texts}.switch.open` }],
  lock: [
    { label: 'unlocked', icon: 'lock-open' },
    { label: 'locked', icon: 'lock' },
  ],
} as const;

type ButtonProps = {
  type: IOModuleButtonType;
  name: string;
  on: boolean;
  active: boolean;
  onPress: () => void;
};

function OutputControllerButton({ type, name, on, active, onPress }: ButtonProps) {
  const t = useTexts();
  const side = sides[type][on ? 1 : 0];
  const color = on ? Colors.outputControllerOpen : Colors.outputControllerClosed;
  const scale = useAnimatedValue(active ? 1 : EMPTY);
  useEffect(() => {
    moveTo(scale, active ? 1 : EMPTY, active ? moves.change : { ...moves.leaving, duration: 100 }).start();
  }, [scale, active]);

  return (
    <TouchableWrapper
      accessibilityRole="radio"
      aria-label={spokenName(t(side.label), name)}
      aria-checked={active}
      hitSlop={{ top: slop, bottom: slop }}
      onPress={onPress}
      style={styles.side}
    >
      <View style={styles.pill}>
        <Animated.View style={[styles.fill, { backgroundColor: color, transform: [{ scale }] }]} />
        {'icon' in side ? (
          <FontelloIcon
            name={side.icon}
            size={16}
            color={active ? '#fff' : Colors.secondaryText}
            style={active && whiteGlyphOn(color)}
          />
        ) : (
          <Typography
            numberOfLines={1}
            colorVariant="secondaryText"
            style={[styles.small, active && whiteTextOn(color)]}
          >
            {t(side.label)}
          </Typography>
        )}
      </View>
    </TouchableWrapper>
  );
}

type SwitchProps = {
  type?: IOModuleButtonType;
  name: string;
  value: boolean;
  busy: boolean;
  onPress: (on: boolean) => void;
};

/** The active side can be pressed too, and both while a request hangs: it repeats the command. */
const OutputControllerSwitch = ({ type = 'onoff', name, value, busy, onPress }: SwitchProps) => (
  <View style={styles.switch}>
    <DisableableView role="radiogroup" loading={busy} style={styles.sides}>
      {[false, true].map((on) => (
        <OutputControllerButton
          key={String(on)}
          type={type in sides ? type : 'onoff'}
          name={name}
          on={on}
          active={value === on}
          onPress={() => onPress(on)}
        />
      ))}
    </DisableableView>
  </View>
);

type OutputControllerProps = Pick<DeviceCommand, 'dashboardType'> & {
  id: string;
  output: IOModuleOutput;
  settings?: IOModuleDeviceSettings;
};

/** One relay output: its name and its two-sided switch. */
export function OutputController({ id, output, settings, dashboardType }: OutputControllerProps) {
  const t = useTexts();
  const relay = useDeviceCommand<boolean>(id, { feature: `output${output}`, action: 'onoff', dashboardType });
  const title = t(`${texts}.output${output}`);
  const name = settings?.[`outputName${output}`] || title;
  return (
    <View testID={`Output${output}`} style={styles.tile}>
      <Typography verbatim numberOfLines={1} style={styles.name}>
        {name}
      </Typography>
      <Typography colorVariant="secondaryText" style={styles.small}>
        {title}
      </Typography>
      <OutputControllerSwitch
        type={outputButtonType(settings, output)}
        name={name}
        value={outputShownAsOn(settings, output, relay.stored) ?? false}
        busy={relay.busy}
        onPress={(on) => relay.send(outputValueToSend(settings, output, on))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, maxWidth: 200, gap: Metrics.tinyMargin },
  name: { fontSize: 16, lineHeight: 20, fontWeight: '500', textAlign: 'center' },
  small: { fontSize: 12, lineHeight: 16, textAlign: 'center' },
  switch: { marginTop: Metrics.smallMargin },
  sides: { flexDirection: 'row', gap: Metrics.smallMargin },
  side: { flex: 1, borderRadius: HEIGHT / 2 },
  pill: {
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.border,
    alignItems: 'center',
    justifyContent: 'center',
  },
  fill: { ...StyleSheet.absoluteFill, borderRadius: HEIGHT / 2 },
});
