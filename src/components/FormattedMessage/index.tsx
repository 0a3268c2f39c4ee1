import { type TextKey, useTexts } from '#/core/i18n';

/** A text of the tables as bare text, to be placed inside a text component. */
export function FormattedMessage({ label }: { label: TextKey }) {
  const t = useTexts();
  return <>{t(label)}</>;
}
