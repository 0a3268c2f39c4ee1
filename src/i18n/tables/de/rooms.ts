/*
 * Holds German names for two rooms of an apartment building.
 */
import type { rooms as english } from '../en/rooms';
import type { Some } from '../types';

/**
 * The underscore is part of a flat key, not a nested path.
 */
export const rooms: Some<typeof english> = {
  apartmentBuilding_entrance: 'Eingang',
  apartmentBuilding_garage: 'Garage',
};
