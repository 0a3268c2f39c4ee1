import { formatMessage, type Translate } from '#/core/i18n';
import { errorMessages } from './messages';

/** The text to show for a failure. Components pass the `t` of `useTexts`, so that it follows the language. */
export function formatError(code?: number | null, t: Translate = formatMessage): string {
  const unknown = t('errors.defaultMessage');
  if (!code) return unknown;
  const key = errorMessages[code];
  return key ? t(`errors.${key}`) : `${unknown} (${code})`;
}
