import createIconSet from '@expo/vector-icons/createIconSet';
import type { ComponentProps } from 'react';
import font from '#/assets/icons/AppIcons.ttf';
import { type GlyphName, IconFontGlyphTable } from './glyphs';

const codePoints = Object.fromEntries(
  Object.entries(IconFontGlyphTable).map(([name, { code }]) => [name, code]),
) as Record<GlyphName, number>;

const IconSet = createIconSet(codePoints, 'AppIcons', font);

/** A glyph of the app's icon font. Hidden from screen readers unless it has a label or is pressable. */
export const FontelloIcon = (props: ComponentProps<typeof IconSet>) => (
  <IconSet aria-hidden={!(props.accessibilityLabel || props['aria-label'] || props.onPress)} {...props} />
);
