import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { keyboard } from './keyboard';
import { runtime } from './runtime';

// The phone tells how far the keyboard stands above the navigation bar, which it covers, too.
const bar = initialWindowMetrics?.insets.bottom ?? 0;

/**
 * Android lays its keyboard over the app, so the app ends above it as long as it is there. On iPhones screens and
 * dialogs make way by themselves, together with the keyboard.
 */
export function KeyboardRoom({ children }: { children: ReactNode }) {
  const [covered, setCovered] = useState(0);
  useEffect(() => {
    if (runtime.os !== 'android') return;
    const leave = [keyboard.onShow((height) => setCovered(height + bar)), keyboard.onHide(() => setCovered(0))];
    return () => {
      for (const off of leave) off();
    };
  }, []);
  return <View style={{ flex: 1, paddingBottom: covered }}>{children}</View>;
}
