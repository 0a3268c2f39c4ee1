import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PhoneSlider } from '#/components/LevelSlider/PhoneSlider';
import { withAlpha } from '#/components/theme/contrast';
import { secondaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { runtime } from '#/platform/runtime';
import { getColor, hueColor } from './colors';

export type ColorSliderProps = {
  value?: number;
  /** For screen readers. */
  label?: string;
  onSlidingComplete?: (value: number) => void;
};

const levelTrack = [secondaryMark, withAlpha(secondaryMark, 0.38)] as const;

/** Brightness, 0 to 100. `onChange` reports while sliding. */
export const Level = ({
  value,
  label,
  onChange,
  onSlidingComplete,
}: ColorSliderProps & { onChange?: (value: number) => void }) => (
  <PhoneSlider
    value={value}
    min={0}
    max={100}
    step={1}
    label={label}
    unit="%"
    thumbColor={secondaryMark}
    trackColors={levelTrack}
    onSlide={(position) => onChange?.(Math.round(position))}
    onEnd={(position) => onSlidingComplete?.(Math.round(position))}
  />
);

type Spectrum = { max: number; colorAt: (position: number) => string; track: readonly [string, string, ...string[]] };

/** A slider on a gradient, whose thumb has the colour of its position. */
function SpectrumSlider({ spectrum, value = 0, label, onSlidingComplete }: ColorSliderProps & { spectrum: Spectrum }) {
  const [slid, setSlid] = useState({ from: value, to: value });
  if (slid.from !== value) setSlid({ from: value, to: value });
  return (
    <View style={styles.container}>
      <LinearGradient colors={spectrum.track} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.track} />
      <PhoneSlider
        value={value}
        min={0}
        max={spectrum.max}
        step={1}
        label={label}
        thumbColor={spectrum.colorAt(slid.to)}
        trackColors={['transparent', 'transparent']}
        onSlide={(to) => setSlid({ from: value, to })}
        onEnd={(position) => onSlidingComplete?.(Math.round(position))}
      />
    </View>
  );
}

// The middle is off-white, so that the track stays visible on a white screen.
const whites: Spectrum = { max: 100, colorAt: getColor, track: [getColor(0), '#eee', getColor(100)] };
const hues: Spectrum = { max: 359, colorAt: hueColor, track: ['#f00', '#ff0', '#0f0', '#0ff', '#00f', '#f0f', '#f00'] };

/** Colour temperature, from warm (0) to cool (100). */
export const Temperature = (props: ColorSliderProps) => <SpectrumSlider {...props} spectrum={whites} />;
/** Hue, 0 to 359 degrees. */
export const Hue = (props: ColorSliderProps) => <SpectrumSlider {...props} spectrum={hues} />;

// Android's slider pads its own track at both ends.
const inset = runtime.os === 'android' ? Metrics.baseMargin : 0;
const styles = StyleSheet.create({
  container: { justifyContent: 'center' },
  track: { position: 'absolute', left: inset, right: inset, height: 4, borderRadius: 2 },
});
