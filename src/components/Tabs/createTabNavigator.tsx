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
import type { RouteName } from '#/core/navigation';
import type { Nav } from '#/core/navigation/navigators';
import type { Navigator } from '#/core/navigation/resolver';
import { useBackGuard } from '#/core/navigation/useLeaveGuard';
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
/** Route params through which a tab's screen reports to the navigator. */
export type TabParams = {
  /** The screen has unsaved changes, so leaving it needs confirmation. */
  dirty?: boolean;
  /** Count shown after the tab's label. */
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

/** Top tabs under one header. Only the active screen is mounted; leaving a `dirty` one needs confirmation. */
export function createTabNavigator<const Map extends { readonly [Name in RouteName]?: TabRoute }>(
  map: Map,
  { navigationOptions: { title, displayMode = 'fullScreen' } = {} }: TabNavigatorConfig = {},
) {
  const entries = Object.entries<TabRoute>(map as Record<string, TabRoute>);

  // Defined outside the component: React Compiler would hoist it out of `map`'s scope.
  const itemOf = (route: Given): TabItem => ({
    value: route.name,
    // Falls back to the route name.
    label: map[route.name as RouteName]?.navigationOptions?.title ?? (route.name as TextKey),
    amount: paramsOf(route).amount,
  });

  function TabsView(props: ViewProps) {
    const t = useTexts();
    const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, props);
    const active = state.routes[state.index];
    useBackGuard(Boolean(paramsOf(active).dirty));

    function checkUnsavedChanges(leave: () => void) {
      if (!paramsOf(active).dirty) return leave();
      showUnsavedChangesAlert(() => {
        // Clear `dirty` before navigating: the tab may unmount.
        navigation.dispatch({ ...CommonActions.setParams({ dirty: false }), source: active.key });
        leave();
      });
    }
    // Without `merge` the tab would lose the params that it inherited from the navigator.
    const open = (name: string) =>
      navigation.dispatch({ ...CommonActions.navigate(name, {}, { merge: true }), target: state.key });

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
          <FullScreen.Header title={heading} tabs={tabs} />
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
  return Object.assign(TabNavigator, { kind: 'tabs' as const, routes }) as Nav<{
    [Name in keyof Map]: Map[Name] extends TabRoute ? Map[Name]['screen'] : never;
  }>;
}
