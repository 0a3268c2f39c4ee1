import type { Store } from '@reduxjs/toolkit';
import { signedIn } from '#/core/api/tokens';
import { EditionConfig } from '#/core/config';
import { currentLanguage, onLanguageChange } from '#/core/i18n';
import { setDeviceToken } from '#/core/store/app';
import { silently } from '#/core/store/area';
import { backoff } from '#/core/utils/backoff';
import { fetchAlarmState } from '#/homes/alarm/reading';
import { selectHome } from '#/homes/selectors';
import { bugReporter, bugReporterTexts } from '#/platform/bugReporter';
import { push } from '#/platform/push';
import { runtime } from '#/platform/runtime';
import type { RootState } from '#/root/store';
import { fetchUser } from '#/screens/login/state/auth';

/** The bug reporter stays in English, except for the labels that the app translates. */
function translateBugReporter() {
  const { t } = currentLanguage();
  bugReporter.setLanguage('en');
  for (const key of bugReporterTexts) bugReporter.setText(key, t(`bugReporter.${key}`));
}

const translateChannel = () =>
  push
    .setChannelName(currentLanguage().t('screens.settings.menu.notifications'))
    .catch(() => console.warn('The notification channel could not be created.'));

/** One-time side effects of an app start. None of them blocks rendering. */
export function startUp({ dispatch, getState }: Pick<Store<RootState>, 'dispatch' | 'getState'>) {
  const invocation = getState().app.bugReporterEnabled ? 'shake' : 'none';
  // On Android the native project starts the SDK.
  if (runtime.os === 'ios') bugReporter.start(EditionConfig.BUG_REPORTER_TOKEN_BETA, invocation);
  else bugReporter.setInvocation(invocation);
  bugReporter.setSessionProfiler(true);
  bugReporter.setAttribute('Signed In', 'False');
  translateBugReporter();
  onLanguageChange(translateBugReporter);

  const storeToken = (token: string) => void dispatch(setDeviceToken(token));
  push.onToken(storeToken);
  /** Nobody can sign in without a token, and the push service may be out of reach at first. */
  async function fetchToken(attempt = 0) {
    try {
      storeToken(await push.getToken());
    } catch {
      if (attempt === 0) console.warn('The phone has no push token.');
      setTimeout(fetchToken, backoff(attempt), attempt + 1);
    }
  }
  fetchToken();
  translateChannel()
    .then(push.requestPermission)
    .catch(() => {});
  onLanguageChange(translateChannel);

  if (signedIn()) {
    // The persisted alarm state shows as soon as the user is known.
    if (selectHome(getState())) dispatch(silently(fetchAlarmState()));
    dispatch(fetchUser());
  }
}
