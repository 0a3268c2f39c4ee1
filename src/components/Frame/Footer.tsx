import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Divider } from '#/components/Divider';
import { Metrics } from '#/components/theme/metrics';
import { runtime } from '#/platform/runtime';

export type FooterProps = Pick<ViewProps, 'children' | 'onLayout'> & {
  style?: StyleProp<ViewStyle>;
  /** By default the divider shows only when the body scrolls. */
  alwaysShowDivider?: boolean;
  _scrollableContent?: boolean;
  _toLowerEdge?: boolean;
  /** Height kept free for the snackbar. */
  _roomAbove?: number;
};

export function Footer({
  children,
  style,
  onLayout,
  alwaysShowDivider = false,
  _scrollableContent,
  _toLowerEdge = false,
  _roomAbove = 0,
}: FooterProps) {
  const { bottom } = useSafeAreaInsets();
  // The iOS bottom inset already includes spacing; Android's navigation bar does not.
  const paddingBottom =
    runtime.os === 'android' ? Metrics.baseMargin + (_toLowerEdge ? bottom : 0) : bottom || Metrics.baseMargin;
  return (
    <>
      {_roomAbove > 0 && <View style={{ height: _roomAbove }} />}
      {(alwaysShowDivider || _scrollableContent) && <Divider />}
      <View onLayout={onLayout} style={[styles.footer, { paddingBottom }, style]}>
        {children}
      </View>
    </>
  );
}
Footer.displayName = 'Footer';

const styles = StyleSheet.create({ footer: { padding: Metrics.baseMargin } });
