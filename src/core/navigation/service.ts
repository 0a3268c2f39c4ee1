// The library's core loads without a phone or a browser, so that sagas can be tested.
import { createNavigationContainerRef, type NavigationAction } from '@react-navigation/core';
import type { LocationHolder, LocationHolderParams, Params, RouteName, Routes } from './routes';

/** The app's navigator: the container takes it as its `ref`. */
export const navigator = createNavigationContainerRef<Routes>();

/** The screen in front, by its key: two visits to one route are two screens. */
export const screenInFront = () => navigator.current?.getCurrentRoute()?.key;

/** Before the navigator is ready the library drops actions, so they wait. */
function send(action: NavigationAction) {
  if (navigator.isReady()) return navigator.dispatch(action);
  const off = navigator.addListener('ready', () => {
    off();
    navigator.dispatch(action);
  });
}

const opener =
  (how: 'navigate' | 'push' | 'replace') =>
  <Name extends RouteName>(name: Name, ...[params]: Params<Name>) =>
    send({ type: 'OPEN', payload: { name, params, how } });
const navigate = opener('navigate');

/** Opens the form for the person who will hold a location, and gives what is typed there. Rejects when it is left. */
const requestLocationHolderData = (params?: Omit<LocationHolderParams, 'resolve' | 'reject'>) =>
  new Promise<LocationHolder>((resolve, reject) => {
    navigate('LocationHolderData', { resolve, reject, ...params });
  });

/** Opens and closes screens by their bare route names, from anywhere: screens, sagas, functions. */
export const NavigationService = {
  /** Returns to the route where it is open, with the parameters merged into its own, or opens it. */
  navigate,
  /** Opens it anew, also on top of itself. */
  push: opener('push'),
  /** In place of the screen in front. */
  replace: opener('replace'),
  pop: () => send({ type: 'CLOSE' }),
  /** Closes the named route and all above it; without a name, the screen in front. */
  goBack: (fromRoute?: RouteName) => send({ type: 'CLOSE', payload: { name: fromRoute } }),
  /** Merges parameters into those of the screen in front. */
  setParams: <Name extends RouteName>(params: Partial<NonNullable<Routes[Name]>>) =>
    send({ type: 'PARAMS', payload: params }),
  requestLocationHolderData,
};
