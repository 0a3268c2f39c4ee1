import { EditionConfig } from '#/core/config';
import { runtime } from '#/platform/runtime';

/**
 * Free typefaces in the place of those that a brand has to license. An iPhone knows a typeface by the name inside its
 * files; elsewhere it goes by the name it is loaded under.
 */
const insideFiles: Record<string, string | undefined> = {
  Gilroy: 'Figtree',
  Futura: 'Jost',
  'Stabil Grotesk': 'Hanken Grotesk',
  Muli: 'Mulish',
};

const { fontFamily } = EditionConfig;

/** The edition's typeface, as styles name it on this phone; none where text has the phone's own. */
export const typefaceName = fontFamily && runtime.os === 'ios' ? (insideFiles[fontFamily] ?? fontFamily) : fontFamily;
