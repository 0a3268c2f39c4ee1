import { environment } from './config/environment';
import { initializeI18n } from './i18n';
import { getPersistedAppState } from './store/persistence';

/** The backend of this run, known before anything is asked of it. Another choice counts from the next start on. */
export const backend = environment(getPersistedAppState().api);

let rest: Promise<void> | undefined;
/** What takes a moment, begun once: the first drawing waits for it. */
export const booted = () => {
  rest ??= initializeI18n();
  return rest;
};
