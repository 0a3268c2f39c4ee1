import { facts } from './phone.web';
import type { PositionFacility } from './position';

export const position: PositionFacility = {
  requestPermission: async () => facts.positionAllowed,
  async current() {
    if (!facts.positionAllowed) throw new Error('The position may not be read');
    if (facts.positionFails) throw new Error('No position in time');
    return facts.position;
  },
};
