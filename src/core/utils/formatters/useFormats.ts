import { formatError } from '#/core/errors/format';
import { useTexts } from '#/core/i18n';
import { useToday } from '../hooks/time';
import { dateFormats } from './dates';
import { deviceFormats } from './devices';
import { messageFormats } from './messages';
import { placeFormats } from './places';

/**
 * All formatters, for components. Their identity changes with the language and at midnight, so memoized texts are
 * recomputed; the plain functions' results would go stale.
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
