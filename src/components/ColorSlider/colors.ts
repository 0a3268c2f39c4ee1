import { withLightness } from '#/components/theme/shades';

/** The colour of a white light at `position`: warm at 0, white in the middle, cool at 100. */
export const getColor = (position: number) =>
  position < 50
    ? withLightness('#fbd98e', (lightness) => lightness + position / 200)
    : withLightness('#acd8ff', (lightness) => lightness + (100 - position) / 200);

/** A hue in degrees, at full saturation and brightness. */
export function hueColor(hue: number) {
  const channel = (offset: number) => {
    const sector = (offset + hue / 60) % 6;
    const level = 1 - Math.max(0, Math.min(sector, 4 - sector, 1));
    return Math.round(level * 255)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${channel(5)}${channel(3)}${channel(1)}`;
}
