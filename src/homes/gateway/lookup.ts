import type { SagaIterator } from 'redux-saga';
import { LocalErrorCode } from '#/core/errors';
import { select } from '#/core/store/effects';
import type { GatewayRecord } from '../records';
import type { HomesState } from '../state';

export const gatewayIn = ({ locations }: HomesState, home: string | null) => locations[home ?? '']?.gateway;

/** The home's gateway. Throws if the home has none. */
export function* gatewayOf(home: string | null): SagaIterator<GatewayRecord> {
  const gateway = yield* select(({ homes }) => gatewayIn(homes, home));
  if (!gateway) throw LocalErrorCode.NO_GATEWAY_IN_THE_LOCATION;
  return gateway;
}
