// Renders the placeholder GIF of the animated splash screen: the logo fades in and stays.
// Run it with `node --import tsx scripts/splash-animation.mjs`.
import { readFileSync, writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { placeholderComment, splashAnimationFile } from '../native/images.ts';
import { browser } from './install.mjs';

const brand = `${import.meta.dirname}/../src/assets/brand`;
const SIDE = 780;
const BACKGROUND = [15, 111, 92];
/** Bits per pixel. The palette runs from the background colour to white. */
const DEPTH = 5;
const FRAMES = 15;
/** Hundredths of a second. */
const DELAY = 4;

const chrome = await chromium.launch({ executablePath: browser() });
const page = await chrome.newPage();
const logo = `data:image/png;base64,${readFileSync(`${brand}/varnik.png`, 'base64')}`;
const frames = await page.evaluate(
  async ({ logo, side, count, levels }) => {
    const image = new Image();
    image.src = logo;
    await image.decode();
    const context = new OffscreenCanvas(side, side).getContext('2d');
    return Array.from({ length: count }, (_, index) => {
      const progress = 1 - (1 - (index + 1) / count) ** 3;
      const width = side * 0.46 * (0.9 + 0.1 * progress);
      const height = (width * image.height) / image.width;
      context.clearRect(0, 0, side, side);
      context.globalAlpha = progress;
      context.drawImage(image, (side - width) / 2, (side - height) / 2, width, height);
      const { data } = context.getImageData(0, 0, side, side);
      return Array.from({ length: side * side }, (_, pixel) => Math.round((data[4 * pixel + 3] / 255) * (levels - 1)));
    });
  },
  { logo, side: SIDE, count: FRAMES, levels: 2 ** DEPTH },
);
await chrome.close();

/** GIF's LZW compression. */
function compress(pixels) {
  const clear = 2 ** DEPTH;
  const bytes = [];
  let [buffer, bits, width, next] = [0, 0, DEPTH + 1, clear + 2];
  let runs = new Map();
  const put = (code) => {
    buffer |= code << bits;
    for (bits += width; bits >= 8; bits -= 8, buffer >>>= 8) bytes.push(buffer & 255);
  };
  put(clear);
  let run = pixels[0];
  for (const pixel of pixels.slice(1)) {
    const longer = run * 256 + pixel;
    if (runs.has(longer)) {
      run = runs.get(longer);
      continue;
    }
    put(run);
    if (next === 4096) {
      put(clear);
      [width, next, runs] = [DEPTH + 1, clear + 2, new Map()];
    } else {
      if (next === 2 ** width) width++;
      runs.set(longer, next++);
    }
    run = pixel;
  }
  put(run);
  put(clear + 1);
  bytes.push(buffer & 255);
  const blocks = [];
  for (let index = 0; index < bytes.length; index += 255) {
    const block = bytes.slice(index, index + 255);
    blocks.push(block.length, ...block);
  }
  return Buffer.from([DEPTH, ...blocks, 0]);
}

const size = Buffer.alloc(4);
size.writeUInt16LE(SIDE, 0);
size.writeUInt16LE(SIDE, 2);
const palette = Array.from({ length: 2 ** DEPTH }, (_, level) =>
  BACKGROUND.map((part) => Math.round(part + ((255 - part) * level) / (2 ** DEPTH - 1))),
).flat();
const comment = Buffer.from(placeholderComment);
const gif = [
  Buffer.from('GIF89a'),
  size,
  Buffer.from([0x80 | (DEPTH - 1), 0, 0, ...palette]),
  Buffer.from([0x21, 0xfe, comment.length, ...comment, 0]),
];
for (const pixels of frames) {
  gif.push(Buffer.from([0x21, 0xf9, 4, 4, DELAY, 0, 0, 0, 0x2c, 0, 0, 0, 0]), size, Buffer.from([0]), compress(pixels));
}
gif.push(Buffer.from([0x3b]));
writeFileSync(splashAnimationFile, Buffer.concat(gif));
