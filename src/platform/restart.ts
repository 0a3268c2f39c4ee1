import { reloadAppAsync } from 'expo';

/** Reloads the app. */
export const restart = () => reloadAppAsync();
