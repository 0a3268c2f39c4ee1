import { useFonts } from 'expo-font';
import { typefaceName } from './typefaceName';
import { editionFaces } from './typefaces';

const files = Object.fromEntries(editionFaces.map(({ name, file }) => [`${typefaceName}-${name}`, file]));

/** Loads the edition's font; true once text can render. Falls back to the system font on failure. */
export function useTypeface() {
  const [loaded, error] = useFonts(files);
  return loaded || error !== null;
}
