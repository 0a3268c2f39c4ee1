import { FullScreen } from '#/components/FullScreen';
import { PlaceholderText } from '#/components/PlaceholderText';
import { useTexts } from '#/core/i18n';

/** The "Advanced" tab of a lock that has no settings of its own. */
export function PlaceholderScreen() {
  const t = useTexts();
  return (
    <FullScreen>
      <FullScreen.Body>
        <PlaceholderText>{t('screens.deviceDetails.doorLock.settings.advancedSettingsPlaceholder')}</PlaceholderText>
      </FullScreen.Body>
    </FullScreen>
  );
}
