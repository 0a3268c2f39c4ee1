import { useState } from 'react';
import { Countdown } from '#/components/Countdown';
import type { Samples } from '#/components/gallery';
import { Colors } from '#/components/theme/colors';

const Running = () => {
  const [start] = useState(Date.now);
  return <Countdown timestamp={start} countdownDuration={90} textColor={Colors.secondaryText} />;
};

export const samples: Samples = {
  running: Running,
  over: () => <Countdown timestamp={0} countdownDuration={30} textColor={Colors.secondaryText} />,
};
