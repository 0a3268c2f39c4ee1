import { useEffect, useSyncExternalStore } from 'react';
import type { Language } from '#/core/config/looks';
import { compareText, currentLanguage, useLanguage } from '#/core/i18n';
import { channel } from '#/platform/channel';
import { countryList } from './countryList';

type Names = { readonly [code: string]: string };
type File = { countries: { [code: string]: string | string[] } };

/** Loaded on demand; each is a separate web chunk. */
const files: Record<Language, () => Promise<File>> = {
  en: () => import('i18n-iso-countries/langs/en.json'),
  nb: () => import('i18n-iso-countries/langs/nb.json'),
  sv: () => import('i18n-iso-countries/langs/sv.json'),
  da: () => import('i18n-iso-countries/langs/da.json'),
  de: () => import('i18n-iso-countries/langs/de.json'),
  fr: () => import('i18n-iso-countries/langs/fr.json'),
  es: () => import('i18n-iso-countries/langs/es.json'),
};

const loaded = new Map<string, Names>();
const arrivals = channel();

async function read(language: Language): Promise<Names> {
  const { countries } = await files[language]();
  // Of several names the first is the official one.
  const names = Object.fromEntries(Object.entries(countries).map(([code, name]) => [code, [name].flat()[0]!]));
  // The English data lists the spelling without the accent first.
  return language === 'en' ? { ...names, CI: "Côte d'Ivoire" } : names;
}

/** Await this before reading names outside components. */
export async function loadCountryNames(language = currentLanguage().language) {
  if (loaded.has(language)) return;
  const [english, own] = await Promise.all([read('en'), read(language)]);
  loaded.set(language, { ...english, ...own });
  arrivals.emit();
}

/** The name of a country in a language, or in English, once the names are loaded. */
export const getCountryName = (code: string, language = currentLanguage().language) => loaded.get(language)?.[code];

export type CountryItem = { key: string; value: string; label: string };

const sorted = (names: Names | undefined, language: string): CountryItem[] =>
  countryList
    .map(({ country_code: code, country_name }) => ({ key: code, value: code, label: names?.[code] ?? country_name }))
    .sort((a, b) => compareText(language)(a.label, b.label));

/** The countries as a picker offers them: in the order of their names in the language. */
export const getSortedCountries = (language = currentLanguage().language) => sorted(loaded.get(language), language);

/** Re-renders when the current language's names have loaded. */
function useNames() {
  const { language } = useLanguage();
  const names = useSyncExternalStore(
    arrivals.listen,
    () => loaded.get(language),
    () => loaded.get(language),
  );
  useEffect(() => {
    // On failure the list's English names remain.
    loadCountryNames(language).catch(() => {});
  }, [language]);
  return { language, names };
}

/** Empty unless `needed`, so that a closed picker sorts nothing. */
export function useSortedCountries(needed = true) {
  const { language, names } = useNames();
  return needed ? sorted(names, language) : [];
}

export function useCountryName() {
  const { names } = useNames();
  return (code: string) => names?.[code];
}
