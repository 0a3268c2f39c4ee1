import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { AccessibilityInfo, Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '#/components/Button';
import { usePresence } from '#/components/motion';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';

export type SnackbarProps = {
  /** Milliseconds until it goes by itself. */
  duration?: number;
  /** Closes it, too. */
  action?: { label: string; onPress?: () => void };
  style?: StyleProp<ViewStyle>;
};
type FrameSnackbarProps = SnackbarProps & {
  /** What there is to say; nothing or an empty text when there is nothing. */
  message: ReactNode;
  onDismiss?: () => void;
  /** How high it stands above the lower edge. */
  bottomOffset: number;
  /** A new message shows even when the one before was closed and is still there. */
  eachMessage: boolean;
  testID: string;
};

const isEmpty = (message: ReactNode) =>
  message === undefined || message === null || message === false || message === '';

/** Tells what changes. What was there when the screen opened stays unsaid. */
export function FrameSnackbar({
  message,
  onDismiss,
  bottomOffset,
  eachMessage,
  testID,
  duration = 7000,
  action,
  style,
}: FrameSnackbarProps) {
  const [told, setTold] = useState({ message, text: message, visible: false });
  if (message !== told.message) {
    const opens = !isEmpty(message) && (eachMessage || isEmpty(told.message));
    setTold({
      message,
      // The old words stay while the bar fades away.
      text: isEmpty(message) ? told.text : message,
      visible: !isEmpty(message) && (opens || told.visible),
    });
  }
  const { text, visible } = told;
  const { present, progress } = usePresence(visible);
  const dismiss = () => {
    setTold({ ...told, visible: false });
    onDismiss?.();
  };
  const timeIsUp = useEffectEvent(dismiss);
  // Each text gets the whole time to be read; a picture may be a new one at every drawing.
  const words = typeof text === 'string' ? text : '';
  useEffect(() => {
    if (!visible) return;
    if (words) AccessibilityInfo.announceForAccessibility(words);
    const timer = setTimeout(() => timeIsUp(), duration);
    return () => clearTimeout(timer);
  }, [visible, words, duration]);
  if (!present) return null;
  return (
    <Animated.View
      accessible={!action}
      accessibilityLabel="Snackbar"
      role="alert"
      testID={testID}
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
    left: Metrics.smallMargin,
    right: Metrics.smallMargin,
    maxWidth: 600,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: Metrics.smallMargin,
    borderRadius: Metrics.roundness,
    backgroundColor: '#323232',
    boxShadow: '0 3px 6px rgba(0,0,0,0.28)',
  },
  content: { flex: 1, marginLeft: Metrics.baseMargin, marginRight: Metrics.smallMargin, marginVertical: 14 },
  text: { color: '#fff', lineHeight: 20 },
});
