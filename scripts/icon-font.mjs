// Generates the icon font and its glyph table from the SVG files in src/assets/icons/svg.
// A new icon gets the next free code point; codePoints.json keeps the assignments stable.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import { Readable } from 'node:stream';
import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';

/**
 * Lies in Unicode's private use area, so no icon takes the place of a real character.
 */
const FIRST_CODE_POINT = 0xe800;
const EM = 1000;
const icons = `${import.meta.dirname}/../src/assets/icons`;
const table = `${import.meta.dirname}/../src/components/Icon/glyphs.ts`;

const codePoints = new Map(
  Object.entries(JSON.parse(readFileSync(`${icons}/codePoints.json`, 'utf8'))).map(([name, hex]) => [
    name,
    parseInt(hex, 16),
  ]),
);
const names = readdirSync(`${icons}/svg`)
  .filter((file) => file.endsWith('.svg'))
  .map((file) => basename(file, '.svg'))
  .sort();
/**
 * An assigned name without a drawing stops the run. To remove or rename an icon, change its row in
 * codePoints.json as well.
 */
const missing = [...codePoints.keys()].filter((name) => !names.includes(name));
if (missing.length) throw new Error(`No SVG file for ${missing.join(', ')}`);

const taken = new Set(codePoints.values());
if (taken.size !== codePoints.size) throw new Error('Two glyphs share a code point');
// Takes the lowest gap: with e800 and e802 taken, a new icon gets e801. As `names` is sorted,
// several new icons get the same codes on any machine.
for (const name of names) {
  if (codePoints.has(name)) continue;
  let code = FIRST_CODE_POINT;
  while (taken.has(code)) code++;
  taken.add(code);
  codePoints.set(name, code);
}

const glyphs = [...codePoints]
  .sort(([, a], [, b]) => a - b)
  .map(([name, code]) => {
    const svg = readFileSync(`${icons}/svg/${name}.svg`, 'utf8');
    const [, width, height] = svg.match(/viewBox="0 0 ([\d.]+) ([\d.]+)"/) ?? [];
    if (!width) throw new Error(`${name}.svg needs a viewBox that begins at 0 0`);
    // Scales the drawing to a height of 1000 units: a viewBox of 48 × 24 gives a width of 2000.
    return { name, code, svg, width: Math.round((EM * width) / height) };
  });

const font = new SVGIcons2SVGFontStream({ fontName: 'AppIcons', fontHeight: EM, descent: 150, normalize: true });
/**
 * Starts collecting before anything is written, but is awaited only after `end()`; awaited here,
 * it would wait forever.
 */
const svgFont = font.toArray();
for (const { name, code, svg } of glyphs) {
  const glyph = Readable.from([svg]);
  glyph.metadata = { name, unicode: [String.fromCodePoint(code)] };
  font.write(glyph);
}
font.end();
// The fixed timestamp `ts: 0` keeps the file identical between runs when no drawing has changed.
writeFileSync(`${icons}/AppIcons.ttf`, svg2ttf((await svgFont).join(''), { ts: 0 }).buffer);

const hex = (code) => code.toString(16);
const codes = Object.fromEntries(glyphs.map(({ name, code }) => [name, hex(code)]));
writeFileSync(`${icons}/codePoints.json`, `${JSON.stringify(codes, null, 2)}\n`);

const rows = glyphs.map(({ name, code, width }) => {
  // A name such as `arrow-left` is not a valid bare key, so it is quoted.
  const key = /^\w+$/.test(name) ? name : `'${name}'`;
  return `  ${key}: { code: 0x${hex(code)}, width: ${width} },`;
});
writeFileSync(
  table,
  `// Made by scripts/icon-font.mjs: change the drawings, then run \`npm run icons\`.

/** The icon font's glyphs: code point, and advance width where ${EM} is as wide as high. */
export const IconFontGlyphTable = {
${rows.join('\n')}
} as const;

export type GlyphName = keyof typeof IconFontGlyphTable;
`,
);
console.log(`${glyphs.length} glyphs`);
