import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';

/** Small secrets in the system key store. Every call may throw. */
export type Secrets = {
  get(key: string): string | null;
  set(key: string, text: string): void;
  remove(key: string): Promise<void>;
};

const options: SecureStore.SecureStoreOptions = {
  keychainService: Platform.OS === 'ios' ? 'app' : 'shared_preferences',
  // Readable while the phone is locked, since a push message can start the app then; left out of backups.
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};
export const secrets: Secrets = {
  get: (key) => SecureStore.getItem(key, options),
  set: (key, text) => SecureStore.setItem(key, text, options),
  remove: (key) => SecureStore.deleteItemAsync(key, options),
};
