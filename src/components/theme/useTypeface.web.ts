import { runtime } from '#/platform/runtime';
import { typefaceName } from './typefaceName';
import { editionFaces, facesOf } from './typefaces';

// Editions that use the system font get Roboto in the browser: it is in the system font stack, and few machines have
// any font of that stack in all weights.
const family = typefaceName || 'Roboto';
const faces = typefaceName ? editionFaces : facesOf(family);

// Mirrors the phones: Android has one family name per face; iOS picks the face by weight, rounding up.
const rules = faces.map(({ name, weight, file }, index) => {
  const from = (faces[index - 1]?.weight ?? 0) + 1;
  const to = index === faces.length - 1 ? 1000 : weight;
  const names =
    runtime.os === 'android' ? `font-family:"${family}-${name}"` : `font-family:"${family}";font-weight:${from} ${to}`;
  return `@font-face{${names};font-display:swap;src:url("${file}")}`;
});
if (rules.length && globalThis.document) {
  const sheet = document.createElement('style');
  sheet.textContent = rules.join('\n');
  document.head.append(sheet);
}

/** The browser loads the font itself and swaps it in, so there is nothing to wait for. */
export const useTypeface = () => true;
