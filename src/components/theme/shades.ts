import { channels, withAlpha } from './contrast';

/** The colour with more light: its lightness grows by the share, up to white. */
export function lighten(colour: string, share: number) {
  const [red, green, blue, alpha] = channels(colour);
  const [low, high] = [Math.min(red, green, blue), Math.max(red, green, blue)];
  const lightness = (low + high) / 510;
  const lighter = Math.min(1, lightness * (1 + share));
  // Hue and saturation stay, so that every channel keeps its place between the lowest and the highest.
  const spread = (at: number) => 1 - Math.abs(2 * at - 1);
  const stretch = spread(lightness) ? spread(lighter) / spread(lightness) : 0;
  const middle = (low + high) / 2;
  const [r, g, b] = [red, green, blue].map((value) => Math.round(lighter * 255 + (value - middle) * stretch));
  return `rgba(${r},${g},${b},${alpha})`;
}

/** The colour, less transparent by the share. */
export const opaquer = (colour: string, share: number) =>
  withAlpha(colour, Math.min(1, channels(colour)[3] * (1 + share)));
