import { useRef } from 'react';
import { TouchableWithoutFeedback, View, type ViewProps } from 'react-native';
import { deviceFacts } from '#/platform/deviceFacts';

const needed = 5;
const pause = 1000;

/** Calls back after five quick taps; on an emulator after each. */
export function SecretTap({ onCatch, children, ...rest }: ViewProps & { onCatch: () => void }) {
  const taps = useRef({ count: 0, last: 0 });
  const tap = async () => {
    if (await deviceFacts.isEmulator()) return onCatch();
    const { count, last } = taps.current;
    const now = Date.now();
    const goesOn = count > 0 && count < needed && now - last < pause;
    taps.current = { count: goesOn ? count + 1 : 1, last: now };
    if (taps.current.count === needed) onCatch();
  };
  return (
    <View {...rest}>
      <TouchableWithoutFeedback accessible={false} focusable={false} onPress={tap}>
        <View>{children}</View>
      </TouchableWithoutFeedback>
    </View>
  );
}
