import {
  CommonActions,
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type TabNavigationState,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';
import { FrontLayer } from '#/components/FrontLayer';
import { FullScreen } from '#/components/FullScreen';
import { type TextKey, useTexts } from '#/core/i18n';
import { NavigationService, type RouteName } from '#/core/navigation';
import type { Navigator } from '#/core/navigation/resolver';
import { showUnsavedChangesAlert } from '#/core/utils/dialogs';
import { type TabItem, Tabs } from '.';

type TabRoute = {
  screen: ComponentType<never>;
  /** `title` is the tab's label. */
  navigationOptions?: { title?: TextKey };
  params?: object;
};
export type TabNavigatorConfig = {
  navigationOptions?: { title?: TextKey; displayMode?: 'fullScreen' | 'frontLayer' };
};
/** What the screen of a tab sets in its route to be seen outside. */
export type TabParams = {
  /** It has changes that are not saved: leaving it asks first. */
  dirty?: boolean;
  /** A number after the tab's label. */
  amount?: number;
};

type ViewProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  TabNavigationState<ParamListBase>,
  object,
  Record<string, never>,
  unknown
>;
type Parts = {
  Navigator: ComponentType<{ backBehavior: 'none'; children: ReactNode }>;
  Screen: ComponentType<{ name: string; component: ComponentType<never>; initialParams?: object }>;
};

type Given = { name: string; params?: object };
const paramsOf = ({ params }: Pick<Given, 'params'>): TabParams => params ?? {};

/** Routes as tabs under one header. Only the active one's screen is there; leaving it asks when it has changes. */
export function createTabNavigator<const Map extends { readonly [Name in RouteName]?: TabRoute }>(
  map: Map,
  { navigationOptions: { title, displayMode = 'fullScreen' } = {} }: TabNavigatorConfig = {},
) {
  const entries = Object.entries<TabRoute>(map as Record<string, TabRoute>);

  // Not in the component: the compiler would move it out of reach of `map`.
  const itemOf = (route: Given): TabItem => ({
    value: route.name,
    // Without a title it reads the route's name.
    label: map[route.name as RouteName]?.navigationOptions?.title ?? (route.name as TextKey),
    amount: paramsOf(route).amount,
  });

  function TabsView(props: ViewProps) {
    const t = useTexts();
    const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, props);
    const active = state.routes[state.index];

    function checkUnsavedChanges(leave: () => void) {
      if (!paramsOf(active).dirty) return leave();
      showUnsavedChangesAlert(() => {
        // First, as the tab may be gone afterwards.
        navigation.dispatch({ ...CommonActions.setParams({ dirty: false }), source: active.key });
        leave();
      });
    }
    const open = (name: string) => navigation.dispatch({ ...CommonActions.navigate(name), target: state.key });

    const light = displayMode === 'frontLayer';
    const heading = title && t(title);
    const tabs = (
      <Tabs
        light={light}
        value={active.name}
        onChange={(name) => checkUnsavedChanges(() => open(name))}
        items={state.routes.map(itemOf)}
      />
    );
    return render(
      light ? (
        <FrontLayer>
          <FrontLayer.Header title={heading} tabs={tabs} />
          {descriptors[active.key].render()}
        </FrontLayer>
      ) : (
        <FullScreen>
          <FullScreen.Header
            title={heading}
            tabs={tabs}
            onNavigationIconPress={() => checkUnsavedChanges(() => NavigationService.pop())}
          />
          {descriptors[active.key].render()}
        </FullScreen>
      ),
    );
  }

  const { Navigator: Tabbed, Screen } = createNavigatorFactory(TabsView)() as unknown as Parts;
  const screens = entries.map(([name, { screen, params }]) => (
    <Screen key={name} name={name} component={screen} initialParams={params} />
  ));
  const TabNavigator = () => <Tabbed backBehavior="none">{screens}</Tabbed>;
  const routes: Navigator['routes'] = Object.fromEntries(entries.map(([name, { screen }]) => [name, screen]));
  return Object.assign(TabNavigator, { kind: 'tabs' as const, routes });
}
