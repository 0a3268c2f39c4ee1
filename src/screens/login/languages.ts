import { EditionConfig } from '#/core/config';

const names = {
  en: 'English',
  nb: 'Norsk Bokmål',
  sv: 'Svenska',
  fr: 'Français',
  es: 'Español',
  da: 'Dansk',
  de: 'Deutsch',
};

/** The edition's languages, by their own names and in this order. */
export const loginLanguageOptions = Object.entries(names)
  .map(([value, label]) => ({ label, value }))
  .filter(({ value }) => EditionConfig.languages.includes(value));
