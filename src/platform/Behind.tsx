import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { cover } from './focus';

/** The app behind its dialogs: as long as one is open, Android's screen reader stays out of here. */
export function Behind({ children }: { children: ReactNode }) {
  const covered = useSyncExternalStore(cover.onChange, cover.isThere);
  return (
    <View style={styles.fill} importantForAccessibility={covered ? 'no-hide-descendants' : 'auto'}>
      {children}
    </View>
  );
}
const styles = StyleSheet.create({ fill: { flex: 1 } });
