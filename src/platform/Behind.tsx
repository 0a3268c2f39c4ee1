import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { cover } from './focus';

/** Wraps the app and hides it from screen readers while a dialog is open. */
export function Behind({ children }: { children: ReactNode }) {
  const covered = useSyncExternalStore(cover.onChange, cover.isThere);
  return (
    <View
      // Without `collapsable`, this view would exist only while a dialog is open, and each dialog would detach every
      // screen from the window: a focused input loses the keyboard, and a camera its picture.
      collapsable={false}
      style={styles.fill}
      importantForAccessibility={covered ? 'no-hide-descendants' : 'auto'}
      // A modal view makes VoiceOver ignore its siblings only, and each dialog has a parent of its own.
      accessibilityElementsHidden={covered}
    >
      {children}
    </View>
  );
}
const styles = StyleSheet.create({ fill: { flex: 1 } });
