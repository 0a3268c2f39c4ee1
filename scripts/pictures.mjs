// Renders the placeholder images: devices from src/assets/devices/svg; logos, app icons and splash images from the table below.
// `npm run pictures -- grovant` renders only files whose path contains "grovant".
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, relative } from 'node:path';
import { chromium } from '@playwright/test';
import { isPlaceholder, logoFile, placeholderComment } from '../native/images.ts';
import { contrast } from '../src/components/theme/contrast.ts';
import { looks } from '../src/core/config/looks.ts';
import { CANVAS, guidePictures } from './guide-pictures/index.mjs';
import { browser } from './install.mjs';
import { palettePng } from './palettePng.mjs';
import { servicePictures } from './servicePictures.mjs';

const assets = `${import.meta.dirname}/../src/assets`;
const fonts = `${import.meta.dirname}/../node_modules/@expo-google-fonts`;
const ownFonts = `${import.meta.dirname}/../src/components/theme/fonts`;
/** The highest pixel density of phones. */
const SCALE = 3;
/** Guide pictures are mostly shown smaller than their canvas. */
const GUIDE_SCALE = 2;
const DEVICE_SIDE = 120;
const LOGO = { width: 180, height: 128 };

// Logos are white and in Roboto, except for these. The colours are for light sign-in screens.
const styles = {
  varnik: { font: `${ownFonts}/Figtree-SemiBold.ttf` },
  brostal: { font: `${fonts}/mulish/700Bold/Mulish_700Bold.ttf` },
  wenlo: { colour: '#ce0303' },
  zibb: { font: `${fonts}/oswald/700Bold/Oswald_700Bold.ttf` },
  ustrel: { colour: '#3f6775', font: `${ownFonts}/Jost-Bold.ttf` },
  grovant: { font: `${ownFonts}/HankenGrotesk-Bold.ttf` },
  hiverd: { colour: '#00205b' },
};

const base64 = (file) => readFileSync(file).toString('base64');

const svg = (viewBox, { font = `${fonts}/roboto/700Bold/Roboto_700Bold.ttf` }, content) => `
<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}" text-anchor="middle">
<style>@font-face{font-family:brand;src:url(data:font/ttf;base64,${base64(font)})}text{font:700 32px brand}</style>
${content}
</svg>`;

/** A gable with the first letter cut out: 64 high, centred on (90, 32). */
const gable = (name, colour) => `
<mask id="letter"><rect width="180" height="128" fill="#fff"/><text x="90" y="54" style="font-size:38px">${name[0].toUpperCase()}</text></mask>
<path mask="url(#letter)" fill="${colour}" stroke="${colour}" stroke-width="10" stroke-linejoin="round" d="M90 5l24 19v35H66V24z"/>`;

/** The gable with the name below it. */
const logo = ({ name, colour = '#ffffff', font }) =>
  svg(
    `0 0 ${LOGO.width} ${LOGO.height}`,
    { font },
    `${gable(name, colour)}<text x="90" y="110" fill="${colour}">${name}</text>`,
  );

/** The gable alone, filling `share` of a square's height: the name would be illegible in an icon. */
function icon({ name, colour, font }, share, background = 'none') {
  const side = 64 / share;
  const [x, y] = [90 - side / 2, 32 - side / 2];
  const fill = `<rect x="${x}" y="${y}" width="${side}" height="${side}" fill="${background}"/>`;
  return svg(`${x} ${y} ${side} ${side}`, { font }, fill + gable(name, colour));
}

/** An example of a Data Matrix code, which encodes nothing: two solid edges, two dotted ones, noise between. */
function dataMatrix(side = 16) {
  let seed = 7;
  let path = '';
  for (let y = 0; y < side; y += 1) {
    for (let x = 0; x < side; x += 1) {
      seed = (seed * 48271) % 2147483647;
      const dotted = y === 0 || x === side - 1;
      const dark = x === 0 || y === side - 1 || (dotted ? (x + y) % 2 === 0 : seed % 2 === 0);
      if (dark) path += `M${x} ${y}h1v1h-1z`;
    }
  }
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${side} ${side}"><path fill="#212121" d="${path}"/></svg>`;
}

const [wanted = ''] = process.argv.slice(2);
const chrome = await chromium.launch({ executablePath: browser() });
const page = await chrome.newPage();

async function render(markup, width, height, file, comment) {
  if (!relative('.', file).includes(wanted)) return;
  const pixels = await page.evaluate(
    async ({ source, width, height }) => {
      const image = new Image();
      image.src = source;
      await image.decode();
      const canvas = new OffscreenCanvas(width, height);
      const context = canvas.getContext('2d');
      context.drawImage(image, 0, 0, width, height);
      const file = new FileReader();
      file.readAsDataURL(new Blob([context.getImageData(0, 0, width, height).data]));
      await new Promise((done) => file.addEventListener('load', done));
      return file.result.split(',')[1];
    },
    { source: `data:image/svg+xml;base64,${Buffer.from(markup).toString('base64')}`, width, height },
  );
  writeFileSync(file, palettePng(width, height, Buffer.from(pixels, 'base64'), comment));
}

for (const file of readdirSync(`${assets}/devices/svg`)) {
  const side = DEVICE_SIDE * SCALE;
  const target = `${assets}/devices/${file.replace('.svg', '.png')}`;
  await render(readFileSync(`${assets}/devices/svg/${file}`, 'utf8'), side, side, target);
}
for (const [edition, { name, colour: background }] of Object.entries(looks)) {
  const folder = `${import.meta.dirname}/../native/placeholders/${edition}`;
  mkdirSync(folder, { recursive: true });
  // qv shows Pelmora's logo, but needs an icon of its own.
  const ownLogo = { name: edition === 'qv' ? looks.pelmora.name : name, ...styles[edition] };
  const target = logoFile(edition);
  if (isPlaceholder(target))
    await render(logo(ownLogo), LOGO.width * SCALE, LOGO.height * SCALE, target, placeholderComment);
  const brand = { ...ownLogo, colour: contrast('#fff', background) >= 3 ? '#fff' : '#212121' };
  const mark = { ...brand, name };
  await render(icon(mark, 0.6, background), 1024, 1024, `${folder}/icon.png`);
  // Launchers show the middle two thirds of an adaptive icon, in any shape.
  await render(icon(mark, 0.38), 432, 432, `${folder}/adaptive-icon.png`);
  await render(icon({ ...mark, colour: '#ffffff' }, 0.9), 96, 96, `${folder}/notification-icon.png`);
  await render(logo(brand), LOGO.width * 4, LOGO.height * 4, `${folder}/splash.png`);
}
for (const { path, svg } of guidePictures) {
  const target = `${assets}/guides/${path}`;
  mkdirSync(dirname(target), { recursive: true });
  await render(svg, CANVAS.width * GUIDE_SCALE, CANVAS.height * GUIDE_SCALE, target);
}
mkdirSync(`${assets}/images`, { recursive: true });
await render(dataMatrix(), 64 * SCALE, 64 * SCALE, `${assets}/images/datamatrix.png`);
for (const { name, markup, width, height } of servicePictures)
  await render(markup, width * SCALE, height * SCALE, `${assets}/services/${name}.png`);
await chrome.close();
