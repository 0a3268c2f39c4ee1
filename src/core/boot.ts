import { environment } from './config/environment';
import { initializeI18n } from './i18n';
import { getPersistedAppState } from './store/persistence';

/** The backend for this run, read before any request. A change takes effect after a restart. */
export const backend = environment(getPersistedAppState().api);

let initialization: Promise<void> | undefined;
/** Asynchronous initialization, started once. The first render waits for it. */
export const booted = () => {
  initialization ??= initializeI18n();
  return initialization;
};
