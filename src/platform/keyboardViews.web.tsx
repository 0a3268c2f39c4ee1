// Browsers make room for the keyboard themselves.
import type { ReactNode } from 'react';

export { ScrollView as FormScrollView, View as AboveKeyboard } from 'react-native';
export const KeyboardRoom = ({ children }: { children: ReactNode }) => children;
