import type { Store } from '@reduxjs/toolkit';
import { signedIn } from '#/core/api/tokens';
import { currentLanguage, onLanguageChange } from '#/core/i18n';
import { setDeviceToken } from '#/core/store/app';
import { bugReporter, bugReporterTexts } from '#/platform/bugReporter';
import { push } from '#/platform/push';
import type { RootState } from '#/root/store';
import { fetchUser } from '#/screens/login/auth';

/** The kit speaks English, but for what the app words itself. */
function wordBugReporter() {
  const { t } = currentLanguage();
  bugReporter.setLanguage('en');
  for (const key of bugReporterTexts) bugReporter.setText(key, t(`bugReporter.${key}`));
}

/** What the app does by itself, once, when it starts. Nothing here keeps anyone waiting. */
export function startUp({ dispatch, getState }: Pick<Store<RootState>, 'dispatch' | 'getState'>) {
  bugReporter.setInvocation(getState().app.bugReporterEnabled ? 'shake' : 'none');
  bugReporter.setSessionProfiler(true);
  bugReporter.setAttribute('Signed In', 'False');
  onLanguageChange(wordBugReporter);

  const keep = (token: string) => void dispatch(setDeviceToken(token));
  push.onToken(keep);
  push
    .getToken()
    .then(keep)
    .catch(() => console.warn('The phone has no push token.'));
  push.requestPermission().catch(() => {});

  if (signedIn()) dispatch(fetchUser());
}
