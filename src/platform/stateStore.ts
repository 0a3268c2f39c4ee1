import * as Crypto from 'expo-crypto';
import { createMMKV, deleteMMKV } from 'react-native-mmkv';
import { secrets } from './secrets';

export type StateStore = {
  getString(key: string): string | undefined;
  set(key: string, text: string): void;
  remove(key: string): unknown;
};

function keptKey() {
  try {
    return secrets.get('state_key');
  } catch {
    return null;
  }
}

/** A new key, for an empty store: what another key has encrypted can't be read any more. */
function newKey() {
  deleteMMKV('state');
  const key = Array.from(Crypto.getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
  try {
    secrets.set('state_key', key);
  } catch {} // The state then lasts for this run.
  return key;
}

/** The kept slices, encrypted with a key that lies in the phone's key store. */
export const stateStore: StateStore = createMMKV({
  id: 'state',
  encryptionKey: keptKey() ?? newKey(),
  encryptionType: 'AES-256',
});
