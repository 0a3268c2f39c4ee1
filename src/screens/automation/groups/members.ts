import { deviceCatalog } from '#/Devices/catalog';

type Device = { id: string; modelId: string };

/** A group's devices that are in the home, in the home's order. */
export const membersOf = <Member extends Device>(
  memberIds: readonly string[] | undefined,
  devices: readonly Member[],
) => devices.filter(({ id }) => memberIds?.includes(id));

export const isInCatalog = ({ modelId }: Device) => deviceCatalog[modelId] !== undefined;

/** The states that at least one of the devices supports. */
export const groupStatesOf = (devices: readonly Device[]): string[] =>
  devices.flatMap(({ modelId }) => deviceCatalog[modelId]?.availableGroupStates ?? []);
