import { StyleSheet, View } from 'react-native';
import { IconButton } from '#/components/IconButton';
import { Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { whiteTextOn } from '#/components/theme/contrast';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { type RootState, useAppSelector } from '#/core/store/rootState';
import { placeFormats } from '#/core/utils/formatters/places';
import { selectHome, selectRole, selectRootLocations, selectSelectedLocationId } from '#/homes';
import { selectIsKeychainDashboard, useDashboardType } from '#/homes/dashboardType';
import { useLocation } from '#/homes/hooks';
import { isApartmentRole } from '#/homes/locations/widgets';
import { validateGatewayPinSet } from '#/homes/readiness';
import { runtime } from '#/platform/runtime';
import { selectKeychainWidgets } from '#/screens/keychain/state';
import { findRoom } from './locations';

/** The list names a home before the home itself has loaded. */
const selectHomeName = (state: RootState) =>
  selectHome(state)?.location.name ??
  selectRootLocations(state).find(({ locationId }) => locationId === state.homes.selectedRootId)?.name;

function useTitles(revealed: boolean): { title?: string; subtitle?: string } {
  const t = useTexts();
  const { isKeychainDashboard } = useDashboardType();
  const homeName = useAppSelector(selectHomeName);
  const tree = useLocation((home) => home.location);
  const selected = findRoom(tree, useAppSelector(selectSelectedLocationId));
  const { formatFloorName, formatRoomName } = placeFormats(t);

  if (isKeychainDashboard) return { title: t('backLayer.myKeychain') };
  if (revealed) return { title: t('backLayer.locations') };
  if (!selected) return { title: homeName };
  return {
    title: formatRoomName(selected.room.name),
    subtitle: `${formatFloorName(selected.floor.name)} | ${homeName}`,
  };
}

const selectCanEditWidgets = (state: RootState) =>
  selectIsKeychainDashboard(state)
    ? selectKeychainWidgets(state).some((widgets) => widgets.length > 0)
    : Boolean(selectHome(state)?.widgets.length) && validateGatewayPinSet(state);

function WidgetsButton() {
  const t = useTexts();
  const { isKeychainDashboard } = useDashboardType();
  const enabled = useAppSelector(selectCanEditWidgets);
  const role = useAppSelector(selectRole);
  if (role && isApartmentRole(role)) return null;
  return (
    <IconButton.MaterialCommunity
      testID="appbarRightActionButton"
      icon="widgets"
      color={Colors.primaryTextLight}
      accessibilityLabel={t('screens.dashboard.widgetsLibrary.title')}
      disabled={!enabled}
      onPress={() => NavigationService.navigate(isKeychainDashboard ? 'KeychainWidgetsLibrary' : 'WidgetsLibrary')}
    />
  );
}

type Props = {
  revealed: boolean;
  /** Content scrolls under the bar. */
  elevated: boolean;
  leftActionDisabled: boolean;
  onLeftAction: () => void;
};

export function AppBar({ revealed, elevated, leftActionDisabled, onLeftAction }: Props) {
  const t = useTexts();
  const { title, subtitle } = useTitles(revealed);
  return (
    <View role="banner" style={[styles.bar, elevated && styles.elevated]}>
      <IconButton.MaterialCommunity
        testID="appbarLeftActionButton"
        icon={revealed ? 'close' : 'menu'}
        color={Colors.primaryTextLight}
        accessibilityLabel={t(revealed ? 'close' : 'backLayer.locations')}
        disabled={leftActionDisabled}
        onPress={onLeftAction}
      />
      <View testID="appbarTitle" style={styles.titles}>
        {title ? (
          <Typography verbatim role="heading" numberOfLines={1} style={styles.title}>
            {title}
          </Typography>
        ) : null}
        {subtitle && (
          <Typography verbatim numberOfLines={1} style={styles.subtitle}>
            {subtitle}
          </Typography>
        )}
      </View>
      <WidgetsButton />
    </View>
  );
}

const white = whiteTextOn(Colors.primary);
const styles = StyleSheet.create({
  bar: { height: Metrics.appBarHeight, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  elevated: EditionConfig.suppressElevations
    ? { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.backLayerLocationChipInactive }
    : { boxShadow: '0 3px 3px -1px rgba(0,0,0,0.2)' },
  titles: { flex: 1, marginLeft: 14, marginRight: Metrics.smallMargin },
  title: { fontSize: 16, lineHeight: 22, fontWeight: runtime.os === 'android' ? '400' : '500', ...white },
  subtitle: { fontSize: 10, lineHeight: 16, ...white },
});
