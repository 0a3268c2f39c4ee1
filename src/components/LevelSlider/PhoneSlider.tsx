import Slider from '@react-native-community/slider';

export type PhoneSliderProps = {
  value?: number;
  min: number;
  max: number;
  step: number;
  disabled?: boolean;
  label?: string;
  /** The platform's own by default. */
  thumbColor?: string;
  /** The track before and after the thumb. */
  trackColors: readonly [minimum: string, maximum: string];
  onSlide: (value: number) => void;
  onEnd: (value: number) => void;
};

export const PhoneSlider = ({
  value,
  min,
  max,
  step,
  disabled,
  label,
  thumbColor,
  trackColors,
  onSlide,
  onEnd,
}: PhoneSliderProps) => (
  <Slider
    value={value}
    minimumValue={min}
    maximumValue={max}
    step={step}
    disabled={disabled}
    accessibilityLabel={label}
    thumbTintColor={thumbColor}
    minimumTrackTintColor={trackColors[0]}
    maximumTrackTintColor={trackColors[1]}
    onValueChange={onSlide}
    onSlidingComplete={onEnd}
  />
);
