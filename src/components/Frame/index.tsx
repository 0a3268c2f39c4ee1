import { type ReactNode, useEffect, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useActionButtonRoom } from '#/components/ActionButton/useActionButton';
import { LoaderOverlay } from '#/components/LoaderOverlay';
import { Metrics } from '#/components/theme/metrics';
import { keyboard } from '#/platform/keyboard';
import { runtime } from '#/platform/runtime';
import { FallbackSnackbar } from './FallbackSnackbar';
import { FrameSnackbar, type SnackbarProps } from './FrameSnackbar';
import { showsPart, withParts } from './parts';

export type FrameProps = {
  /** Header, body and footer as direct children, and whatever else the screen has. */
  children?: ReactNode;
  /** The snackbar's message. */
  snackbar?: ReactNode;
  /** From `useSnackbar`; changes with each message, even a repeated one. Without it the frame has a fallback snackbar. */
  snackbarKey?: number;
  /** Called when the snackbar is dismissed. */
  onSnackbarDismiss?: () => void;
  /** Moves the content above the footer out of the snackbar's way: for a screen with a control that repairs the failure. */
  clearsSnackbar?: boolean;
  /** Shows the loading overlay. */
  loading?: boolean;
  /** Shows the "sending to gateway" overlay. Takes precedence over `loading`. */
  gatewayPending?: boolean;
};

/** The differences between `FullScreen` and `FrontLayer`. */
type FrameKind = {
  snackbarId: string;
  eachMessage: boolean;
  /** The body always has padding below the header. */
  fixedHeader: boolean;
  /** On iOS the body scrolls while the keyboard is open, even if its content fits. */
  scrollsForKeyboard: boolean;
  /** The frame reaches the bottom of the display, with no tab bar below it. */
  toLowerEdge: boolean;
};

function useKeyboardUp(watched: boolean) {
  const [up, setUp] = useState(false);
  useEffect(() => {
    if (!watched) return;
    const subscriptions = [keyboard.onShow(() => setUp(true)), keyboard.onHide(() => setUp(false))];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [watched]);
  return up;
}

/** Base of `FullScreen` and `FrontLayer`: lays out header, body and footer, the snackbar and the loading overlay. */
export function Frame({
  kind: { snackbarId, eachMessage, fixedHeader, scrollsForKeyboard, toLowerEdge },
  style,
  children,
  snackbar,
  snackbarKey,
  onSnackbarDismiss,
  snackbarProps,
  clearsSnackbar = false,
  loading = false,
  gatewayPending = false,
}: FrameProps & { kind: FrameKind; style?: StyleProp<ViewStyle>; snackbarProps?: SnackbarProps }) {
  const [heights, setHeights] = useState({ area: 0, content: 0, footer: 0, snackbar: 0 });
  const measure =
    (part: keyof typeof heights) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setHeights((before) => ({ ...before, [part]: layout.height }));
  const overflows = heights.area > 0 && heights.content > heights.area;
  const { bottom } = useSafeAreaInsets();
  const actionButtonRoom = useActionButtonRoom();
  const fabRoom = showsPart(children, 'FAB') ? Metrics.FAB.large + Metrics.baseMargin : 0;
  const keyboardUp = useKeyboardUp(scrollsForKeyboard && runtime.os === 'ios');
  const bottomOffset = heights.footer || Metrics.smallMargin + (toLowerEdge ? bottom + fabRoom : actionButtonRoom);
  return (
    <View style={style}>
      {withParts(children, {
        Header: () => ({ _scrollableContent: overflows }),
        Body: () => ({
          _scrollableContent: overflows || keyboardUp,
          _fixedHeader: fixedHeader,
          _bottomInset: toLowerEdge && !showsPart(children, 'Footer') ? bottom : 0,
          _onContainerLayout: measure('area'),
          _onContentLayout: measure('content'),
        }),
        Footer: () => ({
          _scrollableContent: overflows,
          _toLowerEdge: toLowerEdge,
          _roomAbove: clearsSnackbar && snackbar ? heights.snackbar : 0,
          onLayout: measure('footer'),
        }),
      })}
      <FrameSnackbar
        {...snackbarProps}
        onLayout={clearsSnackbar ? measure('snackbar') : undefined}
        message={snackbar}
        messageKey={snackbarKey}
        onDismiss={onSnackbarDismiss}
        bottomOffset={bottomOffset}
        eachMessage={eachMessage}
        testID={snackbarId}
      />
      {snackbarKey === undefined && <FallbackSnackbar bottomOffset={bottomOffset} testID={snackbarId} />}
      <LoaderOverlay mode={gatewayPending ? 'gateway-pending' : loading ? 'default' : 'hidden'} />
    </View>
  );
}
