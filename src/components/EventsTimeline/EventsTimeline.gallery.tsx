/*
 * Feeds the timeline a set of fixed entries, a single one, none, and a list that keeps growing as
 * it is scrolled.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { EventsTimeline, ListItemDetailsText, type TimelineEntry } from '#/components/EventsTimeline';
import type { Samples } from '#/components/gallery';
import { Colors } from '#/components/theme/colors';

/**
 * Read once when the module loads, so the entries keep their distance from each other however
 * often a sample renders.
 */
const now = Date.now();
const hour = 3_600_000;
const entries: TimelineEntry[] = [
  { id: 1, message: 'Alarm disarmed', details: ' Anna Berg\n', timestamp: now },
  { id: 2, message: 'Front door unlocked', details: 'Anna Berg\nWith a door code', timestamp: now - 20 * hour },
  {
    id: 3,
    message: 'Die Kommunikation mit dem Rauchmelder im Wohnzimmer ist unterbrochen',
    color: Colors.negative,
    timestamp: now - 60 * hour,
    // A handler is enough to show the options button.
    onOptionsPress: () => undefined,
  },
  { id: 4, message: 'Arming failed', error: 'A window is open.', timestamp: now - 61 * hour },
  { id: 5, message: 'Without a time', children: <ListItemDetailsText>More, from the owner</ListItemDetailsText> },
];

const Growing = () => {
  const [count, setCount] = useState(20);
  // The index serves as id, so the rows already shown keep theirs when the count goes from 20 to
  // 40.
  const data = Array.from({ length: count }, (_, index) => ({
    id: index,
    message: `Event ${index + 1}`,
    timestamp: now,
  }));
  // The fixed height makes the list scroll inside the sample.
  return (
    <View style={{ height: 200 }}>
      <EventsTimeline data={data} title="Loads more at its end" onEndReached={() => setCount(count + 20)} />
    </View>
  );
};

export const samples: Samples = {
  rest: () => <EventsTimeline title="Last events" data={entries} />,
  'one event': () => <EventsTimeline data={entries.slice(0, 1)} />,
  'no events': () => <EventsTimeline title="Last events" />,
  pages: Growing,
};
