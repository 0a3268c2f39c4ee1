import type { MMKV } from 'react-native-mmkv';
import type { Answers } from './nativeModules';

type Opened = { id: string; encryptionKey?: string };

/** What outlives the app on a phone: its key store, and its encrypted store of state. */
export function storage() {
  const secrets = new Map<string, string>();
  const stores = new Map<string, Map<string, string>>();

  const answers: Answers = {
    ExpoSecureStore: {
      getValueWithKeySync: (key: string) => secrets.get(key) ?? null,
      setValueWithKeySync: (text: string, key: string) => Boolean(secrets.set(key, text)),
      deleteValueWithKeyAsync: (key: string) => secrets.delete(key),
    },
  };
  const createMMKV = ({ id, encryptionKey = '' }: Opened): Partial<MMKV> => {
    if (encryptionKey.length > 32) throw new Error('The key is too long');
    // With another key nothing can be read.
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
  return { answers, hybridObjects };
}
