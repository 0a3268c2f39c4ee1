import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { keyboard } from './keyboard';
import { runtime } from './runtime';

// Android reports the keyboard's height without the navigation bar, which the keyboard also covers.
const navigationBarHeight = initialWindowMetrics?.insets.bottom ?? 0;

/**
 * Pads the app by the keyboard's height on Android, where the keyboard overlays the window. On iOS, screens and dialogs
 * avoid the keyboard themselves.
 */
export function KeyboardRoom({ children }: { children: ReactNode }) {
  const [covered, setCovered] = useState(0);
  useEffect(() => {
    if (runtime.os !== 'android') return;
    const subscriptions = [
      keyboard.onShow((height) => setCovered(height + navigationBarHeight)),
      keyboard.onHide(() => setCovered(0)),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, []);
  return <View style={{ flex: 1, paddingBottom: covered }}>{children}</View>;
}
