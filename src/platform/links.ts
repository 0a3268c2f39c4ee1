import { Linking } from 'react-native';

export type Links = {
  canOpen(url: string): Promise<boolean>;
  /** Opens a URL with the system. Rejects if no app handles it. */
  open(url: string): Promise<void>;
};
/** iOS 16 takes a URL with a blank, such as "tel:+47 90012345", for the path of a file. */
const encoded = (url: string) => url.replaceAll(' ', '%20');

export const links: Links = {
  canOpen: (url) => Linking.canOpenURL(encoded(url)),
  open: async (url) => void (await Linking.openURL(encoded(url))),
};
