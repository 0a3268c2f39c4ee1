import type { Samples } from '#/components/gallery';
import { NumericPicker } from '#/components/NumericPicker';

const ignore = () => undefined;

export const samples: Samples = {
  rest: () => <NumericPicker value={20} step={5} min={10} max={30} onValueChange={ignore} />,
  'at its lower end': () => <NumericPicker value={10} step={5} min={10} max={30} onValueChange={ignore} />,
  'no value': () => <NumericPicker step={5} min={10} max={30} onValueChange={ignore} />,
};
