import { Linking } from 'react-native';

export type Links = {
  canOpen(url: string): Promise<boolean>;
  /** Opens a URL with the system. Rejects if no app handles it. */
  open(url: string): Promise<void>;
};
export const links: Links = {
  canOpen: (url) => Linking.canOpenURL(url),
  open: async (url) => void (await Linking.openURL(url)),
};
