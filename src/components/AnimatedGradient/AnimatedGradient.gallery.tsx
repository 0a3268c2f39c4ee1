import { useState } from 'react';
import { AnimatedGradient } from '#/components/AnimatedGradient';
import type { Samples } from '#/components/gallery';
import { Switch } from '#/components/Switch';
import { Colors } from '#/components/theme/colors';

const Switching = () => {
  const [on, setOn] = useState(true);
  return (
    <AnimatedGradient
      colors={Colors.gradient[on ? 'gaugeSwitchOn' : 'gaugeSwitchOff']}
      style={{ width: 120, height: 120, borderRadius: 60, justifyContent: 'center' }}
    >
      <Switch aria-label="On" value={on} onValueChange={setOn} />
    </AnimatedGradient>
  );
};

export const samples: Samples = { 'fades when switched': Switching };
