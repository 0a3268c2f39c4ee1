import { Hue, Level, Temperature } from '#/components/ColorSlider';
import type { Samples } from '#/components/gallery';

export const samples: Samples = {
  level: () => <Level label="Level" value={40} />,
  temperature: () => <Temperature label="Temperature" value={10} />,
  hue: () => <Hue label="Hue" value={200} />,
};
