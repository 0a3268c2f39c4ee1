import { type ActivityIndicatorProps, ActivityIndicator as PhoneIndicator } from 'react-native';
import { Colors } from '#/components/theme/colors';
import { page } from '#/platform/page';

const colour = page.os === 'android' ? Colors.primary : '#999999';

export const ActivityIndicator = (props: ActivityIndicatorProps) => <PhoneIndicator color={colour} {...props} />;
