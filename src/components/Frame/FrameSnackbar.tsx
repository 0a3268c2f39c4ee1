import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { Button } from '#/components/Button';
import { usePresence } from '#/components/motion';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { announce } from '#/platform/announce';

export type SnackbarProps = {
  /** Milliseconds until the snackbar hides. */
  duration?: number;
  /** Pressing the action also dismisses the snackbar. */
  action?: { label: string; onPress?: () => void };
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
};
type FrameSnackbarProps = SnackbarProps & {
  /** Empty when there is no message. */
  message: ReactNode;
  /** A new key restarts the timer, so that a repeated message stays for its whole duration. */
  messageKey?: number;
  onDismiss?: () => void;
  /** Distance from the bottom edge. */
  bottomOffset: number;
  onLayout?: ViewProps['onLayout'];
  /** Show a changed message even if the previous one was dismissed but never cleared. */
  eachMessage: boolean;
  testID: string;
};

const isEmpty = (message: ReactNode) =>
  message === undefined || message === null || message === false || message === '';

/** Shows `message` when it changes. A message that is present on mount is not shown. */
export function FrameSnackbar({
  message,
  messageKey,
  onDismiss,
  bottomOffset,
  eachMessage,
  testID,
  duration = 7000,
  action,
  style,
  accessibilityLabel = 'Snackbar',
  onLayout,
}: FrameSnackbarProps) {
  const [current, setCurrent] = useState({ message, text: message, visible: false });
  if (message !== current.message) {
    const opens = !isEmpty(message) && (eachMessage || isEmpty(current.message));
    setCurrent({
      message,
      // Keep the previous text during the fade-out.
      text: isEmpty(message) ? current.text : message,
      visible: !isEmpty(message) && (opens || current.visible),
    });
  }
  const { text, visible } = current;
  const { present, progress } = usePresence(visible);
  const dismiss = () => {
    setCurrent({ ...current, visible: false });
    onDismiss?.();
  };
  const onTimeout = useEffectEvent(dismiss);
  // Restart the timer for each new string, but not for elements, which change identity on every render.
  const words = typeof text === 'string' ? text : '';
  useEffect(() => {
    if (!visible) return;
    if (words) announce(words);
    const timer = setTimeout(() => onTimeout(), duration);
    return () => clearTimeout(timer);
  }, [visible, words, messageKey, duration]);
  if (!present) return null;
  return (
    <Animated.View
      accessible={!action}
      accessibilityLabel={accessibilityLabel}
      // The label replaces the message for screen readers.
      accessibilityValue={{ text: words }}
      role="alert"
      testID={testID}
      onLayout={onLayout}
      pointerEvents={visible ? 'auto' : 'none'}
      style={[styles.bar, { opacity: progress }, style, { bottom: bottomOffset }]}
    >
      <View style={styles.content}>
        {typeof text === 'string' ? <Typography style={styles.text}>{text}</Typography> : text}
      </View>
      {action && (
        <Button
          textColor="#fff"
          onPress={() => {
            action.onPress?.();
            dismiss();
          }}
        >
          {action.label}
        </Button>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    // Above the backdrop of an in-screen dialog, which would dim the message.
    zIndex: 1,
    left: Metrics.smallMargin,
    right: Metrics.smallMargin,
    maxWidth: 600,
    minHeight: 48,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignContent: 'center',
    alignItems: 'center',
    paddingRight: Metrics.smallMargin,
    borderRadius: Metrics.roundness,
    backgroundColor: '#323232',
    boxShadow: '0 3px 6px rgba(0,0,0,0.28)',
  },
  // An action that would leave the message less than `flexBasis` moves to a row of its own.
  content: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 150,
    marginLeft: Metrics.baseMargin,
    marginRight: Metrics.smallMargin,
    marginVertical: 14,
  },
  text: { color: '#fff', lineHeight: 20 },
});
