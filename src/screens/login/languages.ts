// Single flags, so that the sign-in screen does not load those of all countries.
import DE from 'country-flag-icons/string/3x2/DE';
import DK from 'country-flag-icons/string/3x2/DK';
import ES from 'country-flag-icons/string/3x2/ES';
import FR from 'country-flag-icons/string/3x2/FR';
import GB from 'country-flag-icons/string/3x2/GB';
import NO from 'country-flag-icons/string/3x2/NO';
import SE from 'country-flag-icons/string/3x2/SE';
import { EditionConfig } from '#/core/config';
import type { Language } from '#/core/config/looks';

/** `flag` is SVG markup. */
const languages: Record<Language, { label: string; flag: string }> = {
  en: { label: 'English', flag: GB },
  nb: { label: 'Norsk Bokmål', flag: NO },
  sv: { label: 'Svenska', flag: SE },
  fr: { label: 'Français', flag: FR },
  es: { label: 'Español', flag: ES },
  da: { label: 'Dansk', flag: DK },
  de: { label: 'Deutsch', flag: DE },
};

/** The edition's languages, by their own names and in this order. */
export const loginLanguageOptions = Object.entries(languages)
  .map(([value, language]) => ({ value, ...language }))
  .filter(({ value }) => EditionConfig.languages.some((language) => language === value));
