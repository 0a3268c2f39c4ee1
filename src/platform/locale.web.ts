import type { Locale } from './locale';
import { page } from './page';

export const locale: Locale = {
  preferred: page.locale ?? 'en',
  timeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
};
