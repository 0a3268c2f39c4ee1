import { StatusBar as Bar } from 'react-native';

export type StatusBarProps = { colour: string; content: 'light' | 'dark' };

/** While it is on screen, the phone's status bar looks like this; the last one mounted counts. */
export const StatusBar = ({ colour, content }: StatusBarProps) => (
  <Bar backgroundColor={colour} barStyle={content === 'light' ? 'light-content' : 'dark-content'} />
);
