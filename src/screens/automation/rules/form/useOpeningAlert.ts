import { useEffect, useEffectEvent } from 'react';
import { formatMessage, type TextKey } from '#/core/i18n';
import { acknowledge } from '#/core/utils/dialogs';

type OpeningAlert = { title: TextKey; message: TextKey; onOk?: () => void };

/** Shows an alert with an OK button once, when the screen opens. */
export function useOpeningAlert(alert?: OpeningAlert | false) {
  const show = useEffectEvent(async () => {
    if (alert && (await acknowledge(formatMessage(alert.title), formatMessage(alert.message), 'ok'))) alert.onOk?.();
  });
  useEffect(() => void show(), []);
}
