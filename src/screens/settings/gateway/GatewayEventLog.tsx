import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet } from 'react-native';
import { useActionSheet } from '#/components/ActionSheet';
import { Button } from '#/components/Button';
import { EventsTimeline } from '#/components/EventsTimeline';
import { FullScreen } from '#/components/FullScreen';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { confirm } from '#/core/utils/dialogs';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { fetchGatewayEvents, selectCurrentLocationGateway, selectRootId, updateGatewayEvents } from '#/homes';
import { gatewayEventsErrors } from '#/homes/errorSources';
import { eventLogRows, isUnread } from './timelines';

const texts = 'screens.settings.gatewayDetails.eventLog';

export function GatewayEventLog() {
  const t = useTexts();
  const actionSheet = useActionSheet();
  const homeId = useAppSelector(selectRootId) ?? '';
  const events = useAppSelector((root) => selectCurrentLocationGateway(root)?.events) ?? [];
  const load = useLoadOnFocus(fetchGatewayEvents());
  const write = useRequest();
  const snackbar = useSnackbar([gatewayEventsErrors]);

  const showOptions = (id: string) =>
    actionSheet.show([
      {
        title: t(`${texts}.markAsReadActionSheetOptionLabel`),
        icon: <MaterialCommunityIcons aria-hidden name="read" size={24} color={Colors.primaryIcon} />,
        onPress: () => write.send(updateGatewayEvents(homeId, { acknowledge: [id] })),
      },
    ]);
  async function markAllAsRead() {
    const title = t(`${texts}.markAllAsReadConfirmationAlertTitle`);
    // Also marks what has happened since the log was loaded, so show that, too.
    if (await confirm(title, t(`${texts}.markAllAsReadConfirmationAlertMessage`)))
      write.send(updateGatewayEvents(homeId, { acknowledgeAll: true }), load.reload);
  }
  const rows = eventLogRows(events, t).map((row) => ({ ...row, onOptionsPress: () => showOptions(row.id) }));

  return (
    <FullScreen {...snackbar} loading={write.busy || (load.loading && rows.length === 0)}>
      <EventsTimeline data={rows} loaded={load.done} {...load.refreshControl} contentContainerStyle={styles.list} />
      <FullScreen.Footer alwaysShowDivider>
        <Button mode="contained" disabled={!events.some(isUnread)} onPress={markAllAsRead}>
          {t(`${texts}.markAllAsReadButtonLabel`)}
        </Button>
      </FullScreen.Footer>
    </FullScreen>
  );
}

const styles = StyleSheet.create({ list: { padding: Metrics.baseMargin } });
