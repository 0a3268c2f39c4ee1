// `@react-navigation/core` loads in Node, so sagas that navigate can be unit-tested.
import { createNavigationContainerRef, type NavigationAction } from '@react-navigation/core';
import { focusedPath, type State } from './resolver';
import type { LocationHolder, LocationHolderParams, Params, RouteName, Routes } from './routes';

/** The `ref` of the navigation container. */
export const navigator = createNavigationContainerRef<Routes>();

/** The key of the focused route. Two visits to one route have different keys. */
export const focusedRouteKey = () => navigator.current?.getCurrentRoute()?.key;

/** The keys of the session's stack, of the navigators inside it and of the focused screen. */
export const focusedKeys = () =>
  focusedPath(navigator.current?.getRootState() as State | undefined).map(({ key }) => key);

/** React Navigation drops actions dispatched before it is ready, so defer them. */
function send(action: NavigationAction) {
  if (navigator.isReady()) return navigator.dispatch(action);
  const unsubscribe = navigator.addListener('ready', () => {
    unsubscribe();
    navigator.dispatch(action);
  });
}

const opener =
  (how: 'navigate' | 'push' | 'replace') =>
  <Name extends RouteName>(name: Name, ...[params]: Params<Name>) =>
    send({ type: 'OPEN', payload: { name, params, how } });
const navigate = opener('navigate');

/** Opens the location holder form. Resolves with its values, or rejects when the user leaves it. */
const requestLocationHolderData = (params?: Omit<LocationHolderParams, 'resolve' | 'reject'>) =>
  new Promise<LocationHolder>((resolve, reject) => {
    navigate('LocationHolderData', { resolve, reject, ...params });
  });

/** Opens and closes screens by their bare route names, from anywhere: screens, sagas, functions. */
export const NavigationService = {
  /** Returns to the route if it is open, merging the params; otherwise opens it. */
  navigate,
  /** Opens a new instance, even on top of the same route. */
  push: opener('push'),
  /** Replaces the focused screen. */
  replace: opener('replace'),
  /** Goes back as the user does: unlike everything else here, it asks the screen's leave guard. */
  back: () => send({ type: 'BACK' }),
  pop: () => send({ type: 'CLOSE' }),
  /** Closes the named route and all above it; without a name, the focused screen. */
  goBack: (fromRoute?: RouteName) => send({ type: 'CLOSE', payload: { name: fromRoute } }),
  /** Merges parameters into those of the focused screen. */
  setParams: <Name extends RouteName>(params: Partial<NonNullable<Routes[Name]>>) =>
    send({ type: 'PARAMS', payload: params }),
  requestLocationHolderData,
};
