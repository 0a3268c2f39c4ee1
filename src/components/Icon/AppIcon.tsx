import createIconSet from '@expo/vector-icons/createIconSet';
import font from '#/assets/icons/AppIcons.ttf';
import { type GlyphName, IconFontGlyphTable } from './glyphs';

const codePoints = Object.fromEntries(
  Object.entries(IconFontGlyphTable).map(([name, { code }]) => [name, code]),
) as Record<GlyphName, number>;

/** One pictogram of the app's own icon font, by name. */
export const FontelloIcon = createIconSet(codePoints, 'AppIcons', font);
