import type { RootState } from '#/core/store/rootState';
import type { Session } from '#/testing/tour';
import type { Backend } from '../simulator/client';

/** Prepares the simulator for a session. Resolves with the secrets that a sign-in would have stored on the phone. */
export async function prepareSession(backend: Backend, session: Session, language: string) {
  const { as = 'owner', scenario } = session;
  if (scenario) await backend.reset(scenario);
  if (as) await backend.patchState({ users: { [as]: { language } } });
  if (session.backend) await backend.patchState(session.backend);

  const secrets: Record<string, string> = {};
  if (!as) return secrets;
  const { access, refresh } = await backend.issueTokens(as);
  const inPool = as === 'tech' || as === 'fitter';
  const own = {
    refresh_token: refresh,
    ...(inPool && { is_cognito_session: 'true', user_pool_refresh_token: refresh }),
  };
  return Object.assign(secrets, { access_token: access }, own);
}

/** The first fetch of a home or of the keychain waits for the socket, so an idle network does not mean it is done. */
export const isLoadingDashboard = (route: string | undefined, { homes, keychain }: RootState) =>
  route === 'Dashboard' && (homes.initialHomeLoading || keychain.devices.loading);
