import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { typefaceName } from '#/components/theme/typefaceName';
import { EditionConfig } from '#/core/config';
import { runtime } from '#/platform/runtime';

type Weight = TextStyle['fontWeight'];

/** Typefaces have two faces for text; this tells which one a weight means. */
export function normalizeFontWeightValue(weight: Weight): 'normal' | 'bold' {
  if (weight === 'normal' || weight === 'bold') return weight;
  return Number(weight) > 400 ? 'bold' : 'normal';
}

const faces = runtime.os === 'android' ? EditionConfig.fontWeightsMapping : undefined;

/** Lays the edition's typeface under a style, for texts that are not drawn by `Typography`. */
export function injectFontFamily(style?: StyleProp<TextStyle>): StyleProp<TextStyle> {
  if (!typefaceName) return style;
  if (!faces) return [{ fontFamily: typefaceName }, style];
  const face = faces[normalizeFontWeightValue(StyleSheet.flatten(style)?.fontWeight)];
  // The face is as bold as it should be; a weight in the style would have the phone thicken it once more.
  return [{ fontFamily: `${typefaceName}-${face}` }, style, { fontWeight: 'normal' }];
}
