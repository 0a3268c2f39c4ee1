import { Colors } from './colors';
import { markColour } from './contrast';
import { PaperTheme } from './paperTheme';

// For words, lines and shapes on a light background. An edition may have one brand colour that is too pale for it.
export const primaryMark = markColour(Colors.primary, Colors.secondary);
export const secondaryMark = markColour(Colors.secondary, Colors.primary);
/** Of a chosen box or circle. */
export const chosenMark = markColour(PaperTheme.colors.accent, Colors.switchActive);
