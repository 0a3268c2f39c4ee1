import { useState } from 'react';
import type { Samples } from '#/components/gallery';
import { PinInput, type PinInputProps } from '#/components/PinInput';
import { Typography } from '#/components/Typography';

const Told = (props: PinInputProps) => {
  const [told, setTold] = useState('');
  const tell = (what: string) => setTold((before) => `${before} ${what}`);
  return (
    <>
      <PinInput onFulfill={tell} onCleared={() => tell('cleared')} onPress={() => tell('pressed')} {...props} />
      <Typography colorVariant="secondaryText" style={{ textAlign: 'center' }}>{`Told:${told}`}</Typography>
    </>
  );
};

export const samples: Samples = {
  rest: () => <Told label="New PIN" />,
  'letters, to be read': () => (
    <Told label="Prefix" length={3} allowedCharacterType="alphanumeric" password={false} clearOnFocus />
  ),
  error: () => <Told label="Repeat the new PIN" error="The two PINs differ" />,
  disabled: () => <Told label="PIN" disabled />,
};
