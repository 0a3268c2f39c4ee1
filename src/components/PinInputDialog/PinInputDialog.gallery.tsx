import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Button } from '#/components/Button';
import type { Samples } from '#/components/gallery';
import { PinInputDialog } from '#/components/PinInputDialog';
import { Typography } from '#/components/Typography';
import type { DialogHandle, PinInputDialogOptions } from '#/core/utils/dialogs';

const options: Record<string, () => PinInputDialogOptions> = {
  Disarm: () => ({ locationName: 'Villa' }),
  'Silence the siren': () => ({
    locationName: 'Ferienhaus <A3> am Großen Plöner See',
    description: 'The alarm is off already. Your PIN silences the siren.',
    remainingPinAttempts: 0,
  }),
  'Suspended, 5 s': () => ({
    locationName: 'Villa',
    remainingPinAttempts: 3,
    suspendedUntil: new Date(Date.now() + 5500).toISOString(),
  }),
};

const Opened = () => {
  const dialog = useRef<DialogHandle<PinInputDialogOptions>>(null);
  const [pin, setPin] = useState('');
  return (
    <View style={{ alignItems: 'flex-start' }}>
      {Object.entries(options).map(([name, make]) => (
        <Button key={name} onPress={() => dialog.current?.show({ ...make(), onFulfill: setPin })}>
          {name}
        </Button>
      ))}
      <Typography colorVariant="secondaryText">{`PIN: ${pin}`}</Typography>
      <PinInputDialog ref={dialog} />
    </View>
  );
};

export const samples: Samples = { opened: Opened };
