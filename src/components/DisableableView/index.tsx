import { type ActivityIndicatorProps, StyleSheet, TouchableWithoutFeedback, View, type ViewProps } from 'react-native';
import { ActivityIndicator } from '#/components/ActivityIndicator';

export type DisableableViewProps = ViewProps & {
  disabled?: boolean;
  /** Dims the content and shows a spinner; the content still receives touches. */
  loading?: boolean;
  /** Called on a tap while disabled. */
  onPress?: () => void;
  activityIndicatorProps?: ActivityIndicatorProps;
};

type Press = { nativeEvent: { key?: string }; preventDefault: () => void; stopPropagation: () => void };

/** `pointerEvents` does not stop keyboard and screen reader activation, so capture those too. */
function blockActivation(onPress?: () => void) {
  const block = (event: Press) => {
    event.stopPropagation();
    onPress?.();
  };
  return {
    onClickCapture: block,
    onKeyDownCapture(event: Press) {
      if (event.nativeEvent.key !== 'Enter' && event.nativeEvent.key !== ' ') return;
      event.preventDefault();
      block(event);
    },
  };
}

const TouchableOverlay = (props: ViewProps) => <View {...props} style={StyleSheet.absoluteFill} />;

/** The tap overlay and the spinner are siblings of the content and fill its parent. */
export function DisableableView({
  disabled = false,
  loading = false,
  onPress,
  activityIndicatorProps,
  style,
  ...rest
}: DisableableViewProps) {
  return (
    <>
      <View
        {...rest}
        {...(disabled && blockActivation(onPress))}
        pointerEvents={disabled ? 'none' : 'auto'}
        aria-disabled={disabled || undefined}
        // Otherwise a change would detach the content's native views for a moment, and close a field's keyboard.
        collapsable={false}
        style={[style, { opacity: disabled || loading ? 0.38 : 1 }]}
      />
      {disabled && onPress && (
        <TouchableWithoutFeedback accessible={false} focusable={false} onPress={onPress}>
          <TouchableOverlay />
        </TouchableWithoutFeedback>
      )}
      {loading && (
        <ActivityIndicator {...activityIndicatorProps} pointerEvents="none" style={StyleSheet.absoluteFill} />
      )}
    </>
  );
}
