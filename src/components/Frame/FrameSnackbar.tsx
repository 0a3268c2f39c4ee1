import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { Snackbar } from 'react-native-paper';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';

export type SnackbarProps = Partial<Omit<ComponentProps<typeof Snackbar>, 'visible' | 'onDismiss' | 'children'>>;
type FrameSnackbarProps = {
  /** What there is to say; nothing or an empty text when there is nothing. */
  message: ReactNode;
  onDismiss?: () => void;
  /** How high it stands above the lower edge. */
  bottomOffset: number;
  /** A new message shows even when the one before was closed and is still there. */
  eachMessage: boolean;
  testID: string;
  settings?: SnackbarProps;
};

const isEmpty = (message: ReactNode) =>
  message === undefined || message === null || message === false || message === '';

/** Tells what changes. What was there when the screen opened stays unsaid. */
export function FrameSnackbar({ message, onDismiss, bottomOffset, eachMessage, testID, settings }: FrameSnackbarProps) {
  const [told, setTold] = useState({ message, text: message, visible: false, turn: 0 });
  if (message !== told.message) {
    const opens = !isEmpty(message) && (eachMessage || isEmpty(told.message));
    setTold({
      message,
      // The old words stay while the bar fades away.
      text: isEmpty(message) ? told.text : message,
      visible: !isEmpty(message) && (opens || told.visible),
      // Another text gets the whole time to be read.
      turn: typeof message === 'string' && message !== '' ? told.turn + 1 : told.turn,
    });
  }
  const { text, visible, turn } = told;
  useEffect(() => {
    if (visible && typeof text === 'string') AccessibilityInfo.announceForAccessibility(text);
  }, [visible, text]);
  return (
    <Snackbar
      key={turn}
      accessible
      accessibilityLabel="Snackbar"
      role="alert"
      testID={testID}
      wrapperStyle={bottomOffset > 0 ? { paddingBottom: 0 } : undefined}
      {...settings}
      visible={visible}
      onDismiss={() => {
        setTold({ ...told, visible: false });
        onDismiss?.();
      }}
      style={[settings?.style, { marginBottom: bottomOffset || Metrics.smallMargin }]}
    >
      {typeof text === 'string' ? <Typography style={{ color: '#fff', lineHeight: 20 }}>{text}</Typography> : text}
    </Snackbar>
  );
}
