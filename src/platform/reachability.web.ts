import { facts, phoneEvents } from './phone.web';
import type { Reachability } from './reachability';

// Ignores `navigator.onLine`: the simulator is reachable without a network.
export const reachability: Reachability = {
  isReachable: async () => facts.reachable ?? undefined,
  onChange: phoneEvents.reachable.listen,
};
