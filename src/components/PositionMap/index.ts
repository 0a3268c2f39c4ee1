import { onDemand } from '#/core/navigation/onDemand';

export type * from '#/platform/PositionMap';

/** The map, loaded on demand. */
export const PositionMap = onDemand(() => import('#/platform/PositionMap'), 'PositionMap');
