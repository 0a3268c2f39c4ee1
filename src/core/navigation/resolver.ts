// The resolver: pure functions from a tree of navigators, its state and a request to the next state.
export type Navigator = {
  kind: 'stack' | 'tabs' | 'switch';
  routes: Record<string, unknown>;
  /** An inner route that is opened directly stands alone, without the first route beneath it. */
  alone?: boolean;
};
type Route = { key: string; name: string; params?: object; state?: State };
export type State = { index?: number; routes: readonly Route[] };
export type Request = { name: string; params?: object; how: 'navigate' | 'push' | 'replace' };

const isNavigator = (screen: unknown): screen is Navigator =>
  (typeof screen === 'function' || (typeof screen === 'object' && screen !== null)) && 'routes' in screen;
const focusedIndex = (state: State) => state.index ?? state.routes.length - 1;

/** Merges `params` into a route's. A navigator hands them down as on opening: to all its tabs, or to its first route. */
function merge(screen: unknown, route: Route, params?: object): Route {
  if (!params) return route;
  const merged = { ...route, params: { ...route.params, ...params } };
  if (!isNavigator(screen) || !route.state) return merged;
  const [firstName] = Object.keys(screen.routes);
  const routes = route.state.routes.map((inner) =>
    screen.kind === 'tabs' || inner.name === firstName ? merge(screen.routes[inner.name], inner, params) : inner,
  );
  return { ...merged, state: { ...route.state, routes } };
}

const create = (screen: unknown, name: string, params?: object): Route => ({
  key: `${name}-${Math.random().toString(36).slice(2)}`,
  name,
  params,
  ...(isNavigator(screen) && { state: first(screen, params) }),
});

/** The state that a navigator opens with: its first route, or all of them for tabs. */
export function first(navigator: Navigator, params?: object): State {
  const names = Object.keys(navigator.routes);
  return {
    index: 0,
    routes: (navigator.kind === 'tabs' ? names : names.slice(0, 1)).map((name) =>
      create(navigator.routes[name], name, params),
    ),
  };
}

/** Puts `route` at `position` and focuses it. A stack drops the routes above. */
function show(navigator: Navigator, state: State, position: number, route: Route): State {
  if (navigator.kind === 'switch') return { index: 0, routes: [route] };
  if (navigator.kind === 'tabs')
    return { index: position, routes: state.routes.map((other, i) => (i === position ? route : other)) };
  return { index: position, routes: [...state.routes.slice(0, position), route] };
}

/** Positions of the open routes, the focused one first. */
const focusedFirst = (navigator: Navigator, state: State) =>
  navigator.kind === 'tabs' ? [focusedIndex(state), ...state.routes.keys()] : [...state.routes.keys()].reverse();

/**
 * Opens a route by its bare name. It is looked for among the open routes, then in the navigator itself, then in its
 * navigators that are not open yet. Undefined when no navigator has the route.
 */
export function open(navigator: Navigator, state: State, to: Request): State | undefined {
  const fresh = to.how !== 'navigate' && navigator.kind === 'stack';
  for (const position of focusedFirst(navigator, state).slice(0, fresh ? 1 : undefined)) {
    const route = state.routes[position];
    const child = navigator.routes[route.name];
    const inner = isNavigator(child) && open(child, route.state ?? first(child), to);
    if (inner) return show(navigator, state, position, { ...route, state: inner });
  }
  const next = fresh && to.how === 'replace' ? focusedIndex(state) : state.routes.length;
  if (Object.hasOwn(navigator.routes, to.name)) {
    const position = fresh
      ? undefined
      : focusedFirst(navigator, state).find((position) => state.routes[position].name === to.name);
    return position === undefined
      ? show(navigator, state, next, create(navigator.routes[to.name], to.name, to.params))
      : show(navigator, state, position, merge(navigator.routes[to.name], state.routes[position], to.params));
  }
  for (const [name, child] of Object.entries(navigator.routes)) {
    if (!isNavigator(child)) continue;
    const inner = open(child, child.alone ? { routes: [] } : first(child), { ...to, how: 'navigate' });
    if (inner) return show(navigator, state, next, { ...create(null, name), state: inner });
  }
}

/**
 * Closes the route `name`, or the focused screen, and all above it. Null when nothing would be left in this navigator,
 * undefined when the route is not open.
 */
export function close(navigator: Navigator, state: State, name?: string): State | null | undefined {
  for (const position of focusedFirst(navigator, state)) {
    const route = state.routes[position];
    const child = navigator.routes[route.name];
    const found = name === undefined ? !isNavigator(child) : route.name === name;
    const inner = found ? null : isNavigator(child) ? close(child, route.state ?? first(child), name) : undefined;
    if (inner) return show(navigator, state, position, { ...route, state: inner });
    if (inner === null)
      return navigator.kind === 'stack' && position > 0
        ? show(navigator, state, position - 1, state.routes[position - 1])
        : null;
  }
}

/** The focused route of each nested navigator, from the session's stack to the screen. */
export function focusedPath(state?: State): Route[] {
  const route = state?.routes[focusedIndex(state)];
  return route ? [route, ...focusedPath(route.state)] : [];
}

/** Merges `params` into those of the focused screen. */
export function setParams(navigator: Navigator, state: State, params: object): State {
  const position = focusedIndex(state);
  const route = state.routes[position];
  const child = navigator.routes[route.name];
  const next = isNavigator(child)
    ? { ...route, state: setParams(child, route.state ?? first(child), params) }
    : merge(child, route, params);
  return show(navigator, state, position, next);
}
