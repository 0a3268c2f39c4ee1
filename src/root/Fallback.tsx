import { Component, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Colors } from '#/components/theme';
import { createUIErrorReport } from '#/core/errors/reports';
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

/** Error boundary: reports a render error and offers a restart. */
export class Fallback extends Component<{ children: ReactNode }, { failed: boolean }> {
  state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  componentDidCatch(error: unknown, { componentStack }: { componentStack?: string | null }) {
    createUIErrorReport(error, componentStack ?? '').catch(() => {});
    purgePersistedSlices();
    splash.hide();
  }
  render() {
    return this.state.failed ? <ErrorScreen /> : this.props.children;
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24, backgroundColor: '#fff' },
  text: { color: Colors.primaryText, fontSize: 16, textAlign: 'center' },
  link: { fontWeight: 'bold', color: Colors.primary },
});
