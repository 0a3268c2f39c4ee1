/*
 * Checks the guide tables as data, without rendering. Helpers unfold each page into its layouts
 * and plain elements; one test then looks up every text key in the English table, and the other
 * compares the pictures used with those that exist.
 */
import { expect, test } from 'vitest';
import { guidePictures } from '#/assets/guides';
import { en } from '#/i18n/tables/en';
import { catalogEntries, schemas } from '../catalog';
import type { Element, GuidePage } from './elements';
import { installationGuides } from './installationGuides';
import { pagesOf } from './pagesOf';
import { pairingInstructions } from './pairingInstructions';

/**
 * A missing part yields undefined instead of throwing, so a wrong key ends up in the list of
 * faults.
 */
const english = (key: string) =>
  key.split('.').reduce<unknown>((table, part) => (table as Record<string, unknown> | undefined)?.[part], en);

/**
 * Sections and rows are replaced by their children, at any depth.
 */
const flatten = (elements: Element[]): Element[] =>
  elements.flatMap((element) => ('children' in element ? flatten(element.children) : element));
const layoutsOf = (page: GuidePage): GuidePage[] => [page, ...(page.below ? layoutsOf(page.below) : [])];

/** Every key that a layout looks up, and whether its text must have a link. */
function textsOf({ device, guideI18nKey, page, title, elements, ...marks }: GuidePage, screenKey: string) {
  const guideKey = guideI18nKey ?? screenKey;
  // Compares with undefined because page 0 is a real number: it gives ".page0", while an
  // unnumbered guide gets no page part.
  const prefix = `devices.${schemas[device]?.i18nKey}.${guideKey}${page === undefined ? '' : `.page${page}`}`;
  const keyOf = (element: Element) => {
    if (element.kind === 'text') return element.textKey ?? `${prefix}.${element.message}`;
    if (element.kind === 'heading') return `${prefix}.heading`;
    if (element.kind === 'picture') return element.caption;
    return element.kind === 'button' ? element.label : undefined;
  };
  return [
    { key: `screens.${guideKey}.${title ?? 'subtitle'}`, linked: false },
    { key: marks.confirmationMessageI18nKey, linked: false },
    ...flatten(elements).map((element) => ({ key: keyOf(element), linked: element.kind === 'text' && !!element.link })),
  ];
}

const kinds = [
  ['pairingInstruction', pairingInstructions],
  ['installationGuide', installationGuides],
] as const;

test.each(kinds)('every %s has all of its texts, also where it serves as the other kind', (kind, table) => {
  const offered = catalogEntries().flatMap(([id, entry]) => (entry[kind] ? [pagesOf(id, kind)] : []));
  expect(offered.filter((pages) => pages.length === 0)).toEqual([]);

  // Pages can occur twice here, which does no harm. Adding the whole tables also covers guides
  // that no catalog entry offers.
  const layouts = [...offered, ...Object.values(table)].flat().flatMap(layoutsOf);
  const faulty = layouts
    .flatMap((layout) => textsOf(layout, kind))
    .filter(({ key, linked }) => {
      // An element without a key, such as a gap, counts as an empty text and passes. A key with no
      // text gives undefined and fails.
      const text = key ? english(key) : '';
      // A linked text must wrap some words in a matching pair of tags, as in "<a>manual</a>".
      return typeof text !== 'string' || (linked && !/<(\w+)>.+<\/\1>/s.test(text));
    });
  expect(faulty).toEqual([]);
});

test('the guides show every picture, and no other', () => {
  const shown = kinds
    .flatMap(([, table]) => Object.values(table).flat())
    .flatMap(layoutsOf)
    .flatMap(({ elements }) => flatten(elements))
    .flatMap((element) => (element.kind === 'picture' && typeof element.source === 'string' ? element.source : []));
  // Sets ignore order and repeats, so a picture may appear on two pages. The comparison works both
  // ways: an unused picture fails just as an unknown one does.
  expect(new Set(shown)).toEqual(new Set(Object.keys(guidePictures)));
});
