import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Street, streets } from '#/assets/brand/Street';
import { Colors, Metrics } from '#/components/theme';
import { useBottomTabsHeight } from '#/components/theme/useBottomTabsHeight';
import { EditionConfig } from '#/core/config';

const tones = streets[EditionConfig.env];

/** The edition's picture or plain colour. The picture spans the whole display, also under the app bar and the tabs. */
export function Background({ children }: { children: ReactNode }) {
  const tabsHeight = useBottomTabsHeight();
  return (
    <View style={styles.plain}>
      {tones && (
        <View aria-hidden style={[styles.picture, { bottom: -tabsHeight }]}>
          <Street {...tones} />
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  plain: { flex: 1, overflow: 'hidden', backgroundColor: Colors.dashboardBackgroundColor },
  picture: { position: 'absolute', left: 0, right: 0, height: Metrics.screenHeight },
});
