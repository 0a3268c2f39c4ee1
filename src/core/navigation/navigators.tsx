import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteName, Routes } from '#/core/navigation';
import { close, type Navigator, open, type Request, type State, setParams } from '#/core/navigation/resolver';

export type ScreenProps<Name extends RouteName> = { route: { key: string; name: Name; params: Routes[Name] } };
/** A navigator is a component that also carries its route map, which the resolver reads. */
export type Nav<Map = unknown> = ComponentType<object> & Navigator & { readonly map?: Map };
export type RouteMap = { [Name in RouteName]?: ComponentType<ScreenProps<Name>> | Nav };

/** The route names of a map and of all navigators nested in it. */
export type NamesIn<Map> = {
  [Name in keyof Map]-?:
    | Name
    | (NonNullable<Map[Name]> extends Navigator & { readonly map?: infer Inner } ? NamesIn<Inner> : never);
}[keyof Map];

type ScreenContext = { route: { name: string; params?: object } };
/** The library's navigator components, loosely typed: the route maps carry the types. */
type Parts = {
  Navigator: ComponentType<{
    screenOptions?: object | ((screen: ScreenContext) => object);
    children: ReactNode;
  }>;
  Screen: ComponentType<{ name: string; component: ComponentType<object> }>;
};

const screens = (Screen: Parts['Screen'], routes: RouteMap) =>
  Object.entries(routes).map(([name, component]) => (
    <Screen key={name} name={name} component={component as ComponentType<object>} />
  ));

type StackSettings = Pick<Navigator, 'alone'> & { options?: (screen: ScreenContext) => NativeStackNavigationOptions };

export function stack<const Map extends RouteMap>(routes: Map, { alone, options }: StackSettings = {}): Nav<Map> {
  const Stack = createNativeStackNavigator() as unknown as Parts;
  const screenOptions = (screen: ScreenContext) => ({
    headerShown: false,
    // On iOS 26 a drag that misses a slider's thumb would otherwise leave the screen.
    fullScreenGestureEnabled: false,
    ...options?.(screen),
  });
  const StackView = () => (
    <Stack.Navigator screenOptions={screenOptions}>{screens(Stack.Screen, routes)}</Stack.Navigator>
  );
  return Object.assign(StackView, { kind: 'stack' as const, routes, alone });
}

type TabsSettings = {
  /** Renders the frame around the tabs and their bar. */
  layout: (props: TabsLayoutProps) => ReactNode;
  tabBar: (props: BottomTabBarProps) => ReactNode;
};
export type TabsLayoutProps = Pick<BottomTabBarProps, 'state' | 'navigation'> & { children: ReactNode };

const tabOptions = { headerShown: false };

/** Bottom tabs. A tab is mounted when it is first shown, and stays mounted. */
export function tabs<const Map extends RouteMap>(routes: Map, settings: TabsSettings): Nav<Map> {
  const Tabs = createBottomTabNavigator() as unknown as Parts;
  const TabsView = () => (
    <Tabs.Navigator {...settings} screenOptions={tabOptions}>
      {screens(Tabs.Screen, routes)}
    </Tabs.Navigator>
  );
  return Object.assign(TabsView, { kind: 'tabs' as const, routes });
}

type SwitchProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackNavigationState<ParamListBase>,
  object,
  Record<string, never>,
  unknown
>;

/** One route at a time; the previous route is unmounted and loses its state. */
export function switchOf<const Map extends RouteMap>(routes: Map, router = StackRouter): Nav<Map> {
  function SwitchView(props: SwitchProps) {
    const { state, descriptors, render } = useNavigationBuilder(router, props);
    const { key } = state.routes[state.index];
    return render(
      <View key={key} style={styles.fill}>
        {descriptors[key].render()}
      </View>,
    );
  }
  const Switch = createNavigatorFactory(SwitchView)() as unknown as Parts;
  const Root = () => <Switch.Navigator>{screens(Switch.Screen, routes)}</Switch.Navigator>;
  return Object.assign(Root, { kind: 'switch' as const, routes });
}

/** Dispatched by `NavigationService`. Nested routers do not handle these, so they bubble up to the root. */
type OwnAction =
  | { type: 'OPEN'; payload: Request }
  | { type: 'CLOSE' | 'BACK'; payload?: { name?: string } }
  | { type: 'PARAMS'; payload: object };

/** The next state of the whole tree; null for an unknown route, undefined for the library's own actions. */
function next(top: Navigator, state: State, action: OwnAction): State | null | undefined {
  if (action.type === 'OPEN') return open(top, state, action.payload) ?? null;
  if (action.type === 'CLOSE' || action.type === 'BACK') return close(top, state, action.payload?.name) ?? state;
  if (action.type === 'PARAMS') return setParams(top, state, action.payload);
}

/** The top-level switch; its router delegates to the resolver. */
export function topSwitch<const Map extends RouteMap>(routes: Map): Nav<Map> {
  const top: Navigator = { kind: 'switch', routes };
  const router: typeof StackRouter = (options) => {
    const base = StackRouter(options);
    return {
      ...base,
      getStateForAction(state, action, config) {
        const own = next(top, state as State, action as unknown as OwnAction);
        return own === undefined ? base.getStateForAction(state, action, config) : (own as typeof state | null);
      },
    };
  };
  return switchOf(routes, router);
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
