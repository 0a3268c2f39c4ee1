import { Linking } from 'react-native';

export type Links = {
  canOpen(url: string): Promise<boolean>;
  /** Hands a web page, a phone number, an address or another app's URL to the phone. Fails where nothing opens it. */
  open(url: string): Promise<void>;
};
export const links: Links = {
  canOpen: (url) => Linking.canOpenURL(url),
  open: async (url) => void (await Linking.openURL(url)),
};
