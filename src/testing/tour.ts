// The type of a feature's `tour.ts`. The tables run in plain Node, outside the app: import only types and constants.
import type { Env } from '#/core/config/editions';
import type { TextKey } from '#/core/i18n';
import type { RouteName, Routes } from '#/core/navigation';
import type { RootState } from '#/core/store/rootState';
import type { Patch } from '../../simulator/client';
import type { Scenario } from '../../simulator/state/fresh';
import type { State } from '../../simulator/state/state';

export type DemoUser =
  'owner' | 'user' | 'anna' | 'resident' | 'keyholder' | 'new' | 'tech' | 'manager' | 'fitter' | 'flatowner' | 'super';

/** How the app is started. */
export type Session = {
  /** Who is signed in; "owner" by default, null for nobody. */
  as?: DemoUser | null;
  /** "varnik" by default. */
  edition?: Env;
  /** Overrides settings of the edition. The phones' bundles cannot, so their tour runs without these. */
  settings?: Record<string, unknown>;
  scenario?: Scenario;
  /** Changes to the simulator's data, made before the app starts. */
  backend?: Patch<State>;
};

/** A value, or a function that takes it from the app's state. Callbacks among params become no-ops. */
export type FromState<T> = T | ((state: RootState) => T);

export type ParamsOf<Name extends RouteName> = undefined extends Routes[Name]
  ? { params?: FromState<Routes[Name]> }
  : { params: FromState<Routes[Name]> };

/** A control: by test id, or by its text or accessibility label, given as a key or literally. */
export type Target = string | { text: TextKey } | { label: string };

export type Step =
  | { [Name in RouteName]: { navigate: Name } & ParamsOf<Name> }[RouteName]
  | { press: Target }
  | { fill: Target; value: string }
  | { dispatch: FromState<{ type: string; payload?: unknown; meta?: unknown }> };

type Way = Session & {
  /** Tells several rows of one route apart. */
  variant?: string;
  /** Runs before the route is opened. If these steps end on the route, it is not opened again. */
  via?: Step[];
};

export type ScreenRow<Name extends RouteName> = Way &
  ParamsOf<Name> & {
    /** Runs on the open screen before it is checked: to open a dialog, for example. */
    steps?: Step[];
  };

/** The navigator is opened with its `params`, then each of its `screens`, which inherit the session and `via`. */
export type NavigatorRow<Name extends RouteName, Map> = Way &
  ParamsOf<Name> & {
    screens: Tour<Map>;
    /** For a stack that is `alone`: each screen is opened directly, without the navigator's `via` and first route. */
    alone?: true;
  };

type Row<Name extends RouteName, Screen> = Screen extends { kind: string; readonly map?: infer Map }
  ? NavigatorRow<Name, Map>
  : ScreenRow<Name>;

/** How each route of a route map is reached: one row or several per route, in the map's order. */
export type Tour<Map> = {
  [Name in keyof Map & RouteName]-?: Row<Name, Map[Name]> | [Row<Name, Map[Name]>, ...Row<Name, Map[Name]>[]];
};
