import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { EventsTimeline } from '#/components/EventsTimeline';
import type { Samples } from '#/components/gallery';
import { Menu } from '#/components/Menu';
import { RefreshControl } from '#/components/RefreshControl';
import { Typography } from '#/components/Typography';

const rows = Array.from({ length: 12 }, (_, id) => ({ id, message: `Row <${id}>` }));

function Refreshable({ timeline = false }) {
  const [refreshing, setRefreshing] = useState(false);
  const [events, setEvents] = useState<string[]>([]);
  const log = (event: string) => setEvents((previous) => [...previous, event]);
  function onRefresh() {
    log('refresh');
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 800);
  }
  return (
    <View style={{ height: 240 }}>
      {timeline ? (
        <EventsTimeline data={rows} refreshing={refreshing} onRefresh={onRefresh} />
      ) : (
        <ScrollView refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}>
          {rows.map(({ id, message }) => (
            <Menu.Item key={id} label={message} onPress={() => log('press')} />
          ))}
        </ScrollView>
      )}
      <Typography>{`Events: ${events.join(' ')}`}</Typography>
    </View>
  );
}

export const samples: Samples = { 'scroll view': () => <Refreshable />, timeline: () => <Refreshable timeline /> };
