import { signedIn } from '#/core/api/tokens';
import { Dashboard } from '#/screens/dashboard/routes';
import { SignIn } from '#/screens/login/signIn/Login';

/** Fetches the screens that a start ends on, in parallel with the translations. */
export function preloadFirstScreens() {
  if (!signedIn()) SignIn.preload();
  Dashboard.preload();
}
