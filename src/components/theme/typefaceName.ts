import { EditionConfig } from '#/core/config';
import { runtime } from '#/platform/runtime';

/**
 * Free substitutes for fonts that a brand must license. iOS finds a font by the name inside the file, other platforms
 * by the name it is loaded under.
 */
const embeddedNames: Record<string, string | undefined> = {
  Gilroy: 'Figtree',
  Futura: 'Jost',
  'Stabil Grotesk': 'Hanken Grotesk',
  Muli: 'Mulish',
};

const { fontFamily } = EditionConfig;

/** The edition's `fontFamily` on this platform; undefined for the system font. */
export const typefaceName = fontFamily && runtime.os === 'ios' ? (embeddedNames[fontFamily] ?? fontFamily) : fontFamily;
