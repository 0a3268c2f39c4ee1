import LottieView from 'lottie-react-native';
import { useEffect, useRef } from 'react';

export type AnimationProps = {
  /** The film, as the animation editor writes it. */
  source: object;
  playing: boolean;
  loop?: boolean;
  size: number;
  onFinish?: () => void;
};

/** Plays a vector film from its beginning, and goes back there when it stops. */
export function Animation({ source, playing, loop = true, size, onFinish }: AnimationProps) {
  const film = useRef<LottieView>(null);
  useEffect(() => {
    if (playing) film.current?.play();
    else film.current?.reset();
  }, [playing]);
  return (
    <LottieView
      ref={film}
      source={source as never}
      loop={loop}
      autoPlay={playing}
      style={{ width: size, height: size }}
      onAnimationFinish={(cancelled) => !cancelled && onFinish?.()}
    />
  );
}
