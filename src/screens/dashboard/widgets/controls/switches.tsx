// Two-sided switches. They show the value that they are given, and never set it themselves.

import type { ReactNode } from 'react';
import { Animated, Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { DisableableView } from '#/components/DisableableView';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import type { GlyphName } from '#/components/Icon/glyphs';
import { moves, useAnimatedTarget } from '#/components/motion';
import { Colors, Metrics } from '#/components/theme';
import { readable, whiteGlyphOn } from '#/components/theme/contrast';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { spokenName } from '#/core/utils/spokenName';
import { CONTROLS_HEIGHT, controlSlop, WIDGET_CONTENT_PADDING, WidgetMetrics } from '../metrics';
import { Controls, SwitchButtonLabel, upperCase } from '../parts';

const HALF = WidgetMetrics.widgetSize / 2 - WIDGET_CONTENT_PADDING;
const slide = { ...moves.change, duration: 100 };

const Capsule = ({ disabled, children }: { disabled?: boolean; children: ReactNode }) => (
  <Controls>
    <DisableableView role="radiogroup" disabled={disabled} style={styles.sides}>
      <View style={styles.capsule} />
      {children}
    </DisableableView>
  </Controls>
);

const Side = ({ current, onPress, ...rest }: PressableProps & { current: boolean }) => (
  <Pressable role="radio" aria-checked={current} hitSlop={controlSlop} onPress={current ? null : onPress} {...rest} />
);

/** `fill` is the colour behind the glyph of the current side. */
const Glyph = ({ name, fill }: { name: GlyphName; fill?: string }) => (
  <FontelloIcon
    name={name}
    size={CONTROLS_HEIGHT - 2 * Metrics.smallMargin}
    color={fill ? '#fff' : Colors.secondaryText}
    style={[styles.front, fill !== undefined && whiteGlyphOn(fill)]}
  />
);

type WidgetSwitchProps = {
  deviceName?: string;
  /** Without a value neither side is current. */
  value?: boolean;
  disabled?: boolean;
  labels?: readonly [on?: string, off?: string];
  /** Shown in place of the labels. */
  icons?: readonly [on: GlyphName, off: GlyphName];
  onChange: (on: boolean) => void;
};

export function WidgetSwitch({ deviceName, value, disabled, labels = [], icons, onChange }: WidgetSwitchProps) {
  const t = useTexts();
  const translateX = useAnimatedTarget(value ? HALF : 0, slide);
  const pill = value ? Colors.widgetSwitchButtonBackgroundActive : Colors.widgetSwitchButtonBackgroundInactive;
  return (
    <Capsule disabled={disabled}>
      {value !== undefined && (
        <Animated.View style={[styles.pill, { backgroundColor: pill, transform: [{ translateX }] }]} />
      )}
      {[false, true].map((on) => {
        const current = value === on;
        const fill = current ? pill : undefined;
        const label = labels[on ? 0 : 1] ?? t(`screens.dashboard.widgets.switch.${on ? 'on' : 'off'}`);
        const color = current ? Colors.widgetSwitchButtonLabelActive : readable(Colors.widgetSwitchButtonLabelInactive);
        return (
          <Side
            key={String(on)}
            current={current}
            aria-label={spokenName(label, deviceName)}
            onPress={() => onChange(on)}
            style={styles.half}
          >
            {icons ? (
              <Glyph name={icons[on ? 0 : 1]} fill={fill} />
            ) : (
              <SwitchButtonLabel color={color} fill={fill} style={EditionConfig.buttonLabelUppercase && upperCase}>
                {label}
              </SwitchButtonLabel>
            )}
          </Side>
        );
      })}
    </Capsule>
  );
}

type LockSwitchProps = {
  deviceId: string;
  deviceName?: string;
  locked: boolean;
  disabled?: boolean;
  onChange: (lock: boolean) => void;
};

function LockButton({ locks, locked, disabled, deviceId, deviceName, onChange }: LockSwitchProps & { locks: boolean }) {
  const t = useTexts();
  const current = !disabled && locked === locks;
  // Not 0: Android cannot invert that transform.
  const scale = useAnimatedTarget(current ? 1 : 0.01, moves.change);
  const fill = locks ? Colors.widgetLockSwitchLocked : Colors.widgetLockSwitchOpen;
  return (
    <Side
      current={current}
      aria-label={spokenName(t(locks ? 'locked' : 'unlocked'), deviceName)}
      testID={`DoorLock${locks ? 'On' : 'Off'}Value-${deviceId}`}
      onPress={() => onChange(locks)}
      style={styles.lockButton}
    >
      <Animated.View style={[styles.lockFill, { backgroundColor: fill, opacity: scale, transform: [{ scale }] }]} />
      <Glyph name={locks ? 'lock' : 'lock-open'} fill={current ? fill : undefined} />
    </Side>
  );
}

export const LockSwitch = (props: LockSwitchProps) => (
  <Capsule disabled={props.disabled}>
    <LockButton {...props} locks={false} />
    <LockButton {...props} locks />
  </Capsule>
);

const rounded = { height: CONTROLS_HEIGHT, borderRadius: CONTROLS_HEIGHT / 2 };
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  sides: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  capsule: {
    ...rounded,
    position: 'absolute',
    top: controlSlop.top,
    left: 0,
    right: 0,
    borderWidth: 1,
    borderColor: 'rgba(0,0,0,0.12)',
    backgroundColor: '#fff',
  },
  pill: { ...rounded, position: 'absolute', top: controlSlop.top, left: 0, width: HALF },
  half: { ...rounded, ...centred, width: HALF, paddingHorizontal: 2 },
  front: { zIndex: 1 },
  lockButton: { ...rounded, ...centred, width: 1.75 * CONTROLS_HEIGHT },
  lockFill: { ...StyleSheet.absoluteFill, borderRadius: CONTROLS_HEIGHT / 2 },
});
