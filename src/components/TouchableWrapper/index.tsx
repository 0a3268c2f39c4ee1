import type { ComponentProps } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { runtime } from '#/platform/runtime';

/** Platform touch feedback: opacity on iOS, a ripple on Android. */
export function TouchableWrapper(props: TouchableOpacityProps) {
  if (runtime.os === 'ios') return <TouchableOpacity {...props} />;
  return <TouchableRipple {...(props as ComponentProps<typeof TouchableRipple>)} disabled={props.disabled ?? false} />;
}
