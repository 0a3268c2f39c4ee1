/*
 * Lists the states in which the tour shows the service screens: variants by edition, user, route
 * parameters and actions dispatched beforehand.
 */
import type { Step, Tour } from '#/testing/tour';
import type { AMSScreens } from './access/routes';
import type { ServicesScreens } from './routes';

const fetchMembership: Step = { dispatch: { type: 'ARC/FETCH_ARC', payload: 'Demo-1234' } };
/**
 * The sign-up variants pass these parameters and skip `fetchMembership`, which the member variants
 * go through first.
 */
const signUp = { isInstallationFlow: true };

/**
 * The access screens are taken out of the required keys, and `Services` is added because it is a
 * tab and not part of `ServicesScreens`.
 */
export const tour: Tour<Omit<typeof ServicesScreens, keyof typeof AMSScreens> & { Services: unknown }> = {
  Services: [
    {},
    { variant: 'no-home', as: 'new' },
    { variant: 'brostal', edition: 'brostal' },
    { variant: 'olsvane', edition: 'olsvane' },
    { variant: 'ustrel', edition: 'ustrel', as: 'user' },
  ],
  ARC: [{ via: [fetchMembership] }, { variant: 'sign-up', params: signUp }],
  CodeWord: [{ via: [fetchMembership] }, { variant: 'sign-up', params: signUp }],
  EmergencyContact: {},
  EmergencyDoorCode: { via: [fetchMembership] },
  BrostalServices: [
    { edition: 'brostal', params: { serviceType: 'remoteConnection' } },
    { variant: 'monitoring', edition: 'brostal', params: { serviceType: 'liveMonitoring' } },
  ],
  EzvizServiceScreensNavigator: { screens: { EzvizSignIn: {}, EzvizCameraList: {} } },
  EzvizServiceSettings: {},
};
