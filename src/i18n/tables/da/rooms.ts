/*
 * Danish names for rooms, stored under flat keys that join a building type and a room with an
 * underscore.
 */
import type { rooms as english } from '../en/rooms';
import type { Some } from '../types';

/**
 * The key has to be looked up whole, because there is no nested object per building type.
 */
export const rooms: Some<typeof english> = {
  apartmentBuilding_furnaceRoom: 'Ovnrum',
  officeBuilding_reception: 'reception',
};
