import { useFonts } from 'expo-font';
import { typefaceName } from './typefaceName';
import { editionFaces } from './typefaces';

const files = Object.fromEntries(editionFaces.map(({ name, file }) => [`${typefaceName}-${name}`, file]));

/** Loads the edition's typeface; true once text can be drawn. With broken files it has the phone's own. */
export function useTypeface() {
  const [loaded, error] = useFonts(files);
  return loaded || error !== null;
}
