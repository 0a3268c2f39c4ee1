import { facts } from './phone.web';
import type { Reachability } from './reachability';

// Not what the browser says: the simulated backend is reached without any network.
export const reachability: Reachability = { isReachable: async () => facts.reachable ?? undefined };
