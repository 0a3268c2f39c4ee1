import { StatusBar as Bar } from 'react-native';

export type StatusBarProps = {
  /** Web only. On phones the bar is transparent, and the screen renders what lies under it. */
  colour: string;
  content: 'light' | 'dark';
};

/** Styles the status bar while mounted; the last one mounted wins. */
export const StatusBar = ({ content }: StatusBarProps) => (
  <Bar barStyle={content === 'light' ? 'light-content' : 'dark-content'} />
);
