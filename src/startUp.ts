import type { Store } from '@reduxjs/toolkit';
import { heldTokens } from '#/core/api/tokens';
import { setDeviceToken } from '#/core/store/app';
import { bugReporter } from '#/platform/bugReporter';
import { push } from '#/platform/push';
import { fetchUser } from '#/screens/login/auth';
import type { RootState } from '#/store';

/** What the app does by itself, once, when it starts. Nothing here keeps anyone waiting. */
export function startUp({ dispatch, getState }: Pick<Store<RootState>, 'dispatch' | 'getState'>) {
  bugReporter.setInvocation(getState().app.bugReporterEnabled ? 'shake' : 'none');
  bugReporter.setSessionProfiler(true);
  bugReporter.setAttribute('Signed In', 'False');

  const keep = (token: string) => void dispatch(setDeviceToken(token));
  push.onToken(keep);
  push
    .getToken()
    .then(keep)
    .catch(() => console.warn('The phone has no push token.'));
  push.requestPermission().catch(() => {});

  if (heldTokens().refresh) dispatch(fetchUser());
}
