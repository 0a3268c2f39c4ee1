import type { Locale } from './locale';

export const locale: Locale = {
  timeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
  setPageLanguage: (language) => globalThis.document?.documentElement.setAttribute('lang', language),
};
