import type { MMKV } from 'react-native-mmkv';
import type { Stubs } from './nativeModules';

type StoreOptions = { id: string; encryptionKey?: string };

/** Storage that survives a restart of the app: the secure store and the encrypted MMKV store. */
export function storage(initialSecrets: Record<string, string> = {}) {
  const secrets = new Map(Object.entries(initialSecrets));
  const stores = new Map<string, Map<string, string>>();

  const stubs: Stubs = {
    ExpoSecureStore: {
      getValueWithKeySync: (key: string) => secrets.get(key) ?? null,
      setValueWithKeySync: (text: string, key: string) => Boolean(secrets.set(key, text)),
      deleteValueWithKeyAsync: (key: string) => secrets.delete(key),
    },
  };
  const createMMKV = ({ id, encryptionKey = '' }: StoreOptions): Partial<MMKV> => {
    if (encryptionKey.length > 32) throw new Error('The key is too long');
    // A different encryption key sees an empty store.
    const items = stores.get(id + encryptionKey) ?? new Map<string, string>();
    stores.set(id + encryptionKey, items);
    return {
      getString: (key) => items.get(key),
      set: (key, text) => void items.set(key, String(text)),
      remove: (key) => items.delete(key),
      checkContentChanged() {},
      trim() {},
    };
  };
  const hybridObjects: Record<string, object> = {
    MMKVPlatformContext: { getBaseDirectory: () => '/phone', getAppGroupDirectory: () => undefined },
    MMKVFactory: {
      initializeMMKV() {},
      createMMKV,
      deleteMMKV(id: string) {
        for (const name of stores.keys()) if (name.startsWith(id)) stores.delete(name);
        return true;
      },
    },
  };
  return { stubs, hybridObjects };
}
