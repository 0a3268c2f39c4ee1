type Channels = [red: number, green: number, blue: number, alpha: number];

export function channels(colour: string): Channels {
  const hex = colour.match(/^#([0-9a-f]{3}|[0-9a-f]{6})$/i)?.[1];
  if (hex) {
    const digits = hex.length === 3 ? [...hex].map((digit) => digit + digit) : (hex.match(/../g) ?? []);
    const [red = 0, green = 0, blue = 0] = digits.map((pair) => Number.parseInt(pair, 16));
    return [red, green, blue, 1];
  }
  const [red = 255, green = 255, blue = 255, alpha = 1] = (colour.match(/[\d.]+/g) ?? []).map(Number);
  return [red, green, blue, alpha];
}

/** The colour, only more or less transparent. */
export function withAlpha(colour: string, alpha: number) {
  const [red, green, blue] = channels(colour);
  return `rgba(${red},${green},${blue},${alpha})`;
}

/** How bright the eye takes a colour on white to be, 0 to 1. */
function luminance(colour: string) {
  const [red, green, blue, alpha] = channels(colour);
  const [r, g, b] = [red, green, blue].map((value) => {
    const part = (value * alpha + 255 * (1 - alpha)) / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  }) as [number, number, number];
  return 0.2126 * r + 0.7152 * g + 0.0722 * b;
}

/** From 1, the same, to 21, black on white. Text wants 4.5, a glyph 3. */
export function contrast(one: string, other: string) {
  const [dark, light] = [luminance(one), luminance(other)].sort((a, b) => a - b) as [number, number];
  return (light + 0.05) / (dark + 0.05);
}

/** A brand colour for marks and words on a light background; where it is too pale to be seen there, the other one. */
export const markColour = (brand: string, other: string) => (contrast(brand, '#fff') >= 3 ? brand : other);

/** The first of the colours that a text is read in well on a background, else the last. */
export const textColour = (background: string, ...colours: [string, ...string[]]) =>
  colours.find((colour) => contrast(colour, background) >= 4.5) ?? (colours.at(-1) as string);

/** For a glyph without a colour of its own: white as long as it is seen well, else black. */
export const glyphOn = (fill: string) => (contrast('#fff', fill) >= 3 ? '#fff' : 'rgba(0,0,0,0.87)');

/** A dark rim for white text on a brand colour that is too light for it. */
export const whiteTextOn = (fill: string) => ({
  color: '#fff',
  ...(contrast('#fff', fill) < 3 && {
    textShadowColor: 'rgba(0,0,0,0.5)',
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 2,
  }),
});

/** For less important words beside white ones. The paler the fill, the sooner they would drown. */
export function quietTextOn(fill: string, colour: string) {
  const white = contrast('#fff', fill);
  if (white < 3) return whiteTextOn(fill);
  return { color: white < 4.5 ? 'rgba(255,255,255,0.85)' : colour };
}

/** The same rim for a white glyph. */
export const whiteGlyphOn = (fill: string) =>
  contrast('#fff', fill) < 3 && {
    textShadowColor: 'rgba(0,0,0,0.6)',
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 1,
  };
