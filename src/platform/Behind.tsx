import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { cover } from './focus';

/** Wraps the app and hides it from Android's screen reader while a dialog is open. */
export function Behind({ children }: { children: ReactNode }) {
  const covered = useSyncExternalStore(cover.onChange, cover.isThere);
  return (
    <View style={styles.fill} importantForAccessibility={covered ? 'no-hide-descendants' : 'auto'}>
      {children}
    </View>
  );
}
const styles = StyleSheet.create({ fill: { flex: 1 } });
