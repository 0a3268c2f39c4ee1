import type { Secrets } from './secrets';

// Browsers have no key store: this is for development and tests only.
export const secrets: Secrets = {
  get: (key) => localStorage.getItem(`secret/${key}`),
  set: (key, text) => localStorage.setItem(`secret/${key}`, text),
  remove: async (key) => localStorage.removeItem(`secret/${key}`),
};
