import { useEffect, useEffectEvent } from 'react';
import { formatMessage, type TextKey } from '#/core/i18n';
import { systemAlert } from '#/platform/alert';

type OpeningAlert = { title: TextKey; message: TextKey; onOk?: () => void };

/** Shows an alert with an OK button once, when the screen opens. */
export function useOpeningAlert(alert?: OpeningAlert | false) {
  const show = useEffectEvent(() => {
    if (!alert) return;
    systemAlert({
      title: formatMessage(alert.title),
      message: formatMessage(alert.message),
      buttons: [{ text: formatMessage('ok'), onPress: alert.onOk }],
      cancelable: false,
    });
  });
  useEffect(() => show(), []);
}
