import { type ReactNode, useEffect, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoaderOverlay } from '#/components/LoaderOverlay';
import { Metrics } from '#/components/theme/metrics';
import { keyboard } from '#/platform/keyboard';
import { runtime } from '#/platform/runtime';
import { FrameSnackbar, type SnackbarProps } from './FrameSnackbar';
import { withParts } from './parts';

export type FrameProps = {
  /** Header, body and footer as direct children, and whatever else the screen has. */
  children?: ReactNode;
  /** The message to tell, as a rule from `useSnackbarMessage`. */
  snackbar?: ReactNode;
  /** Called once it is gone. */
  onSnackbarDismiss?: () => void;
  /** The screen waits. */
  loading?: boolean;
  /** It waits for the gateway, which counts for more. */
  gatewayPending?: boolean;
};

/** Where the two kinds of frames differ. */
type FrameKind = {
  snackbarId: string;
  eachMessage: boolean;
  /** Its header stands apart from the body, which keeps its distance. */
  fixedHeader: boolean;
  /** On iPhones the body scrolls while the keyboard is up, however short it is. */
  scrollsForKeyboard: boolean;
  /** It reaches the display's lower edge; beneath the others stand the tabs. */
  toLowerEdge: boolean;
};

function useKeyboardUp(watched: boolean) {
  const [up, setUp] = useState(false);
  useEffect(() => {
    if (!watched) return;
    const leave = [keyboard.onShow(() => setUp(true)), keyboard.onHide(() => setUp(false))];
    return () => {
      for (const off of leave) off();
    };
  }, [watched]);
  return up;
}

/** What the frames of all screens have in common: the parts in their order, a message, and the sign of waiting. */
export function Frame({
  kind: { snackbarId, eachMessage, fixedHeader, scrollsForKeyboard, toLowerEdge },
  style,
  children,
  snackbar,
  onSnackbarDismiss,
  snackbarProps,
  loading = false,
  gatewayPending = false,
}: FrameProps & { kind: FrameKind; style?: StyleProp<ViewStyle>; snackbarProps?: SnackbarProps }) {
  const [heights, setHeights] = useState({ area: 0, content: 0, footer: 0 });
  const measure =
    (part: keyof typeof heights) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setHeights((before) => ({ ...before, [part]: layout.height }));
  const overflows = heights.area > 0 && heights.content > heights.area;
  const { bottom } = useSafeAreaInsets();
  const keyboardUp = useKeyboardUp(scrollsForKeyboard && runtime.os === 'ios');
  return (
    <View style={style}>
      {withParts(children, {
        Header: () => ({ _scrollableContent: overflows }),
        Body: () => ({
          _scrollableContent: overflows || keyboardUp,
          _fixedHeader: fixedHeader,
          _onContainerLayout: measure('area'),
          _onContentLayout: measure('content'),
        }),
        Footer: () => ({ _scrollableContent: overflows, _toLowerEdge: toLowerEdge, onLayout: measure('footer') }),
      })}
      <FrameSnackbar
        {...snackbarProps}
        message={snackbar}
        onDismiss={onSnackbarDismiss}
        bottomOffset={heights.footer || Metrics.smallMargin + (toLowerEdge ? bottom : 0)}
        eachMessage={eachMessage}
        testID={snackbarId}
      />
      <LoaderOverlay mode={gatewayPending ? 'gateway-pending' : loading ? 'default' : 'hidden'} />
    </View>
  );
}
