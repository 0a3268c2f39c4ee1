import { Mulish_200ExtraLight } from '@expo-google-fonts/mulish/200ExtraLight';
import { Mulish_300Light } from '@expo-google-fonts/mulish/300Light';
import { Mulish_400Regular } from '@expo-google-fonts/mulish/400Regular';
import { Mulish_600SemiBold } from '@expo-google-fonts/mulish/600SemiBold';
import { Oswald_200ExtraLight } from '@expo-google-fonts/oswald/200ExtraLight';
import { Oswald_300Light } from '@expo-google-fonts/oswald/300Light';
import { Oswald_400Regular } from '@expo-google-fonts/oswald/400Regular';
import { Oswald_500Medium } from '@expo-google-fonts/oswald/500Medium';
import { Oswald_700Bold } from '@expo-google-fonts/oswald/700Bold';
import { Roboto_100Thin } from '@expo-google-fonts/roboto/100Thin';
import { Roboto_300Light } from '@expo-google-fonts/roboto/300Light';
import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';
import { EditionConfig } from '#/core/config';

/** `file` is a module id on phones and a URL in the browser. */
type Face = { name: string; weight: number; file: number };

/** The font faces that the editions use, from light to bold. */
const typefaces: Record<string, Face[] | undefined> = {
  Gilroy: [
    { name: 'Regular', weight: 400, file: require('./fonts/Figtree-Regular.ttf') },
    { name: 'SemiBold', weight: 600, file: require('./fonts/Figtree-SemiBold.ttf') },
  ],
  Futura: [
    { name: 'Light', weight: 300, file: require('./fonts/Jost-Light.ttf') },
    { name: 'Medium', weight: 500, file: require('./fonts/Jost-Medium.ttf') },
    { name: 'Bold', weight: 700, file: require('./fonts/Jost-Bold.ttf') },
  ],
  'Stabil Grotesk': [
    { name: 'Regular', weight: 400, file: require('./fonts/HankenGrotesk-Regular.ttf') },
    { name: 'Bold', weight: 700, file: require('./fonts/HankenGrotesk-Bold.ttf') },
  ],
  'Source Sans 3': [
    { name: 'Light', weight: 300, file: require('./fonts/SourceSans3-Light.ttf') },
    { name: 'Regular', weight: 400, file: require('./fonts/SourceSans3-Regular.ttf') },
    { name: 'DemiBold', weight: 600, file: require('./fonts/SourceSans3-SemiBold.ttf') },
  ],
  Muli: [
    { name: 'ExtraLight', weight: 200, file: Mulish_200ExtraLight },
    { name: 'Light', weight: 300, file: Mulish_300Light },
    { name: 'Regular', weight: 400, file: Mulish_400Regular },
    { name: 'SemiBold', weight: 600, file: Mulish_600SemiBold },
  ],
  Oswald: [
    { name: 'ExtraLight', weight: 200, file: Oswald_200ExtraLight },
    { name: 'Light', weight: 300, file: Oswald_300Light },
    { name: 'Regular', weight: 400, file: Oswald_400Regular },
    { name: 'Medium', weight: 500, file: Oswald_500Medium },
    { name: 'Bold', weight: 700, file: Oswald_700Bold },
  ],
  Roboto: [
    { name: 'Thin', weight: 100, file: Roboto_100Thin },
    { name: 'Light', weight: 300, file: Roboto_300Light },
    { name: 'Regular', weight: 400, file: Roboto_400Regular },
    { name: 'Medium', weight: 500, file: Roboto_500Medium },
    { name: 'Bold', weight: 700, file: Roboto_700Bold },
  ],
};

export const facesOf = (typeface = '') => typefaces[typeface] ?? [];
export const editionFaces = facesOf(EditionConfig.fontFamily);
