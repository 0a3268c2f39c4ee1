import type { Orientation } from './orientation';
import { done } from './phone.web';

export const lockOrientation = async (to: Orientation) => {
  done.orientation = to;
};
