/** In minutes. */
export const DEFAULT_ROOM_OCCUPANCY_PERIOD = 120;
