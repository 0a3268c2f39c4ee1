import { existsSync, readdirSync, readFileSync } from 'node:fs';

/** More would be too small to read on one screen; a large feature's sheet continues on further pages. */
const PER_PAGE = 18;

const style = `body { margin: 0; padding: 8px; width: fit-content; max-width: 1984px; display: flex; flex-wrap: wrap; gap: 8px;
  background: #444; color: #fff; font: 13px sans-serif }
figure { margin: 0; width: min-content }
figcaption { height: 32px; display: flex; align-items: end; overflow-wrap: anywhere }
img { display: block; zoom: 0.85 }`;

const figure = (folder, file) =>
  `<figure><figcaption>${file.replace('.png', '')}</figcaption>
  <img src="data:image/png;base64,${readFileSync(`${folder}/${file}`, 'base64')}"></figure>`;

/** Lays out the screenshots of each subfolder of `output` as `<subfolder>.png`. Resolves with the paths. */
export async function saveContactSheets(output, executablePath) {
  if (!existsSync(output)) return [];
  // Not at the top: `npm run tour` installs the packages first.
  const { chromium } = await import('@playwright/test');
  const browser = await chromium.launch({ executablePath });
  const page = await browser.newPage({ viewport: { width: 2000, height: 600 } });
  const sheets = [];
  for (const feature of readdirSync(output)) {
    const folder = `${output}/${feature}`;
    const files = readdirSync(folder).sort();
    for (let index = 0; index * PER_PAGE < files.length; index += 1) {
      const figures = files.slice(index * PER_PAGE, (index + 1) * PER_PAGE).map((file) => figure(folder, file));
      const path = index === 0 ? `${folder}.png` : `${folder}.${index + 1}.png`;
      await page.setContent(`<!doctype html><style>${style}</style>${figures.join('')}`);
      await page.locator('body').screenshot({ path });
      sheets.push(path);
    }
  }
  await browser.close();
  return sheets;
}
