import { useState } from 'react';
import { Button } from '#/components/Button';
import type { Samples } from '#/components/gallery';
import { LevelSlider, type LevelSliderProps } from '#/components/LevelSlider';

const Slider = (props: Partial<LevelSliderProps>) => {
  const [level, setLevel] = useState<number | undefined>(40);
  return <LevelSlider label="Brightness" unit="%" level={level} onLevelChange={setLevel} {...props} />;
};

function Rejecting() {
  const [busy, setBusy] = useState(false);
  return (
    <>
      <Slider level={40} disabled={busy} onLevelChange={() => setBusy(true)} />
      <Button disabled={!busy} onPress={() => setBusy(false)}>
        Reject
      </Button>
    </>
  );
}

export const samples: Samples = {
  rest: () => <Slider />,
  'half degrees': () => <Slider label="Temperature" level={21.5} unit="℃" min={5} max={35} step={0.5} />,
  rejected: Rejecting,
  'no level': () => <Slider level={undefined} />,
  disabled: () => <Slider disabled />,
  upright: () => <Slider vertical />,
  'long text': () => <Slider label="Helligkeit der Deckenleuchte im Wohnzimmer" />,
};
