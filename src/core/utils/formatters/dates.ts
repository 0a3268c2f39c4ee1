import type { ConfigType } from 'dayjs';
import { dayjs, formatMessage, type Translate } from '#/core/i18n';
import { locale } from '#/platform/locale';

/** `today`: any moment of the day that counts as today; now, if absent. */
export function dateFormats(t: Translate, today?: number) {
  /**
   * In the phone's time and the app's language; empty for a date that is absent or invalid. Formats: "L" 26/12/2026,
   * "LT" 14:30, "ll" 26 Dec 2026, "lll" both.
   */
  function formatDate(date: ConfigType, format = 'L') {
    const time = dayjs(date ?? null);
    // A dayjs object keeps its original locale, so apply the current one.
    return time.isValid() ? time.locale(dayjs.locale()).format(format) : '';
  }

  /** The parts that have a text: "26 Dec 2026 14:30 - 2 Jan 2027 14:30", or one of them. */
  const formatPeriod = (from: ConfigType, to: ConfigType) =>
    [from, to]
      .map((date) => formatDate(date, 'lll'))
      .filter(Boolean)
      .join(' -\n');

  /** "Today at 14:30", "Yesterday at 14:30", and with the date for every other day. */
  function formatDateRelative(date: ConfigType) {
    const now = dayjs(today);
    const time = formatDate(date, 'LT');
    if (!time) return '';
    if (now.isSame(date, 'day')) return `${t('dates.today')} ${time}`;
    if (now.subtract(1, 'day').isSame(date, 'day')) return `${t('dates.yesterday')} ${time}`;
    return `${formatDate(date)} ${time}`;
  }

  /** The phone's time zone: "+05:30 (Asia/Kolkata)". */
  function getTimezoneFormattedValue() {
    const behind = new Date().getTimezoneOffset();
    const [hours, minutes] = [Math.floor(Math.abs(behind) / 60), Math.abs(behind) % 60];
    const digits = [hours, minutes].map((part) => String(part).padStart(2, '0')).join(':');
    return `${behind < 0 ? '+' : '-'}${digits} (${locale.timeZone()})`;
  }
  return { formatDate, formatPeriod, formatDateRelative, getTimezoneFormattedValue };
}

/** For sagas and helpers; components use `useFormats`. */
export const { formatDate, formatDateRelative, getTimezoneFormattedValue } = dateFormats(formatMessage);
