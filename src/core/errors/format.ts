import { formatMessage, type TextKey, type Translate } from '#/core/i18n';
import { RemoteErrorCode } from './codes';
import { errorMessages } from './messages';

/** Codes whose text is not in the `errors` section. */
const borrowed: Record<number, TextKey | undefined> = {
  [RemoteErrorCode.CANT_ARM_UNACKNOWLEDGED_LOGS]:
    'screens.dashboard.widgets.alarm.armingDialog.warning.unacknowledgedGatewayLogs',
};

/** The message for an error code. Components pass `t` from `useTexts`, so that it follows the language. */
export function formatError(code?: number | null, t: Translate = formatMessage): string {
  const unknown = t('errors.defaultMessage');
  if (!code) return unknown;
  const key = errorMessages[code];
  const text = key ? (`errors.${key}` as const) : borrowed[code];
  return text ? t(text) : `${unknown} (${code})`;
}
