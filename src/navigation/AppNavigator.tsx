import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { navigator, type RouteName } from '#/core/navigation';
import { first } from '#/core/navigation/resolver';
import { RootNavigator } from './routes';

// Without an initial state, the first navigation would remount the sign-in screen.
const initialState = first(RootNavigator) as object as { routes: [] };
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: '#fff' } };

/** The navigation container. Mount it once; `NavigationService` reaches it through the `navigator` ref. */
export function AppNavigator({ onRouteChange }: { onRouteChange?: (name: RouteName) => void }) {
  function reportRoute() {
    const route = navigator.getCurrentRoute();
    if (route) onRouteChange?.(route.name as RouteName);
  }
  return (
    <NavigationContainer
      ref={navigator}
      initialState={initialState}
      theme={theme}
      documentTitle={{ enabled: false }}
      onReady={reportRoute}
      onStateChange={reportRoute}
    >
      <RootNavigator />
    </NavigationContainer>
  );
}
