import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { TabActions } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { TouchableWrapper } from '#/components/TouchableWrapper';
import { Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { visible } from '#/components/theme/contrast';
import { useBottomTabsHeight } from '#/components/theme/useBottomTabsHeight';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { type RootState, useAppSelector } from '#/core/store/rootState';
import { selectIsKeychainDashboard } from '#/homes/dashboardType';
import { selectLocationReady } from '#/homes/readiness';
import { selectRole } from '#/homes/selectors';
import { type TabName, visibleTabs } from './visibleTabs';

/** `guarded` tabs open only while the selected home is ready. */
const tabOptions = {
  Dashboard: { family: 'materialCommunity', name: 'view-dashboard', guarded: false },
  Devices: { family: 'fontello', name: 'devices', guarded: true },
  Automation: { family: 'fontello', name: 'automation', guarded: true },
  Services: { family: 'fontello', name: 'services', guarded: false },
  UserManagement: { family: 'materialCommunity', name: 'account-key', guarded: false },
  Settings: { family: 'fontello', name: 'settings', guarded: false },
} as const satisfies Record<TabName, object>;

const selectVisibleTabs = (state: RootState) =>
  visibleTabs({
    isKeychainDashboard: selectIsKeychainDashboard(state),
    hasHousingUnits: state.keychain.hasAvailableHousingUnits,
    role: selectRole(state),
  });

type TabProps = { name: TabName; focused: boolean; onPress: () => void };

function Tab({ name, focused, onPress }: TabProps) {
  const t = useTexts();
  const options = tabOptions[name];
  const closed = useAppSelector((state) => options.guarded && !selectLocationReady(state));
  const label = t(`bottomNavigation.${name.toLowerCase() as Lowercase<TabName>}`);
  const icon = {
    size: Metrics.icons.small,
    color: focused ? visible(Colors.bottomNavigationIconActive) : Colors.bottomNavigationIconInactive,
  };
  return (
    <TouchableWrapper
      testID={`Route-${name}`}
      accessibilityRole="tab"
      accessibilityLabel={label}
      aria-selected={focused}
      disabled={closed}
      onPress={onPress}
      style={styles.tab}
    >
      <View style={styles.content}>
        <View aria-hidden style={[styles.icon, closed && styles.closed]}>
          {options.family === 'fontello' ? (
            <FontelloIcon name={options.name} {...icon} />
          ) : (
            <MaterialCommunityIcons name={options.name} {...icon} />
          )}
        </View>
        <Typography numberOfLines={1} style={[styles.label, focused && styles.focusedLabel]}>
          {label}
        </Typography>
      </View>
    </TouchableWrapper>
  );
}

export function TabBar({ state, navigation, insets }: BottomTabBarProps) {
  const names = useAppSelector(selectVisibleTabs, shallowEqual);
  const height = useBottomTabsHeight();
  const current = state.routes[state.index].name as TabName;
  const currentHidden = !names.includes(current);

  // Unlike `navigate`, `jumpTo` leaves the screens above the tabs open.
  useLayoutEffect(() => {
    if (currentHidden) navigation.dispatch(TabActions.jumpTo('Dashboard'));
  }, [currentHidden, navigation]);

  return (
    <View role="tablist" style={[styles.bar, { height, paddingBottom: insets.bottom }]}>
      {names.map((name) => (
        <Tab
          key={name}
          name={name}
          focused={name === current}
          // Without `merge`, the route would lose the params that its screen has set, such as the action button.
          onPress={() => navigation.navigate(name, undefined, { merge: true })}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: '#fff',
    ...(EditionConfig.suppressElevations
      ? { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.border }
      : { boxShadow: '0 -1px 3px rgba(0,0,0,0.14)' }),
  },
  // Tabs share the width by the length of their labels, so that long words fit on a narrow phone.
  tab: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto', minWidth: 52 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Metrics.tinyMargin },
  icon: { marginTop: 2, height: Metrics.icons.small, justifyContent: 'center' },
  closed: { opacity: 0.5 },
  label: { fontSize: 12, lineHeight: 15, textAlign: 'center', color: Colors.secondaryText },
  focusedLabel: { fontWeight: '500', color: Colors.primaryText },
});
