import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { moves, moveTo, useAnimatedValue } from '#/components/motion';
import type { BackLayerMode } from './layout';

const levels = { closed: 0, list: 1, expanded: 2 };

/** Slides the front layer down by `height` whenever the mode or the height changes. */
export function useReveal(mode: BackLayerMode, height: number) {
  const offset = useAnimatedValue(0);
  const level = useAnimatedValue(0);
  const [settled, setSettled] = useState({ mode, height });

  useEffect(() => {
    const slide = Animated.parallel([moveTo(offset, height, moves.change), moveTo(level, levels[mode], moves.change)]);
    slide.start(({ finished }) => finished && setSettled({ mode, height }));
    return slide.stop;
  }, [offset, level, mode, height]);

  return {
    offset,
    scrimOpacity: level.interpolate({ inputRange: [0, 1, 2], outputRange: [0, 0.5, 0.5] }),
    floorsOpacity: level.interpolate({ inputRange: [0, 1, 2], outputRange: [0, 0, 1] }),
    /** What the back layer renders: the previous content stays until the front layer has covered it. */
    shown: levels[settled.mode] > levels[mode] ? settled.mode : mode,
    shownHeight: Math.max(height, settled.height),
  };
}
