import { Colors } from '#/components/theme/colors';
import { textColour } from '#/components/theme/contrast';

/** Of what is wrong with an entry. Some brands' own colour for it is too pale to be read on a field. */
export const wrongColour = textColour(Colors.canvas, Colors.fieldValidationError, Colors.error);
