import { FullScreen } from '#/components/FullScreen';
import { PlaceholderText } from '#/components/PlaceholderText';
import type { RouteName } from '#/core/navigation';

/** Stands in for a screen that is not built yet: shows the route's name and a back arrow. */
export function placeholder(name: RouteName) {
  return function Placeholder() {
    return (
      <FullScreen>
        <FullScreen.Header title={name} />
        <PlaceholderText testID="Placeholder">{name}</PlaceholderText>
      </FullScreen>
    );
  };
}

/** The same for a tab, whose navigator renders the header. */
export function tabPlaceholder(name: RouteName) {
  return function TabPlaceholder() {
    return <PlaceholderText testID="Placeholder">{name}</PlaceholderText>;
  };
}
