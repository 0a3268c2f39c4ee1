/**
 * Free fonts that stand in for those that a brand must license, by the licensed font's name. Once `typefaces.ts` has
 * the licensed files, delete the row: iOS would go on looking for the substitute.
 */
export const substitutes: Record<string, string | undefined> = {
  Gilroy: 'Figtree',
  Futura: 'Jost',
  'Stabil Grotesk': 'Hanken Grotesk',
};
