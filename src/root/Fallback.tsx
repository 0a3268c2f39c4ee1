import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ErrorBoundary } from '#/components/ErrorBoundary';
import { Colors } from '#/components/theme';
import { readable } from '#/components/theme/contrast';
import { useTexts } from '#/core/i18n';
import { purgePersistedSlices } from '#/core/store/persistence';
import { restart } from '#/platform/restart';
import { splash } from '#/platform/splash';

function ErrorScreen() {
  const t = useTexts();
  return (
    <View role="alert" testID="ErrorScreen" style={styles.page}>
      <Text style={styles.text}>{t('errors.defaultMessage')}</Text>
      <Pressable role="button" hitSlop={12} onPress={restart}>
        <Text style={[styles.text, styles.link]}>{t('continue')}</Text>
      </Pressable>
    </View>
  );
}

function discardState() {
  purgePersistedSlices();
  splash.hide();
}

/** The app's error boundary: discards the persisted state and offers a restart. */
export const Fallback = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary fallback={() => <ErrorScreen />} onError={discardState}>
    {children}
  </ErrorBoundary>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24, backgroundColor: '#fff' },
  text: { color: Colors.primaryText, fontSize: 16, textAlign: 'center' },
  link: { fontWeight: 'bold', color: readable(Colors.primary) },
});
