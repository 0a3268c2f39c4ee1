import type { ReactElement, ReactNode } from 'react';
import {
  type LayoutChangeEvent,
  type RefreshControlProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { BaseSpacer } from '#/components/Spacer';
import { Metrics } from '#/components/theme/metrics';
import { FormScrollView } from '#/platform/keyboardViews';
import { runtime } from '#/platform/runtime';

export type BodyProps = {
  children?: ReactNode;
  /** From edge to edge, without the space above and below. */
  noPadding?: boolean;
  refreshControl?: ReactElement<RefreshControlProps>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  _scrollableContent?: boolean;
  _fixedHeader?: boolean;
  /** The display's bottom inset, when no footer or tab bar lies below the body. */
  _bottomInset?: number;
  _onContainerLayout?: (event: LayoutChangeEvent) => void;
  _onContentLayout?: (event: LayoutChangeEvent) => void;
};

/** Fills the space between header and footer; scrolls only when the content overflows. */
export function Body({
  children,
  noPadding = false,
  refreshControl,
  contentContainerStyle,
  _scrollableContent = false,
  _fixedHeader = false,
  _bottomInset = 0,
  _onContainerLayout,
  _onContentLayout,
}: BodyProps) {
  const scrolls = _scrollableContent || refreshControl !== undefined;
  return (
    <FormScrollView
      scrollEnabled={scrolls}
      refreshControl={refreshControl}
      onLayout={_onContainerLayout}
      keyboardShouldPersistTaps={runtime.os === 'ios' ? 'handled' : 'never'}
      scrollIndicatorInsets={{ top: 1, bottom: 1 }}
      style={styles.body}
      contentContainerStyle={[!noPadding && styles.padding, contentContainerStyle]}
    >
      <View onLayout={_onContentLayout} style={{ paddingBottom: _bottomInset }}>
        {!noPadding && (_fixedHeader || scrolls) && <BaseSpacer />}
        {children}
        {!noPadding && scrolls && <BaseSpacer />}
      </View>
    </FormScrollView>
  );
}
Body.displayName = 'Body';

const styles = StyleSheet.create({ body: { flex: 1 }, padding: { paddingHorizontal: Metrics.baseMargin } });
