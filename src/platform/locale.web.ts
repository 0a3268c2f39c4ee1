import type { Locale } from './locale';

export const locale: Locale = {
  timeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
};
