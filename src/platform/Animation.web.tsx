import lottie, { type AnimationItem } from 'lottie-web/build/player/lottie_light';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { AnimationProps } from './Animation';

// The phones' player fetches the browser's from a server; this one comes with the app.
export function Animation({ source, playing, loop = true, size, onFinish }: AnimationProps) {
  const box = useRef<View>(null);
  const film = useRef<AnimationItem | null>(null);
  const finished = useEffectEvent(() => onFinish?.());
  useEffect(() => {
    const loaded = lottie.loadAnimation({
      container: box.current as unknown as Element,
      renderer: 'svg',
      loop,
      autoplay: false,
      // The player writes into the film that it is given.
      animationData: structuredClone(source),
    });
    loaded.addEventListener('complete', () => finished());
    film.current = loaded;
    return () => loaded.destroy();
  }, [source, loop]);
  useEffect(() => {
    if (playing) film.current?.goToAndPlay(0);
    else film.current?.stop();
  }, [playing, source, loop]);
  return <View ref={box} style={{ width: size, height: size }} />;
}
