import { type ActivityIndicatorProps, StyleSheet, TouchableWithoutFeedback, View, type ViewProps } from 'react-native';
import { ActivityIndicator } from '#/components/ActivityIndicator';

export type DisableableViewProps = ViewProps & {
  disabled?: boolean;
  /** Dims and shows the busy sign; what is inside still takes touches. */
  loading?: boolean;
  /** Answers a tap on the area while it is disabled. */
  onPress?: () => void;
  activityIndicatorProps?: ActivityIndicatorProps;
};

type Press = { nativeEvent: { key?: string }; preventDefault: () => void; stopPropagation: () => void };

/** Keys and the screen reader press things without touching them: in a disabled area that is no way in either. */
function refusing(onPress?: () => void) {
  const refuse = (event: Press) => {
    event.stopPropagation();
    onPress?.();
  };
  return {
    onClickCapture: refuse,
    onKeyDownCapture(event: Press) {
      if (event.nativeEvent.key !== 'Enter' && event.nativeEvent.key !== ' ') return;
      event.preventDefault();
      refuse(event);
    },
  };
}

export const TouchableOverlay = (props: ViewProps) => <View {...props} style={StyleSheet.absoluteFill} />;

/** The tap catcher and the busy sign lie beside the area, over the whole box that it stands in. */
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
        {...(disabled && refusing(onPress))}
        pointerEvents={disabled ? 'none' : 'auto'}
        aria-disabled={disabled || undefined}
        aria-busy={loading || undefined}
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
