import type { TextProps } from 'react-native';

export const announce = (_text: string) => {};
export const speaksChanges = (_text: TextProps) => true;
export const textLabel = ({ accessibilityLabel }: TextProps) => accessibilityLabel;
