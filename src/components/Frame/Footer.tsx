import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { Divider } from 'react-native-paper';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Metrics } from '#/components/theme/metrics';

export type FooterProps = Pick<ViewProps, 'children' | 'onLayout'> & {
  style?: StyleProp<ViewStyle>;
  /** Not only while the body scrolls. */
  alwaysShowDivider?: boolean;
  _scrollableContent?: boolean;
};

export function Footer({ children, style, onLayout, alwaysShowDivider = false, _scrollableContent }: FooterProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      {(alwaysShowDivider || _scrollableContent) && <Divider />}
      <View onLayout={onLayout} style={[styles.footer, bottom > 0 && { paddingBottom: bottom }, style]}>
        {children}
      </View>
    </>
  );
}
Footer.displayName = 'Footer';

const styles = StyleSheet.create({ footer: { padding: Metrics.baseMargin } });
