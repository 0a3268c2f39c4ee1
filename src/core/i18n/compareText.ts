const collators = new Map<string, Intl.Collator>();

/**
 * Comparator for the alphabetical order of a language. Use it instead of `localeCompare`, which on Hermes builds a
 * collator per call and is about 1,000 times slower.
 */
export function compareText(language: string) {
  const collator = collators.get(language) ?? new Intl.Collator(language);
  collators.set(language, collator);
  return collator.compare;
}
