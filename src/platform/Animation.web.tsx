import lottie, { type AnimationItem } from 'lottie-web/build/player/lottie_light';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { AnimationProps } from './Animation';

// On the web lottie-react-native fetches its player from a CDN; lottie-web is bundled.
export function Animation({ source, playing, loop = true, size, onFinish }: AnimationProps) {
  const box = useRef<View>(null);
  const player = useRef<AnimationItem | null>(null);
  const finished = useEffectEvent(() => onFinish?.());
  useEffect(() => {
    const loaded = lottie.loadAnimation({
      container: box.current as unknown as Element,
      renderer: 'svg',
      loop,
      autoplay: false,
      // The player mutates its input.
      animationData: structuredClone(source),
    });
    loaded.addEventListener('complete', () => finished());
    player.current = loaded;
    return () => loaded.destroy();
  }, [source, loop]);
  useEffect(() => {
    if (playing) player.current?.goToAndPlay(0);
    else player.current?.stop();
  }, [playing, source, loop]);
  return <View ref={box} style={{ width: size, height: size }} />;
}
