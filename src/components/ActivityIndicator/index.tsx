import { type ActivityIndicatorProps, ActivityIndicator as PhoneIndicator } from 'react-native';
import { primaryMark } from '#/components/theme/marks';
import { useTexts } from '#/core/i18n';
import { runtime } from '#/platform/runtime';

const colour = runtime.os === 'android' ? primaryMark : '#999999';

export function ActivityIndicator(props: ActivityIndicatorProps) {
  const t = useTexts();
  return <PhoneIndicator color={colour} accessibilityLabel={t('loading')} {...props} />;
}
