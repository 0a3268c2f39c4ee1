import { Colors } from './colors';
import { markColour } from './contrast';

// For words, lines and shapes on a light background. An edition may have one brand colour that is too pale for it.
export const primaryMark = markColour(Colors.primary, Colors.secondary);
export const secondaryMark = markColour(Colors.secondary, Colors.primary);
