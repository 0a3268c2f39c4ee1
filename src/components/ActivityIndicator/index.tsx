import { type ActivityIndicatorProps, ActivityIndicator as PhoneIndicator } from 'react-native';
import { Colors } from '#/components/theme/colors';
import { useTexts } from '#/core/i18n';
import { runtime } from '#/platform/runtime';

const colour = runtime.os === 'android' ? Colors.primary : '#999999';

export function ActivityIndicator(props: ActivityIndicatorProps) {
  const t = useTexts();
  return <PhoneIndicator color={colour} accessibilityLabel={t('loading')} {...props} />;
}
