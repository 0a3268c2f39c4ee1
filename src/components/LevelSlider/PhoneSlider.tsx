import Slider from '@react-native-community/slider';
import { useState } from 'react';
import { View } from 'react-native';
import { adjustable } from '#/components/Wheel/adjustable';
import { useDebouncedCallback } from '#/core/utils/hooks/debounce';

export type PhoneSliderProps = {
  value?: number;
  min: number;
  max: number;
  step: number;
  disabled?: boolean;
  label?: string;
  /** Spoken after the value. */
  unit?: string;
  /** The platform's own by default. */
  thumbColor?: string;
  /** The track before and after the thumb. */
  trackColors: readonly [minimum: string, maximum: string];
  onSlide: (value: number) => void;
  onEnd: (value: number) => void;
};

/**
 * The native slider reports no end when a screen reader moves it, and has no name on iOS. So screen readers get this
 * view in its place.
 */
export function PhoneSlider({
  value,
  min,
  max,
  step,
  disabled = false,
  label,
  unit = '',
  thumbColor,
  trackColors,
  onSlide,
  onEnd,
}: PhoneSliderProps) {
  const [turned, setTurned] = useState({ from: value, to: value });
  if (!Object.is(turned.from, value)) setTurned({ from: value, to: value });
  const end = useDebouncedCallback(onEnd);
  function turn(by: 1 | -1) {
    if (disabled) return;
    // Half a degree, but a twentieth of a long scale.
    const stride = Math.max(step, max - min > 50 ? Math.floor((max - min) / 20) : 0.5);
    const next = Math.min(max, Math.max(min, (turned.to ?? min) + by * stride));
    setTurned({ from: value, to: next });
    onSlide(next);
    end(next);
  }
  return (
    <View
      {...adjustable(turn)}
      aria-label={label}
      aria-disabled={disabled}
      aria-valuetext={turned.to === undefined ? undefined : `${Number(turned.to.toPrecision(3))}${unit}`}
    >
      <View aria-hidden>
        <Slider
          value={turned.to}
          minimumValue={min}
          maximumValue={max}
          step={step}
          disabled={disabled}
          thumbTintColor={thumbColor}
          minimumTrackTintColor={trackColors[0]}
          maximumTrackTintColor={trackColors[1]}
          onValueChange={onSlide}
          onSlidingComplete={onEnd}
        />
      </View>
    </View>
  );
}
