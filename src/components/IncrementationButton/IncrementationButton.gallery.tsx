import { useState } from 'react';
import { View } from 'react-native';
import type { Samples } from '#/components/gallery';
import { IncrementationButton } from '#/components/IncrementationButton';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';

const Count = ({ disabled }: { disabled?: boolean }) => {
  const [count, setCount] = useState(3);
  return (
    <View style={{ flexDirection: 'row', gap: 24, padding: 16, alignItems: 'center', backgroundColor: Colors.primary }}>
      <IncrementationButton
        mode="decrement"
        accessibilityLabel="Less"
        disabled={disabled}
        onPress={() => setCount(count - 1)}
      />
      <Typography style={{ color: '#fff' }}>{count}</Typography>
      <IncrementationButton accessibilityLabel="More" disabled={disabled} onPress={() => setCount(count + 1)} />
    </View>
  );
};

export const samples: Samples = { rest: () => <Count />, disabled: () => <Count disabled /> };
