// Browsers make room for the keyboard themselves.
import type { ReactNode } from 'react';

import { ScrollView, type ScrollViewProps } from 'react-native';

export { View as AboveKeyboard } from 'react-native';
// react-native-web takes every scroll for a drag, even the one that reveals the focused field.
export const FormScrollView = (props: ScrollViewProps) => <ScrollView {...props} keyboardDismissMode="none" />;
export const KeyboardRoom = ({ children }: { children: ReactNode }) => children;
