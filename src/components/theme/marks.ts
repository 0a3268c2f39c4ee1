import { Colors } from './colors';
import { markColour, readableShade, visible } from './contrast';
import { PaperTheme } from './paperTheme';

// Brand colours for text and shapes on light backgrounds. One of an edition's two may be too pale for that.
export const primaryMark = markColour(Colors.primary, Colors.secondary);
export const secondaryMark = markColour(Colors.secondary, Colors.primary);
/** Colour of a checked checkbox or radio button, and of icons in the accent colour. */
export const chosenMark = markColour(PaperTheme.colors.accent, Colors.switchActive);
/** Colours of a device's icon, by its status. */
export const deviceMarks = {
  online: visible(Colors.online),
  offline: visible(Colors.offline),
  secondaryText: Colors.secondaryText,
};
/** Colour of inline links. */
export const linkColour = readableShade(Colors.auxiliaryLight, Colors.canvas);
