import { channels, withAlpha } from './contrast';

/** Maps a colour's HSL lightness (0 to 1), up to white. */
export function withLightness(colour: string, change: (lightness: number) => number) {
  const [red, green, blue, alpha] = channels(colour);
  const [low, high] = [Math.min(red, green, blue), Math.max(red, green, blue)];
  const lightness = (low + high) / 510;
  const lighter = Math.min(1, change(lightness));
  // Preserve hue and saturation by scaling each channel around the midpoint.
  const spread = (level: number) => 1 - Math.abs(2 * level - 1);
  const stretch = spread(lightness) ? spread(lighter) / spread(lightness) : 0;
  const middle = (low + high) / 2;
  const [r, g, b] = [red, green, blue].map((value) => Math.round(lighter * 255 + (value - middle) * stretch));
  return `rgba(${r},${g},${b},${alpha})`;
}

/** Increases the HSL lightness by `share`. */
export const lighten = (colour: string, share: number) => withLightness(colour, (lightness) => lightness * (1 + share));

/** Increases the alpha by `share`. */
export const opaquer = (colour: string, share: number) =>
  withAlpha(colour, Math.min(1, channels(colour)[3] * (1 + share)));
