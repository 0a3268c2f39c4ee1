import { StatusBar as Bar } from 'react-native';

export type StatusBarProps = { colour: string; content: 'light' | 'dark' };

/** Styles the status bar while mounted; the last one mounted wins. */
export const StatusBar = ({ colour, content }: StatusBarProps) => (
  <Bar backgroundColor={colour} barStyle={content === 'light' ? 'light-content' : 'dark-content'} />
);
