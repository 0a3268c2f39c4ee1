import { type TextKey, useTexts } from '#/core/i18n';

/** A translated string without a wrapper, for use inside a text component. */
export function FormattedMessage({ label }: { label: TextKey }) {
  const t = useTexts();
  return <>{t(label)}</>;
}
