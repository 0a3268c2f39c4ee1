import { useRef } from 'react';
import { TouchableWithoutFeedback, View, type ViewProps } from 'react-native';
import { deviceFacts } from '#/platform/deviceFacts';

const requiredTaps = 5;
const maxGapMs = 1000;

/** Calls `onCatch` after five quick taps, or after every tap on an emulator. */
export function SecretTap({ onCatch, children, ...rest }: ViewProps & { onCatch: () => void }) {
  const taps = useRef({ count: 0, last: 0 });
  const tap = async () => {
    if (await deviceFacts.isEmulator()) return onCatch();
    const { count, last } = taps.current;
    const now = Date.now();
    const continues = count > 0 && count < requiredTaps && now - last < maxGapMs;
    taps.current = { count: continues ? count + 1 : 1, last: now };
    if (taps.current.count === requiredTaps) onCatch();
  };
  return (
    <View {...rest}>
      <TouchableWithoutFeedback accessible={false} focusable={false} onPress={tap}>
        <View>{children}</View>
      </TouchableWithoutFeedback>
    </View>
  );
}
