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

/** Replaces a colour's alpha. */
export function withAlpha(colour: string, alpha: number) {
  const [red, green, blue] = channels(colour);
  return `rgba(${red},${green},${blue},${alpha})`;
}

/** WCAG relative luminance (0 to 1) of a colour composited on white. */
function luminance(colour: string) {
  const [red, green, blue, alpha] = channels(colour);
  const [r, g, b] = [red, green, blue].map((value) => {
    const part = (value * alpha + 255 * (1 - alpha)) / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  }) as [number, number, number];
  return 0.2126 * r + 0.7152 * g + 0.0722 * b;
}

/** WCAG contrast ratio, 1 to 21. Text needs 4.5, icons 3. */
export function contrast(one: string, other: string) {
  const [dark, light] = [luminance(one), luminance(other)].sort((a, b) => a - b) as [number, number];
  return (light + 0.05) / (dark + 0.05);
}

/** `brand` if it has enough contrast on white, else `other`. */
export const markColour = (brand: string, other: string) => (contrast(brand, '#fff') >= 3 ? brand : other);

/** The first colour that is readable as text on `background`, else the last. */
export const textColour = (background: string, ...colours: [string, ...string[]]) =>
  colours.find((colour) => contrast(colour, background) >= 4.5) ?? (colours.at(-1) as string);

/** Icon colour on a fill: white if it has enough contrast, else black. */
export const glyphOn = (fill: string) => (contrast('#fff', fill) >= 3 ? '#fff' : 'rgba(0,0,0,0.87)');

/** White text style, with a dark shadow if the fill is too light. */
export const whiteTextOn = (fill: string) => ({
  color: '#fff',
  ...(contrast('#fff', fill) < 3 && {
    textShadowColor: 'rgba(0,0,0,0.5)',
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 2,
  }),
});

/** Secondary text style on a fill. The lighter the fill, the closer to white. */
export function quietTextOn(fill: string, colour: string) {
  const white = contrast('#fff', fill);
  if (white < 3) return whiteTextOn(fill);
  // The editions' translucent white reaches 4.5 only on fills this dark.
  return { color: white < 10 ? 'rgba(255,255,255,0.9)' : colour };
}

/** Shadow for a white icon if the fill is too light. */
export const whiteGlyphOn = (fill: string) =>
  contrast('#fff', fill) < 3 && {
    textShadowColor: 'rgba(0,0,0,0.6)',
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 1,
  };

/** The colour itself if it has enough contrast on `background`, by default for text, else its nearest darker shade. */
export function readableShade(colour: string, background: string, enough = 4.5) {
  const [red, green, blue] = channels(colour);
  let shade = colour;
  for (let percent = 98; percent >= 0 && contrast(shade, background) < enough; percent -= 2)
    shade = `rgb(${[red, green, blue].map((value) => Math.round((value * percent) / 100)).join()})`;
  return shade;
}

/** A brand colour for text on the app's light surfaces, darkened if it is too pale for them. */
export const readable = (colour: string) => readableShade(colour, '#fafafa');

/** The same for icons, dots and large text, which need less contrast. */
export const visible = (colour: string) => readableShade(colour, '#f0f0f0', 3);
