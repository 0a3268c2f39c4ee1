import LottieView from 'lottie-react-native';
import { useEffect, useRef } from 'react';

export type AnimationProps = {
  /** The Lottie JSON. */
  source: object;
  playing: boolean;
  loop?: boolean;
  size: number;
  onFinish?: () => void;
};

/** Plays a Lottie animation from the start, and rewinds it when `playing` turns false. */
export function Animation({ source, playing, loop = true, size, onFinish }: AnimationProps) {
  const player = useRef<LottieView>(null);
  useEffect(() => {
    if (playing) player.current?.play();
    else player.current?.reset();
  }, [playing]);
  return (
    <LottieView
      ref={player}
      source={source as never}
      loop={loop}
      autoPlay={playing}
      style={{ width: size, height: size }}
      onAnimationFinish={(cancelled) => !cancelled && onFinish?.()}
    />
  );
}
