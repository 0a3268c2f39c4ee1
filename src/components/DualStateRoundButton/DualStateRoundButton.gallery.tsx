/*
 * Renders two round buttons that share one boolean, so pressing one turns the other off, and gives
 * the pair different extra props in each sample.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { DualStateRoundButton, type DualStateRoundButtonProps } from '#/components/DualStateRoundButton';
import type { Samples } from '#/components/gallery';
import { Colors } from '#/components/theme/colors';

const unlocked = { iconName: 'lock-open', color: Colors.deviceDetailsLockSwitchOpen } as const;
const locked = { iconName: 'lock', color: Colors.deviceDetailsLockSwitchLocked } as const;

/**
 * The extra props are spread last, so they win over what the pair sets. A `config` given here
 * replaces the icon and colour of both buttons.
 */
const Pair = (props: Partial<DualStateRoundButtonProps>) => {
  const [isLocked, setLocked] = useState(true);
  return (
    <View style={{ flexDirection: 'row', gap: 32 }}>
      <DualStateRoundButton value={!isLocked} onPress={() => setLocked(false)} config={unlocked} {...props}>
        Unlocked
      </DualStateRoundButton>
      <DualStateRoundButton value={isLocked} onPress={() => setLocked(true)} config={locked} {...props}>
        Locked
      </DualStateRoundButton>
    </View>
  );
};

export const samples: Samples = {
  rest: () => <Pair />,
  busy: () => <Pair loading />,
  disabled: () => <Pair disabled />,
  label: () => <Pair config={{ label: 'ECO', color: Colors.secondary }} />,
};
