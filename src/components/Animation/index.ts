import { onDemand } from '#/core/navigation/onDemand';

/** The Lottie player, loaded on demand. It renders nothing until then, so give its parent a size. */
export const Animation = onDemand(() => import('#/platform/Animation'), 'Animation', { optional: true });
