import { Dashboard } from '#/screens/dashboard/routes';
import { SignedOutScreens } from '#/screens/login/routes';

/** Fetches the screens that a start ends on, in parallel with the translations. */
export function preloadFirstScreens() {
  SignedOutScreens.Login.preload();
  Dashboard.preload();
}
