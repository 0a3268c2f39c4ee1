import type { Language } from '#/core/config/looks';
import type { English } from '#/i18n/tables/en';
import type { Some } from '#/i18n/tables/types';

export type Table = Some<English>;

/** Loaded on demand; each is a separate web chunk. */
const tables: Record<Language | 'da-x-grovant', () => Promise<Table>> = {
  en: async () => (await import('#/i18n/tables/en')).en,
  nb: async () => (await import('#/i18n/tables/nb')).nb,
  sv: async () => (await import('#/i18n/tables/sv')).sv,
  da: async () => (await import('#/i18n/tables/da')).da,
  'da-x-grovant': async () => (await import('#/i18n/tables/da-x-grovant')).daXGrovant,
  de: async () => (await import('#/i18n/tables/de')).de,
  fr: async () => (await import('#/i18n/tables/fr')).fr,
  es: async () => (await import('#/i18n/tables/es')).es,
};
type Tag = keyof typeof tables;

/** These tables are complete and need no fallback. */
const complete: readonly Tag[] = ['en', 'nb'];

/** The tables in which a text is looked up, in this order: the edition's own, the language's, English. */
export function tagsFor(language: string, edition: string): Tag[] {
  const known = [`${language}-x-${edition}`, language, 'en'].filter((tag): tag is Tag => Object.hasOwn(tables, tag));
  const last = known.findIndex((tag) => complete.includes(tag));
  return known.slice(0, last + 1);
}

export const load = (tags: readonly Tag[]) => Promise.all(tags.map((tag) => tables[tag]()));
