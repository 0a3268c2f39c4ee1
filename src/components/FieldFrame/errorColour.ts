import { Colors } from '#/components/theme/colors';
import { textColour } from '#/components/theme/contrast';

/** Colour of validation errors. Falls back where an edition's own has too little contrast on a field. */
export const errorColour = textColour(Colors.canvas, Colors.fieldValidationError, Colors.error);
