import type { ComponentProps } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { runtime } from '#/platform/runtime';

/** The phone's usual answer to a touch: iPhones fade what is pressed, Android lets a ripple run over it. */
export function TouchableWrapper(props: TouchableOpacityProps) {
  if (runtime.os === 'ios') return <TouchableOpacity {...props} />;
  return <TouchableRipple {...(props as ComponentProps<typeof TouchableRipple>)} disabled={props.disabled ?? false} />;
}
