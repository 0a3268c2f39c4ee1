import { homeArea } from '../area';

/** The care service, which monitors a person's activity. */
export const aubrel = homeArea((homes) => homes.aubrel);
export const CLEAR_AUBREL_ERROR = 'Home/Aubrel/CLEAR_ERROR';
export const clearAubrelError = aubrel.clear(CLEAR_AUBREL_ERROR);
