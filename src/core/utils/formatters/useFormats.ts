import { formatError } from '#/core/errors/format';
import { useTexts } from '#/core/i18n';
import { useToday } from '../hooks/time';
import { dateFormats } from './dates';
import { deviceFormats } from './devices';
import { messageFormats } from './messages';
import { placeFormats } from './places';

/**
 * Every formatter, for components. The functions are new ones after a change of language and at midnight, so that all
 * that was written with them is written again; the plain functions would keep their first text.
 */
export function useFormats() {
  const t = useTexts();
  const today = useToday();
  return {
    ...dateFormats(t, today),
    ...placeFormats(t),
    ...deviceFormats(t),
    ...messageFormats(t),
    formatError: (code?: number | null) => formatError(code, t),
  };
}
