import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { PhoneSlider } from './PhoneSlider';

export type LevelSliderProps = {
  level?: number | null;
  /** Called on release, if the value differs from `level`. */
  onLevelChange: (level: number) => void;
  min?: number;
  max?: number;
  step?: number;
  unit?: string;
  label?: string;
  disabled?: boolean;
  vertical?: boolean;
  verticalDirection?: 'bottom-up' | 'top-down';
};

/** Controlled slider. A released value that `level` does not take on is shown while `disabled`, then reverts. */
export function LevelSlider({
  level,
  onLevelChange,
  min = 0,
  max = 100,
  step = 1,
  unit = '',
  label,
  disabled = false,
  vertical = false,
  verticalDirection = 'bottom-up',
}: LevelSliderProps) {
  const [dragged, setDragged] = useState<number>();
  const [released, setReleased] = useState<number>();
  const [rejections, setRejections] = useState(0);
  if (released !== undefined && (released === level || !disabled)) {
    setReleased(undefined);
    // The thumb keeps its own position, so remount the slider when `level` did not follow.
    if (released !== level) setRejections(rejections + 1);
  }
  const shown = dragged ?? released ?? level;

  function release(position: number) {
    // Native sliders report single-precision floats.
    const value = Number(position.toPrecision(6));
    setDragged(undefined);
    if (value === level) return;
    setReleased(value);
    onLevelChange(value);
  }
  const slider = (
    <PhoneSlider
      key={rejections}
      value={level ?? undefined}
      min={min}
      max={max}
      step={step}
      disabled={disabled}
      label={label}
      unit={unit}
      trackColors={['#3f3f3f', '#b3b3b3']}
      onSlide={(value) => setDragged(Number(value.toPrecision(3)))}
      onEnd={release}
    />
  );
  return (
    <View>
      {/* Screen readers get both texts with the slider. */}
      <View aria-hidden style={[styles.header, vertical && styles.headerAbove]}>
        <Typography numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
          {label}
        </Typography>
        <View style={styles.bubble}>
          <Typography style={styles.value}>{`${shown ?? '--'}${unit}`}</Typography>
        </View>
      </View>
      {vertical ? (
        <View
          style={[styles.upright, { transform: [{ rotate: verticalDirection === 'top-down' ? '90deg' : '270deg' }] }]}
        >
          <View style={styles.length}>{slider}</View>
        </View>
      ) : (
        slider
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: Metrics.smallMargin,
    height: 32,
    marginBottom: Metrics.baseMargin,
  },
  headerAbove: { position: 'absolute', top: 0, left: 0, right: 0 },
  label: { flexShrink: 1, fontSize: 16, lineHeight: 32, textAlign: 'left', paddingBottom: Metrics.smallMargin },
  bubble: {
    width: 72,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.05)',
  },
  value: { fontSize: 14, textAlign: 'center' },
  upright: { height: 200, alignItems: 'center', justifyContent: 'center' },
  length: { width: 200 },
});
