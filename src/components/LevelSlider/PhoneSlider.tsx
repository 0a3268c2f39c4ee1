import Slider from '@react-native-community/slider';

export type PhoneSliderProps = {
  value?: number;
  min: number;
  max: number;
  step: number;
  disabled: boolean;
  label?: string;
  onSlide: (value: number) => void;
  onEnd: (value: number) => void;
};

export const PhoneSlider = ({ value, min, max, step, disabled, label, onSlide, onEnd }: PhoneSliderProps) => (
  <Slider
    value={value}
    minimumValue={min}
    maximumValue={max}
    step={step}
    disabled={disabled}
    accessibilityLabel={label}
    minimumTrackTintColor="#3f3f3f"
    maximumTrackTintColor="#b3b3b3"
    onValueChange={onSlide}
    onSlidingComplete={onEnd}
  />
);
