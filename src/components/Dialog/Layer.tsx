import { createContext, memo, type ReactNode, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DoubleTapGuard, dialogClosed } from '#/components/DoubleTapGuard';
import { Portal } from '#/components/Portal';
import { useTexts } from '#/core/i18n';
import { onBackButton } from '#/platform/backButton';
import { holdFocus } from '#/platform/focus';
import { AboveKeyboard } from '#/platform/keyboardViews';

export type LayerProps = {
  /** False during the fade-out: the layer ignores touches and its children stop re-rendering. */
  shown: boolean;
  /** From 0 to 1. */
  progress: Animated.Value;
  /** Backdrop opacity, from 0 to 1. */
  dim: number;
  /** Cover only the enclosing screen, not the whole app. */
  inScreen?: boolean;
  /** Called on a tap on the backdrop. */
  onBackdropPress?: () => void;
  /** Escape, the back button and the screen reader's gesture. */
  onClose?: () => void;
  /** Exposes the backdrop to screen readers as a close button, for content that has none. */
  backdropCloses?: boolean;
  label?: string;
  testID?: string;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** True below a dialog that lies above all others, whichever opens last. */
export const CoveredLayers = createContext(false);

const FrozenWhileHidden = memo(
  ({ children }: Pick<LayerProps, 'shown' | 'children'>) => children,
  (_, { shown }) => !shown,
);

function Content({
  shown,
  progress,
  dim,
  inScreen = false,
  onBackdropPress,
  onClose,
  backdropCloses = false,
  label,
  testID,
  contentStyle,
  children,
}: LayerProps) {
  const t = useTexts();
  const { top, bottom } = useSafeAreaInsets();
  const box = useRef<View>(null);
  const content = useRef<View>(null);
  const close = useEffectEvent(() => onClose?.());
  const labelNow = useEffectEvent(() => label);
  // A layer that opens while covered waits with taking the focus and the back button.
  const covered = useContext(CoveredLayers);
  const [active, setActive] = useState(false);
  const [belowAnother, setBelowAnother] = useState(false);
  const unreachable = covered || belowAnother;
  if (active ? !shown : shown && !covered) setActive(shown);
  useEffect(() => {
    if (!active || !box.current || !content.current) return;
    const releaseFocus = holdFocus(box.current, content.current, {
      besideOnly: inScreen,
      onEscape: () => close(),
      label: () => labelNow(),
      onCover: setBelowAnother,
    });
    // An in-screen layer leaves the back button to the navigator.
    const unsubscribe = inScreen
      ? undefined
      : onBackButton(() => {
          close();
          return true;
        });
    return () => {
      unsubscribe?.();
      releaseFocus();
      if (!inScreen) dialogClosed();
    };
  }, [active, inScreen]);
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
      importantForAccessibility={unreachable ? 'no-hide-descendants' : 'auto'}
      accessibilityElementsHidden={unreachable}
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
        aria-hidden={!backdropCloses}
        // A screen reader would touch the middle, where the content is. With these it activates the backdrop itself: iOS
        // by the handler, Android because the backdrop can take the focus.
        onAccessibilityTap={onBackdropPress}
        tabIndex={backdropCloses ? 0 : -1}
        disabled={!onBackdropPress}
        onPress={onBackdropPress}
        style={[StyleSheet.absoluteFill, styles.beside]}
      />
      <AboveKeyboard
        ref={content}
        collapsable={false}
        pointerEvents="box-none"
        // Margins, because AboveKeyboard overrides the bottom padding.
        style={[styles.content, !inScreen && { marginTop: top, marginBottom: bottom }, contentStyle]}
      >
        <FrozenWhileHidden shown={shown}>{children}</FrozenWhileHidden>
      </AboveKeyboard>
      {shown && <DoubleTapGuard />}
    </View>
  );
}

/** Overlay for a screen or the whole app. Traps the focus and restores it on closing. */
export const Layer = (props: LayerProps) =>
  props.inScreen ? (
    <Content {...props} />
  ) : (
    <Portal>
      <Content {...props} />
    </Portal>
  );

const styles = StyleSheet.create({
  // Below the header, which stays usable.
  layer: { zIndex: 1, outlineStyle: 'solid', outlineWidth: 0 },
  beside: { cursor: 'auto' },
  content: { flex: 1, justifyContent: 'center' },
});
