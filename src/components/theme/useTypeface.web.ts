import { page } from '#/platform/page';
import { typefaceName } from './typefaceName';
import { editionFaces } from './typefaces';

// As on the phones: Android finds each face under a name of its own, an iPhone picks the face by the text's weight,
// where a weight between two faces gets the bolder one.
const rules = editionFaces.map(({ name, weight, file }, at) => {
  const from = (editionFaces[at - 1]?.weight ?? 0) + 1;
  const to = at === editionFaces.length - 1 ? 1000 : weight;
  const names =
    page.os === 'android'
      ? `font-family:"${typefaceName}-${name}"`
      : `font-family:"${typefaceName}";font-weight:${from} ${to}`;
  return `@font-face{${names};font-display:swap;src:url("${file}")}`;
});
if (rules.length && globalThis.document) {
  const sheet = document.createElement('style');
  sheet.textContent = rules.join('\n');
  document.head.append(sheet);
}

/** The browser fetches the typeface by itself and draws with it as soon as it is there. */
export const useTypeface = () => true;
