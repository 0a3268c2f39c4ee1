import { memo } from 'react';
import { EventsTimelineItem } from '#/components/EventsTimeline';
import { useTexts } from '#/core/i18n';
import { useAppSelector } from '#/core/store/rootState';
import { type AubrelActivity, fetchAubrelActivityLog, selectAubrelActivities } from '#/homes';
import { type RowProps, TimelineScreen } from './TimelineScreen';

const texts = 'screens.aubrel.activityLog';

const ActivityRow = memo(function ActivityRow({ entry, last }: RowProps<AubrelActivity>) {
  const t = useTexts();
  const message = t(`${texts}.eventTitle.${entry.active ? 'activated' : 'deactivated'}`);
  return <EventsTimelineItem message={message} timestamp={entry.createdAt} details={entry.userName} last={last} />;
});

export function AubrelActivityLog() {
  const t = useTexts();
  const activities = useAppSelector(selectAubrelActivities);
  return (
    <TimelineScreen
      title={t(`${texts}.screenTitle`)}
      entries={activities}
      fetch={fetchAubrelActivityLog}
      emptyText={t(`${texts}.noActivityPlaceholder`)}
      Row={ActivityRow}
    />
  );
}
