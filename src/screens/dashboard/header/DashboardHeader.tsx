import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { IconButton } from '#/components/IconButton';
import { moves, moveTo, useAnimatedValue } from '#/components/motion';
import { Colors, Metrics } from '#/components/theme';
import { glyphOn, visible } from '#/components/theme/contrast';
import { IMAGE_SIZE, UNDERLAY_PADDING, UserImage } from '#/components/UserImage';
import { GatewayConnection } from '#/core/enums';
import { formatError } from '#/core/errors/format';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { useAppSelector } from '#/core/store/rootState';
import { selectUserData } from '#/core/store/user';
import { stateValue } from '#/core/utils/devices';
import { useActivationCount } from '#/core/utils/hooks/effects';
import { isApartmentRole } from '#/homes/locations/widgets';
import { useAdminPermissions } from '#/homes/permissions';
import { selectCurrentLocationGateway, selectRole } from '#/homes/selectors';
import { useNotification } from '#/notifications/NotificationProvider';
import { useReducedMotion } from '#/platform/motion';
import { Infobar } from '../widgets/advice';
import { tileShadow } from '../widgets/metrics';
import { Greeting } from './Greeting';

/** Milliseconds that the greeting takes to clear the button's place. */
const QUICK_ACTIONS_DELAY = 2900;
const bounce = { duration: 300, easing: Easing.out(Easing.back(2)) };
const fill = Colors.dashboardQuickActionFabBackground;

function QuickActionsButton() {
  const t = useTexts();
  const reduceMotion = useReducedMotion();
  const arrival = useAnimatedValue(0);
  useEffect(() => {
    const timer = setTimeout(() => moveTo(arrival, 1, bounce).start(), QUICK_ACTIONS_DELAY);
    return () => clearTimeout(timer);
  }, [arrival]);
  return (
    <Animated.View style={[styles.fab, reduceMotion ? { opacity: arrival } : { transform: [{ scale: arrival }] }]}>
      <IconButton.MaterialCommunity
        icon="plus"
        color={Colors.mainFabButtonIcon ?? glyphOn(fill)}
        accessibilityLabel={t('quickActions.screenTitle')}
        onPress={() => NavigationService.navigate('QuickActions')}
        style={styles.fabButton}
      />
    </Animated.View>
  );
}

/** The avatar, the greeting that grows out of it, and the administrators' button. */
function UserRow() {
  const { firstName, lastName, email } = useAppSelector(selectUserData);
  const admin = useAdminPermissions();
  const focused = useScreenFocused();
  const [greeted, setGreeted] = useState(!focused);
  const opacity = useAnimatedValue(1);
  const name = [firstName, lastName].filter(Boolean).join(' ') || email;
  const press = {
    testID: 'userAvatar',
    onPressIn: () => moveTo(opacity, 0.4, moves.change).start(),
    onPressOut: () => moveTo(opacity, 1, moves.change).start(),
    onPress: () => NavigationService.navigate('UserProfile'),
  };
  return (
    <View style={styles.user}>
      <Animated.View style={[styles.avatar, { opacity }]}>
        <Pressable {...press} role="button" aria-label={name}>
          <UserImage firstName={firstName || email} lastName={lastName} />
        </Pressable>
      </Animated.View>
      {admin && <QuickActionsButton />}
      {!greeted && (
        <Animated.View aria-hidden style={[styles.greeting, { opacity }]}>
          <Pressable {...press} accessible={false} tabIndex={-1}>
            <Greeting name={name} onEnd={() => setGreeted(true)} />
          </Pressable>
        </Animated.View>
      )}
    </View>
  );
}

function MobileNetworkWarning() {
  const t = useTexts();
  const { showNotification } = useNotification();
  const role = useAppSelector(selectRole);
  const type = role && isApartmentRole(role) ? 'GATEWAY_USING_GSM_INFO_ONLY' : 'GATEWAY_USING_GSM';
  return (
    <IconButton.MaterialCommunity
      icon="alert"
      size={20}
      color={visible(Colors.warning)}
      accessibilityLabel={t('alerts.gatewayUsingGsm.title')}
      onPress={() => showNotification(type)}
    />
  );
}

type DashboardHeaderProps = {
  rightIconComponent?: ReactNode;
  /** Why there is nothing below the header. Stays until a read succeeds. */
  readError?: number;
};

export function DashboardHeader({ rightIconComponent, readError }: DashboardHeaderProps) {
  const t = useTexts();
  const onMobileNetwork = useAppSelector((root) => {
    const gateway = selectCurrentLocationGateway(root);
    return gateway?.online && stateValue(gateway, 'connection', 'source') === GatewayConnection.Gsm;
  });
  // Each return to the dashboard remounts the row, which greets again.
  const visit = useActivationCount(useScreenFocused());
  return (
    <>
      <View testID="DashboardHeader" style={styles.header}>
        <UserRow key={visit} />
        <View style={[styles.icons, !rightIconComponent && styles.inset]}>
          {onMobileNetwork && <MobileNetworkWarning />}
          {rightIconComponent}
        </View>
      </View>
      {readError !== undefined && (
        <View role="alert" style={styles.error}>
          <Infobar message={formatError(readError, t)} />
        </View>
      )}
    </>
  );
}

const greetingInset = Metrics.baseMargin - UNDERLAY_PADDING;
const styles = StyleSheet.create({
  header: { flexDirection: 'row' },
  user: { flex: 1, zIndex: 1, flexDirection: 'row', alignItems: 'center', padding: Metrics.baseMargin },
  avatar: { zIndex: 1 },
  greeting: { position: 'absolute', top: greetingInset, left: greetingInset },
  fab: { marginLeft: Metrics.baseMargin, borderRadius: IMAGE_SIZE / 2, backgroundColor: fill, ...tileShadow },
  fabButton: { width: IMAGE_SIZE, height: IMAGE_SIZE, borderRadius: IMAGE_SIZE / 2 },
  icons: { flexDirection: 'row', alignItems: 'flex-end', paddingBottom: Metrics.baseMargin },
  inset: { paddingRight: Metrics.baseMargin },
  error: { paddingHorizontal: Metrics.baseMargin },
});
