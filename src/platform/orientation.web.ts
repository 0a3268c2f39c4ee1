import type { Orientation } from './orientation';
import { facts } from './phone.web';

export const lockOrientation = async (to: Orientation) => {
  facts.orientation = to;
};
