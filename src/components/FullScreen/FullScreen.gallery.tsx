import { useState } from 'react';
import { View } from 'react-native';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { FullScreen } from '#/components/FullScreen';
import type { Samples } from '#/components/gallery';
import { IconButton } from '#/components/IconButton';
import { StatusIndicator } from '#/components/StatusIndicator';
import { Typography } from '#/components/Typography';

const long = 'Änderungen an den Einstellungen gelten sofort für alle Personen, die dieses Zuhause verwalten. ';

const online = (
  <View style={{ width: 14, height: 14, borderRadius: 7, padding: 4, backgroundColor: '#fff' }}>
    <StatusIndicator positive />
  </View>
);

type SampleProps = { lines?: number; title?: string; subtitle?: string; flow?: boolean };
const Screen = ({ lines = 1, title = 'Coffee machine', subtitle, flow = false }: SampleProps) => {
  const [waits, setWaits] = useState<'loading' | 'gatewayPending'>();
  const [message, setMessage] = useState<string | null>(null);
  const wait = (how: typeof waits) => () => setWaits(how);
  function goBack() {
    setWaits(undefined);
    setMessage('Going back');
  }
  return (
    <View style={{ height: 520, overflow: 'hidden' }}>
      <FullScreen
        loading={waits === 'loading'}
        gatewayPending={waits === 'gatewayPending'}
        snackbar={message}
        onSnackbarDismiss={() => setMessage(null)}
      >
        <FullScreen.Header
          title={title}
          subtitle={subtitle}
          titleAccessory={!flow && online}
          navigationIconName={flow ? 'close' : undefined}
          onNavigationIconPress={goBack}
          actions={
            <IconButton.Fontello
              icon="settings"
              color="#fff"
              accessibilityLabel="Settings"
              onPress={() => setMessage('Settings')}
            />
          }
        />
        <FullScreen.Body>
          <Typography>{long.repeat(lines)}</Typography>
        </FullScreen.Body>
        <FullScreen.Footer>
          <BottomButtonsContainer>
            <Button onPress={wait('loading')}>Load</Button>
            <Button mode="contained" onPress={wait('gatewayPending')}>
              Save
            </Button>
          </BottomButtonsContainer>
        </FullScreen.Footer>
      </FullScreen>
    </View>
  );
};

export const samples: Samples = {
  'short content': () => <Screen />,
  'long content': () => (
    <Screen lines={20} flow title="Kaffeemaschine im Hauswirtschaftsraum oben" subtitle="Haus am Lindenplatz" />
  ),
};
