import { homeArea } from '../area';

/** The care service, which watches over a person. */
export const aubrel = homeArea((homes) => homes.aubrel);
export const clearAubrelError = aubrel.clear('Home/Aubrel/CLEAR_ERROR');
