import type { SagaIterator } from 'redux-saga';
import { select } from 'redux-saga/effects';
import { LocalErrorCode } from '#/core/errors';
import type { GatewayRecord } from '../records';
import type { HomesState, WithHomes } from '../state';

export const gatewayIn = ({ locations }: HomesState, home: string | null) => locations[home ?? '']?.gateway;

/** The gateway of the home that a request is about. A home without one fails it. */
export function* gatewayOf(home: string | null): SagaIterator<GatewayRecord> {
  const gateway = yield select(({ homes }: WithHomes) => gatewayIn(homes, home));
  if (!gateway) throw LocalErrorCode.NO_GATEWAY_IN_THE_LOCATION;
  return gateway;
}
