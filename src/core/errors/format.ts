import { formatMessage, type Translate } from '#/core/i18n';
import { errorMessages } from './messages';

/** The message for an error code. Components pass `t` from `useTexts`, so that it follows the language. */
export function formatError(code?: number | null, t: Translate = formatMessage): string {
  const unknown = t('errors.defaultMessage');
  if (!code) return unknown;
  const key = errorMessages[code];
  return key ? t(`errors.${key}`) : `${unknown} (${code})`;
}
