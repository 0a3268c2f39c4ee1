// Renders the placeholder images: devices from src/assets/devices/svg, logos from the table below.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { browser } from './install.mjs';
import { palettePng } from './palettePng.mjs';

const assets = `${import.meta.dirname}/../src/assets`;
const fonts = `${import.meta.dirname}/../node_modules/@expo-google-fonts`;
const ownFonts = `${import.meta.dirname}/../src/components/theme/fonts`;
/** The highest pixel density of phones. */
const SCALE = 3;
const DEVICE_SIDE = 120;
const LOGO = { width: 180, height: 128 };

// Logos are white, except for brands whose sign-in screen is light.
const brands = [
  { name: 'Varnik', font: `${ownFonts}/Figtree-SemiBold.ttf` },
  { name: 'Pelmora' },
  { name: 'Drenfal' },
  { name: 'Suvrel' },
  { name: 'Brostal', font: `${fonts}/mulish/700Bold/Mulish_700Bold.ttf` },
  { name: 'Wenlo', colour: '#ce0303' },
  { name: 'Ambrevik' },
  { name: 'Ketorin' },
  { name: 'Olsvane' },
  { name: 'Zibb', font: `${fonts}/oswald/700Bold/Oswald_700Bold.ttf` },
  { name: 'Ustrel', colour: '#3f6775', font: `${ownFonts}/Jost-Bold.ttf` },
  { name: 'Grovant', font: `${ownFonts}/HankenGrotesk-Bold.ttf` },
  { name: 'Hiverd', colour: '#00205b' },
];

const base64 = (file) => readFileSync(file).toString('base64');

/** A gable with the first letter cut out, the name below. */
const logo = ({ name, colour = '#ffffff', font = `${fonts}/roboto/700Bold/Roboto_700Bold.ttf` }) => `
<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${LOGO.width} ${LOGO.height}" text-anchor="middle">
<style>@font-face{font-family:brand;src:url(data:font/ttf;base64,${base64(font)})}text{font:700 32px brand}</style>
<mask id="letter"><rect width="100%" height="100%" fill="#fff"/><text x="90" y="54" style="font-size:38px">${name[0]}</text></mask>
<path mask="url(#letter)" fill="${colour}" stroke="${colour}" stroke-width="10" stroke-linejoin="round" d="M90 5l24 19v35H66V24z"/>
<text x="90" y="110" fill="${colour}">${name}</text>
</svg>`;

const chrome = await chromium.launch({ executablePath: browser() });
const page = await chrome.newPage();

async function render(svg, width, height, file) {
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
    { source: `data:image/svg+xml;base64,${Buffer.from(svg).toString('base64')}`, width, height },
  );
  writeFileSync(file, palettePng(width, height, Buffer.from(pixels, 'base64')));
}

for (const file of readdirSync(`${assets}/devices/svg`)) {
  const side = DEVICE_SIDE * SCALE;
  const target = `${assets}/devices/${file.replace('.svg', '.png')}`;
  await render(readFileSync(`${assets}/devices/svg/${file}`, 'utf8'), side, side, target);
}
for (const brand of brands) {
  const target = `${assets}/brand/${brand.name.toLowerCase()}.png`;
  await render(logo(brand), LOGO.width * SCALE, LOGO.height * SCALE, target);
}
await chrome.close();
