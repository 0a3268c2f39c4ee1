/*
 * Slides a sheet up from the bottom edge when `visible` becomes true and slides it down again
 * before telling the parent. One animated `progress` value, from 0 for hidden to 1 for open,
 * drives both the sheet and the layer behind it. Closing has two steps: `close` plays the exit,
 * then `onDismiss` lets the parent clear `visible`, which unmounts the content.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Layer, type LayerProps } from '#/components/Dialog/Layer';
import { moves, moveTo, useAnimatedValue } from '#/components/motion';
import { Metrics } from '#/components/theme/metrics';
import { useReducedMotion } from '#/platform/motion';

export type ModalProps = {
  visible?: boolean;
  /** The sheet's content. `close` starts the exit animation. */
  children: (modal: { close: () => void }) => ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  /** Called after the exit animation; the parent must set `visible` to false. */
  onDismiss?: () => void;
} & Pick<LayerProps, 'label' | 'backdropCloses' | 'testID'>;

/** Bottom sheet over a dimmed backdrop. */
export function Modal({ visible = false, children, contentStyle, onDismiss, ...rest }: ModalProps) {
  const progress = useAnimatedValue(0);
  const [closing, setClosing] = useState(false);
  const reduceMotion = useReducedMotion();
  // Resets the flag during render once the parent has hidden the sheet; otherwise the next opening
  // would start with `shown` false.
  if (closing && !visible) setClosing(false);
  // Hiding sets the value to 0 without animation, so the next opening starts from below the
  // screen.
  useEffect(() => {
    if (visible) moveTo(progress, 1, moves.sheet).start();
    else progress.setValue(0);
  }, [progress, visible]);
  if (!visible) return null;

  // `finished` is false when the animation was interrupted, and then the parent is not told.
  const close = () => {
    setClosing(true);
    moveTo(progress, 0, moves.sheet).start(({ finished }) => finished && onDismiss?.());
  };
  // At 0 the sheet is a full screen height down, at 1 it is in place; clamping stops it from
  // moving beyond either end.
  const translateY = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [Metrics.screenHeight, 0],
    extrapolate: 'clamp',
  });
  // With reduced motion the sheet fades instead of sliding. `box-none` lets touches through where
  // the content box is empty.
  return (
    <Layer
      {...rest}
      shown={!closing}
      progress={progress}
      dim={0.2}
      onBackdropPress={close}
      onClose={close}
      contentStyle={styles.atBottom}
    >
      <Animated.View
        pointerEvents="box-none"
        style={[styles.content, reduceMotion ? { opacity: progress } : { transform: [{ translateY }] }, contentStyle]}
      >
        {children({ close })}
      </Animated.View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  atBottom: { justifyContent: 'flex-end', marginBottom: 0 },
  content: { flexShrink: 1, justifyContent: 'flex-end' },
});
