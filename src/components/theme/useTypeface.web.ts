import { runtime } from '#/platform/runtime';
import { typefaceName } from './typefaceName';
import { editionFaces, facesOf } from './typefaces';

// Where text has the phone's own typeface, a browser takes the first one of a list that it finds; few machines have one
// of them in all weights, so that Roboto, which is in the list, comes along.
const family = typefaceName || 'Roboto';
const faces = typefaceName ? editionFaces : facesOf(family);

// As on the phones: Android finds each face under a name of its own, an iPhone picks the face by the text's weight,
// where a weight between two faces gets the bolder one.
const rules = faces.map(({ name, weight, file }, at) => {
  const from = (faces[at - 1]?.weight ?? 0) + 1;
  const to = at === faces.length - 1 ? 1000 : weight;
  const names =
    runtime.os === 'android' ? `font-family:"${family}-${name}"` : `font-family:"${family}";font-weight:${from} ${to}`;
  return `@font-face{${names};font-display:swap;src:url("${file}")}`;
});
if (rules.length && globalThis.document) {
  const sheet = document.createElement('style');
  sheet.textContent = rules.join('\n');
  document.head.append(sheet);
}

/** The browser fetches the typeface by itself and draws with it as soon as it is there. */
export const useTypeface = () => true;
