import dayjs from 'dayjs';
import da from 'dayjs/locale/da';
import de from 'dayjs/locale/de';
import en from 'dayjs/locale/en-gb';
import es from 'dayjs/locale/es';
import fr from 'dayjs/locale/fr';
import nb from 'dayjs/locale/nb';
import sv from 'dayjs/locale/sv';
import duration from 'dayjs/plugin/duration';
import localeData from 'dayjs/plugin/localeData';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import updateLocale from 'dayjs/plugin/updateLocale';
import type { Language } from '#/core/config/looks';

dayjs.extend(duration);
dayjs.extend(localeData);
dayjs.extend(localizedFormat);
dayjs.extend(updateLocale);
dayjs.updateLocale('da', { weekdaysShort: ['Søn', 'Man', 'Tir', 'Ons', 'Tor', 'Fre', 'Lør'] });

/** English uses British dates, with the day first. */
export const dateLocales: Record<Language, ILocale> = { da, de, en, es, fr, nb, sv };

export { dayjs };
