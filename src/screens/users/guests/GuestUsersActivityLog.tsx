import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EventsTimeline, type TimelineEntry } from '#/components/EventsTimeline';
import { FullScreen } from '#/components/FullScreen';
import { Colors } from '#/components/theme/colors';
import { visible } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { GuestUserHistoryActionType } from '#/core/enums';
import { type Translate, useTexts } from '#/core/i18n';
import { useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { guestUsersErrors } from '#/homes/errorSources';
import { fetchGuestUsersLogs } from '#/homes/guests';
import { useLocation } from '#/homes/hooks';
import type { GuestUserLogEntry } from '#/homes/records';
import { selectRootId } from '#/homes/selectors';

const texts = 'screens.settings.guestUsersActivityLog';

const kinds = {
  [GuestUserHistoryActionType.Created]: { message: 'userCreated', color: visible(Colors.positive), bySystem: false },
  [GuestUserHistoryActionType.Deleted]: { message: 'userDeleted', color: visible(Colors.negative), bySystem: false },
  [GuestUserHistoryActionType.Expired]: { message: 'userExpired', color: visible(Colors.negative), bySystem: true },
} as const;

/** Leaves out entries of an unknown type. */
const timelineOf = (log: GuestUserLogEntry[], t: Translate) =>
  log
    .filter(({ actionType }) => actionType in kinds)
    .map(({ actionType, timestamp, guestUserName, actionPerformedUserName }, id): TimelineEntry => {
      const { message, color, bySystem } = kinds[actionType];
      return {
        id,
        timestamp,
        color,
        message: t(`${texts}.eventMessage.${message}`, { userName: guestUserName || '--' }),
        details: bySystem ? t(`${texts}.actionPerformedBySystemLabel`) : actionPerformedUserName,
      };
    });

export function GuestUsersActivityLog() {
  const t = useTexts();
  const { bottom } = useSafeAreaInsets();
  const locationId = useAppSelector(selectRootId);
  const log = useLocation((home) => home.guestAccess.activityLogs) ?? [];
  const load = useLoadOnFocus(locationId && fetchGuestUsersLogs(locationId), { once: true });
  const snackbar = useSnackbar([guestUsersErrors]);

  return (
    <FullScreen {...snackbar} loading={load.loading && log.length === 0}>
      <FullScreen.Header title={t(`${texts}.headerTitle`)} />
      <EventsTimeline
        title={t(`${texts}.timelineTitle`)}
        data={timelineOf(log, t)}
        contentContainerStyle={[styles.list, { paddingBottom: Math.max(bottom, Metrics.baseMargin) }]}
        loaded={load.done}
        {...load.refreshControl}
      />
    </FullScreen>
  );
}

const styles = StyleSheet.create({ list: { padding: Metrics.baseMargin } });
