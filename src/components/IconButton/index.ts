import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { IconButton as Paper } from 'react-native-paper';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { withCustomIconLibrary } from './withCustomIconLibrary';

export { withCustomIconLibrary } from './withCustomIconLibrary';

/** Round icon buttons: of the app's own pictograms, of the Material set, and the Material components' own. */
export const IconButton = {
  Fontello: withCustomIconLibrary(FontelloIcon),
  MaterialCommunity: withCustomIconLibrary(MaterialCommunityIcons),
  Paper,
};
