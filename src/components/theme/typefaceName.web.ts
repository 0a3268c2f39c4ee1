import { EditionConfig } from '#/core/config';

/** An unquoted CSS font name cannot have a word that starts with a digit. */
export const typefaceName = EditionConfig.fontFamily?.replaceAll(/ (?=\d)/g, '');
