import * as Crypto from 'expo-crypto';
import { createMMKV, deleteMMKV } from 'react-native-mmkv';
import { secrets } from './secrets';

export type StateStore = {
  getString(key: string): string | undefined;
  set(key: string, text: string): void;
  remove(key: string): unknown;
};

function storedKey() {
  try {
    return secrets.get('state_key');
  } catch {
    return null;
  }
}

/** Generates a key and deletes the store, which cannot be decrypted without the old key. */
function newKey() {
  deleteMMKV('state');
  const key = Array.from(Crypto.getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
  try {
    secrets.set('state_key', key);
  } catch {} // Without a stored key the state lasts only for this run.
  return key;
}

function open(): StateStore {
  try {
    return createMMKV({ id: 'state', encryptionKey: storedKey() ?? newKey(), encryptionType: 'AES-256' });
  } catch {
    console.warn('Could not open the state storage; nothing is persisted in this run.');
    return { getString: () => undefined, set: () => {}, remove: () => {} };
  }
}

/** Storage for persisted slices, encrypted with a key from the system key store. Every call may throw. */
export const stateStore = open();
