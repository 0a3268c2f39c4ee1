import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '#/components/ActivityIndicator';
import { AnimatedGradient } from '#/components/AnimatedGradient';
import { moves, moveTo, useAnimatedValue } from '#/components/motion';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { glyphOn, whiteTextOn } from '#/components/theme/contrast';
import { useTexts } from '#/core/i18n';
import { sendSoon } from '#/core/utils/sendSoon';
import { circle, GAUGE_SIZE, type GaugeProps, OfflineLabel } from './parts';

const KNOB_SIZE = 32;
const KNOB_TOTAL_SIZE = 38;
const PATH_HEIGHT = 28;

type SwitchProps = GaugeProps & {
  deviceName?: string;
  /** The device's state; absent if it has not reported one. */
  value?: boolean | null;
  /** The command is running: the knob stays where it was put. */
  pending?: boolean;
  /** Called when the knob has arrived. */
  onToggle?: (on: boolean) => void;
};

/** The knob follows `value`, except from a tap until that tap's command has ended. */
function useKnob({ value, pending, onToggle }: SwitchProps) {
  const [target, setTarget] = useState(Boolean(value));
  const [enabled, setEnabled] = useState(target);
  const [tapped, setTapped] = useState(false);
  if (!pending && !tapped && target !== Boolean(value)) setTarget(Boolean(value));

  const position = useAnimatedValue(Number(target));
  useEffect(() => {
    moveTo(position, Number(target), moves.change).start(({ finished }) => finished && setEnabled(target));
  }, [position, target]);

  function toggle() {
    setTarget(!target);
    setTapped(true);
    // Not cleared on unmount: a tap just before leaving the screen still counts.
    sendSoon(() => {
      setTapped(false);
      onToggle?.(!target);
    }, moves.change.duration);
  }
  return { position, target, enabled, moving: tapped || enabled !== target, toggle };
}

export function Switch(props: SwitchProps) {
  const { deviceName, value, label, size = GAUGE_SIZE, offline, pending = false, onToggle } = props;
  const t = useTexts();
  const { position, target, enabled, moving, toggle } = useKnob(props);
  const known = value !== undefined && value !== null;
  const showsKnob = known && !offline;
  const lit = showsKnob && target;

  const width = size - 32;
  const travel = width / 2 - PATH_HEIGHT / 2;
  const slide = (off: number) => ({
    transform: [{ translateX: position.interpolate({ inputRange: [0, 1], outputRange: [off, -off] }) }],
  });
  const spinner = <ActivityIndicator color={lit ? Colors.primaryTextLight : Colors.primaryText} />;
  const status = !moving && (
    <Typography numberOfLines={1} style={[styles.status, enabled && styles.statusOn]}>
      {t(enabled ? 'on' : 'off').toUpperCase()}
    </Typography>
  );
  const word = known ? undefined : t('screens.deviceDetails.switch.unknown');

  return (
    <Pressable
      role="switch"
      aria-label={label}
      accessibilityHint={deviceName}
      aria-checked={lit}
      aria-busy={pending}
      disabled={offline || pending || moving || !onToggle}
      onPress={toggle}
      style={[circle(size), styles.face, { borderColor: lit ? Colors.gaugeOnlineWithSwitchBorder : Colors.canvas }]}
    >
      <AnimatedGradient
        colors={lit ? Colors.gradient.gaugeSwitchOn : Colors.gradient.gaugeSwitchOff}
        style={[StyleSheet.absoluteFill, { borderRadius: size / 2 }]}
      />
      {showsKnob ? (
        <View style={[styles.track, { width }]}>
          <Animated.View style={[StyleSheet.absoluteFill, styles.trackOn, { opacity: position }]} />
          <Animated.View style={slide(15)}>{pending ? spinner : status}</Animated.View>
          <Animated.View style={[styles.knobRing, enabled && styles.knobRingOn, slide(-travel)]}>
            <View style={[styles.knob, value && styles.knobOn]}>
              <MaterialCommunityIcons
                aria-hidden
                name="power-standby"
                size={KNOB_SIZE * 0.8}
                color={value ? knobGlyph : '#fff'}
              />
            </View>
          </Animated.View>
        </View>
      ) : pending ? (
        spinner
      ) : (
        <OfflineLabel>{word}</OfflineLabel>
      )}
    </Pressable>
  );
}

const knobGlyph = glyphOn(Colors.gaugeSwitchKnobOn);

const styles = StyleSheet.create({
  face: { borderWidth: 4 },
  track: {
    height: PATH_HEIGHT,
    borderRadius: PATH_HEIGHT / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.canvas,
    // Where the gradient behind the track has the track's colour.
    boxShadow: '0 0 1px rgba(0,0,0,0.3)',
  },
  trackOn: { borderRadius: PATH_HEIGHT / 2, backgroundColor: Colors.gaugeSwitchPath },
  status: { fontSize: 12, lineHeight: 16, fontWeight: '500', letterSpacing: 0.4 },
  statusOn: whiteTextOn(Colors.gaugeSwitchPath),
  knobRing: {
    ...circle(KNOB_TOTAL_SIZE),
    position: 'absolute',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(255,255,255,0.3)',
    backgroundColor: '#ffffff33',
  },
  knobRingOn: { backgroundColor: Colors.gaugeSwitchContainerKnobOn },
  knob: { ...circle(KNOB_SIZE), backgroundColor: '#4a4a4a', boxShadow: '0 2px 4px rgba(0,0,0,0.28)' },
  knobOn: { backgroundColor: Colors.gaugeSwitchKnobOn },
});
