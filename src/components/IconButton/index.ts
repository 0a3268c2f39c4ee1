import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { IconButton as Paper } from 'react-native-paper';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { withCustomIconLibrary } from './withCustomIconLibrary';

/** Round icon buttons for the app's icon font and the Material Community set, and Paper's own. */
export const IconButton = {
  Fontello: withCustomIconLibrary(FontelloIcon),
  MaterialCommunity: withCustomIconLibrary(MaterialCommunityIcons),
  Paper,
};
