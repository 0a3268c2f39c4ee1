import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { typefaceName } from '#/components/theme/typefaceName';
import { EditionConfig } from '#/core/config';
import { runtime } from '#/platform/runtime';

type Weight = TextStyle['fontWeight'];

/** Maps any font weight to one of the two faces that text uses. */
function normalizeFontWeightValue(weight: Weight): 'normal' | 'bold' {
  if (weight === 'normal' || weight === 'bold') return weight;
  return Number(weight) > 400 ? 'bold' : 'normal';
}

const faces = runtime.os === 'android' ? EditionConfig.fontWeightsMapping : undefined;

/** Adds the edition's font to a style, for text that is not rendered by `Typography`. */
export function injectFontFamily(style?: StyleProp<TextStyle>): StyleProp<TextStyle> {
  if (!typefaceName) return style;
  if (!faces) return [{ fontFamily: typefaceName }, style];
  const face = faces[normalizeFontWeightValue(StyleSheet.flatten(style)?.fontWeight)];
  // The font file already has the weight; Android would add synthetic bold on top.
  return [{ fontFamily: `${typefaceName}-${face}` }, style, { fontWeight: 'normal' }];
}
