// Single flags, so that the sign-in screen does not load those of all countries.
import DE from 'country-flag-icons/string/3x2/DE';
import DK from 'country-flag-icons/string/3x2/DK';
import ES from 'country-flag-icons/string/3x2/ES';
import FR from 'country-flag-icons/string/3x2/FR';
import GB from 'country-flag-icons/string/3x2/GB';
import NO from 'country-flag-icons/string/3x2/NO';
import SE from 'country-flag-icons/string/3x2/SE';
import { EditionConfig } from '#/core/config';

/** The edition's languages, by their own names and in this order. `flag` is SVG markup. */
export const loginLanguageOptions = [
  { value: 'en', label: 'English', flag: GB },
  { value: 'nb', label: 'Norsk Bokmål', flag: NO },
  { value: 'sv', label: 'Svenska', flag: SE },
  { value: 'fr', label: 'Français', flag: FR },
  { value: 'es', label: 'Español', flag: ES },
  { value: 'da', label: 'Dansk', flag: DK },
  { value: 'de', label: 'Deutsch', flag: DE },
].filter(({ value }) => EditionConfig.languages.includes(value));
