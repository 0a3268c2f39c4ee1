import { EditionConfig } from '#/core/config';

/** A style sheet takes no word that begins with a digit for a name. */
export const typefaceName = EditionConfig.fontFamily?.replaceAll(/ (?=\d)/g, '');
