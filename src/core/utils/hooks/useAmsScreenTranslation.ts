import { EditionConfig } from '#/core/config';
import { type TextOptions, translator, useTexts } from '#/core/i18n';

const root = 'screens.services.ams';
const join = (...parts: (string | undefined)[]) => parts.filter(Boolean).join('.');

/** Texts of the access-management screens: an edition may have its own wording for any of them. */
export function useAmsScreenTranslation(screen?: string) {
  const t = useTexts();
  const tAmsScreen = (key: string, options?: TextOptions) => {
    const found = [join(root, EditionConfig.env, screen, key), join(root, screen, key)].find(translator.exists);
    return found ? t(found, options) : '';
  };
  return { t, tAmsScreen };
}
