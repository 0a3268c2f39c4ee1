import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '#/components/Button';
import { EventsTimelineItem, ListItemDetailsText } from '#/components/EventsTimeline';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useAppSelector } from '#/core/store/rootState';
import { selectCurrentUserId } from '#/core/store/user';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { type AubrelAlarm, fetchAubrelAlarms, selectAubrelAlarms } from '#/homes';
import { type RowProps, TimelineScreen } from '../TimelineScreen';
import { formatAlarmType, formatAubrelAlarmDetails, formatResolver, NO_VALUE } from './alarmTexts';

const texts = 'screens.aubrel.alarms';

const AlarmRow = memo(function AlarmRow({ entry: alarm, last }: RowProps<AubrelAlarm>) {
  const t = useTexts();
  const { formatDate, formatDateRelative } = useFormats();
  const userId = useAppSelector(selectCurrentUserId);
  const { id, resolved } = alarm;
  const type = formatAlarmType(alarm, t);
  const lines = resolved
    ? [
        t(`${texts}.eventList.alertType`, { type: type ?? NO_VALUE }),
        t(`${texts}.eventList.resolvedBy`, {
          resolvedBy: formatResolver(alarm, userId, t(`${texts}.eventList.confirmedByYou`)),
          resolvedAt: alarm.resolvedAt ? formatDate(alarm.resolvedAt, 'LT L') : NO_VALUE,
        }),
      ]
    : [
        formatAubrelAlarmDetails(alarm, { t, formatDateRelative }),
        t(`${texts}.eventList.alertType`, { type: type ?? '' }),
        t(`${texts}.eventList.userName`, { userName: alarm.userName || NO_VALUE }),
        t(`${texts}.eventList.address`, { address: alarm.locationName || NO_VALUE }),
      ];
  return (
    <EventsTimelineItem message={alarm.ruleName ?? ''} timestamp={alarm.createdAt} last={last}>
      {lines.map((line) => (
        <ListItemDetailsText key={line} verbatim style={styles.line}>
          {line}
        </ListItemDetailsText>
      ))}
      <Button
        mode="outlined"
        style={styles.button}
        onPress={() => NavigationService.navigate(resolved ? 'AubrelAlarmResolved' : 'AubrelAlarmActive', { id })}
      >
        {t(`${texts}.${resolved ? 'detailsButtonLabel' : 'resolveButtonLabel'}`)}
      </Button>
    </EventsTimelineItem>
  );
});

function AlarmList({ resolved }: { resolved: boolean }) {
  const t = useTexts();
  const alarms = useAppSelector(selectAubrelAlarms);
  return (
    <TimelineScreen
      once
      entries={alarms?.filter((alarm) => Boolean(alarm.resolved) === resolved)}
      fetch={fetchAubrelAlarms}
      emptyText={t(`${texts}.noAlarms`)}
      Row={AlarmRow}
    />
  );
}

export const AubrelAlarmsActive = () => <AlarmList resolved={false} />;
export const AubrelAlarmsResolved = () => <AlarmList resolved />;

const styles = StyleSheet.create({
  line: { marginTop: Metrics.tinyMargin, fontSize: 12, lineHeight: 16 },
  button: { alignSelf: 'flex-end', marginTop: Metrics.smallMargin },
});
