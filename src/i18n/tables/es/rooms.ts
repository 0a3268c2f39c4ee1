/*
 * Maps room identifiers of an office building to their Spanish names.
 */
import type { rooms as english } from '../en/rooms';
import type { Some } from '../types';

/**
 * Building type and room are joined by an underscore into one flat key, so the entrance is read as
 * officeBuilding_entrance and not through a nested officeBuilding object. Code that builds the key
 * from parts must produce exactly that spelling.
 */
export const rooms: Some<typeof english> = {
  officeBuilding_entrance: 'Entrada',
  officeBuilding_garage: 'Garaje',
  officeBuilding_office: 'Escritorio',
};
