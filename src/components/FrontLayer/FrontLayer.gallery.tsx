import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '#/components/Button';
import { FrontLayer } from '#/components/FrontLayer';
import type { Samples } from '#/components/gallery';
import { Tabs } from '#/components/Tabs';
import { Typography } from '#/components/Typography';

const Sheet = ({ lines, tabs = false }: { lines: number; tabs?: boolean }) => {
  const [loading, setLoading] = useState(false);
  const [tab, setTab] = useState('a');
  const load = () => {
    setLoading(true);
    setTimeout(() => setLoading(false), 2500);
  };
  return (
    <View style={{ height: 440, backgroundColor: '#fff', borderRadius: 16, overflow: 'hidden' }}>
      <FrontLayer loading={loading}>
        <FrontLayer.Header
          title="Settings"
          tabs={
            tabs && (
              <Tabs
                light
                value={tab}
                onChange={setTab}
                items={[
                  { value: 'a', label: 'lock' },
                  { value: 'b', label: 'unlock' },
                ]}
              />
            )
          }
        />
        <FrontLayer.Body>
          <Button onPress={load}>Load</Button>
          <Typography>{'All is well. '.repeat(lines)}</Typography>
        </FrontLayer.Body>
      </FrontLayer>
    </View>
  );
};

export const samples: Samples = {
  'short content': () => <Sheet lines={3} tabs />,
  'long content': () => <Sheet lines={300} />,
};
