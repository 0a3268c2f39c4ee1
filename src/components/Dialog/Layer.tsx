import { memo, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Portal } from '#/components/Portal';
import { useTexts } from '#/core/i18n';
import { onBackButton } from '#/platform/backButton';
import { holdFocus } from '#/platform/focus';
import { runtime } from '#/platform/runtime';

export type LayerProps = {
  /** False while it fades away: it takes no touches any more, and draws nothing new. */
  shown: boolean;
  /** From 0 to 1. */
  progress: Animated.Value;
  /** How dark it makes what lies behind, from 0 to 1. */
  dim: number;
  /** It lies over the screen that it stands in, not over the whole app. */
  inScreen?: boolean;
  /** A tap beside what it holds. */
  onPressBeside?: () => void;
  /** Escape, the back button and the screen reader's gesture. */
  onClose?: () => void;
  /** No button inside closes it, so the screen reader finds one behind it. */
  closesBeside?: boolean;
  label?: string;
  testID?: string;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const Kept = memo(
  ({ children }: Pick<LayerProps, 'shown' | 'children'>) => children,
  (_, { shown }) => !shown,
);

function Content({
  shown,
  progress,
  dim,
  inScreen = false,
  onPressBeside,
  onClose,
  closesBeside = false,
  label,
  testID,
  contentStyle,
  children,
}: LayerProps) {
  const t = useTexts();
  const { top, bottom } = useSafeAreaInsets();
  const box = useRef<View>(null);
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => {
    if (!shown || !box.current) return;
    const letGo = holdFocus(box.current, { besideOnly: inScreen, onEscape: () => close() });
    // What covers only its screen lets the user leave it.
    const off = inScreen
      ? undefined
      : onBackButton(() => {
          close();
          return true;
        });
    return () => {
      off?.();
      letGo();
    };
  }, [shown, inScreen]);
  return (
    <View
      ref={box}
      role="dialog"
      aria-modal={!inScreen}
      aria-label={label}
      accessibilityViewIsModal={!inScreen}
      onAccessibilityEscape={onClose}
      tabIndex={-1}
      pointerEvents={shown ? 'auto' : 'none'}
      testID={testID}
      style={[StyleSheet.absoluteFill, styles.layer]}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { backgroundColor: '#000', opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0, dim] }) },
        ]}
      />
      <Pressable
        role="button"
        aria-label={t('close')}
        aria-hidden={!closesBeside}
        tabIndex={-1}
        disabled={!onPressBeside}
        onPress={onPressBeside}
        style={[StyleSheet.absoluteFill, styles.beside]}
      />
      <KeyboardAvoidingView
        behavior="padding"
        enabled={runtime.os === 'ios'}
        pointerEvents="box-none"
        // Margins, as it keeps its lower padding for the keyboard.
        style={[styles.content, !inScreen && { marginTop: top, marginBottom: bottom }, contentStyle]}
      >
        <Kept shown={shown}>{children}</Kept>
      </KeyboardAvoidingView>
    </View>
  );
}

/** What lies over a screen or over the whole app: it takes the focus, and gives it back when it goes. */
export const Layer = (props: LayerProps) =>
  props.inScreen ? (
    <Content {...props} />
  ) : (
    <Portal>
      <Content {...props} />
    </Portal>
  );

const styles = StyleSheet.create({
  // Beneath a header, which stays within reach.
  layer: { zIndex: 1, outlineStyle: 'solid', outlineWidth: 0 },
  beside: { cursor: 'auto' },
  content: { flex: 1, justifyContent: 'center' },
});
