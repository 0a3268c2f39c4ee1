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
        pointerEvents={disabled ? 'none' : 'auto'}
        aria-disabled={disabled || undefined}
        aria-busy={loading || undefined}
        style={[style, { opacity: disabled || loading ? 0.38 : 1 }]}
      />
      {disabled && onPress && (
        <TouchableWithoutFeedback onPress={onPress}>
          <TouchableOverlay />
        </TouchableWithoutFeedback>
      )}
      {loading && (
        <ActivityIndicator {...activityIndicatorProps} pointerEvents="none" style={StyleSheet.absoluteFill} />
      )}
    </>
  );
}
