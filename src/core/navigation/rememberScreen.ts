import { currentHomeId } from '#/core/store/rootState';
import { focusedRouteKey, navigator } from './service';

type State = { type?: string; index?: number; routes: readonly { key?: string; state?: State }[] };
/** Not on the other tabs: a user who has changed tabs has moved on, while a covered screen is still waited for. */
const hasRoute = ({ type, index, routes }: State, key?: string): boolean =>
  (type === 'tab' ? routes.slice(index, index! + 1) : routes).some(
    (route) => route.key === key || (route.state !== undefined && hasRoute(route.state, key)),
  );

/** Remembers the focused screen, for async code that goes on when the user may be elsewhere. */
export function rememberScreen() {
  const key = focusedRouteKey();
  const home = currentHomeId();
  const isFocused = () => focusedRouteKey() === key;
  /** The dashboard and other tabs stay focused while another home is selected. */
  const isCurrent = () => isFocused() && home === currentHomeId();
  /** Not closed, and still about the selected home. A sign-out closes every screen. */
  const isOpen = () => home === currentHomeId() && hasRoute(navigator.current?.getRootState() ?? { routes: [] }, key);

  /** Resolves with true once the user is on the screen again, or with false when it has closed or its home changed. */
  async function returned() {
    while (!isFocused() && isOpen())
      await new Promise<void>((resolve) => {
        const unsubscribe = navigator.addListener('state', () => {
          unsubscribe();
          resolve();
        });
      });
    return isCurrent();
  }
  return { isFocused, isCurrent, returned };
}
