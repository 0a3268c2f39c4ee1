import { type ActivityIndicatorProps, ActivityIndicator as PhoneIndicator } from 'react-native';
import { Colors } from '#/components/theme/colors';
import { runtime } from '#/platform/runtime';

const colour = runtime.os === 'android' ? Colors.primary : '#999999';

export const ActivityIndicator = (props: ActivityIndicatorProps) => <PhoneIndicator color={colour} {...props} />;
