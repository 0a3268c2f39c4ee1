import { configureFonts } from 'react-native-paper';
// Deep import: the package's index would pull all of Paper into the entry bundle.
import { MD2LightTheme } from 'react-native-paper/lib/module/styles/themes/v2/LightTheme';
import { EditionConfig, Env } from '#/core/config';
import { runtime } from '#/platform/runtime';
import { Colors } from './colors';
import { Metrics } from './metrics';
import { typefaceName } from './typefaceName';

const weights = ['regular', 'medium', 'light', 'thin'] as const;

function fonts() {
  const faces = EditionConfig.fontWeightsMapping;
  if (!typefaceName || !faces) return MD2LightTheme.fonts;
  const face = (weight: (typeof weights)[number]) =>
    runtime.os === 'android'
      ? // The font file already has the weight; Android would add synthetic bold on top.
        { fontFamily: `${typefaceName}-${faces[weight]}`, fontWeight: 'normal' as const }
      : { fontFamily: typefaceName as string };
  const config = { regular: face('regular'), medium: face('medium'), light: face('light'), thin: face('thin') };
  return configureFonts({ config: { ios: config, android: config, web: config }, isV3: false });
}

const neutralAccent = ([Env.VARNIK, Env.PELMORA, Env.QV] as Env[]).includes(EditionConfig.env);

/** Theme for React Native Paper. */
export const PaperTheme = {
  ...MD2LightTheme,
  roundness: Metrics.roundness,
  colors: {
    ...MD2LightTheme.colors,
    primary: Colors.primary,
    accent: neutralAccent ? Colors.secondary : Colors.accent,
    text: Colors.primaryText,
    placeholder: Colors.hintText,
    skipButton: neutralAccent ? '#C6C3C3' : Colors.primary,
  },
  fonts: fonts(),
};
