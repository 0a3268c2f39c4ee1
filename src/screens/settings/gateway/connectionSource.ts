import { GatewayConnection } from '#/core/enums';

/** The text key of a gateway's `connection.source` state. Any unexpected value reads as unknown. */
export function connectionSourceI18nKey(source: unknown) {
  const known = Object.values(GatewayConnection).find((one) => one === source);
  return `gatewayConnectionSource.${known ?? GatewayConnection.Unknown}` as const;
}
