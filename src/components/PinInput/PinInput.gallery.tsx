import { useState } from 'react';
import type { Samples } from '#/components/gallery';
import { PinInput, type PinInputProps } from '#/components/PinInput';
import { Typography } from '#/components/Typography';

const WithLog = (props: PinInputProps) => {
  const [events, setEvents] = useState('');
  const log = (event: string) => setEvents((before) => `${before} ${event}`);
  return (
    <>
      <PinInput onFulfill={log} onCleared={() => log('cleared')} onPress={() => log('pressed')} {...props} />
      <Typography colorVariant="secondaryText" style={{ textAlign: 'center' }}>{`Told:${events}`}</Typography>
    </>
  );
};

export const samples: Samples = {
  rest: () => <WithLog label="New PIN" />,
  'letters, to be read': () => (
    <WithLog label="Prefix" length={3} allowedCharacterType="alphanumeric" password={false} clearOnFocus />
  ),
  error: () => <WithLog label="Repeat the new PIN" error="The two PINs differ" />,
  disabled: () => <WithLog label="PIN" disabled />,
};
