import { secrets } from '#/platform/secrets';

/** Keeps a short text in the phone's secure store. False when it is no text, or when the store fails. */
export async function storeData(key: string, value: unknown): Promise<boolean> {
  if (typeof value !== 'string') return false;
  try {
    secrets.set(key, value);
    return true;
  } catch {
    return false;
  }
}

/** The text stored under a key; null when there is none, or when the store fails. */
export async function retrieveData(key: string): Promise<string | null> {
  try {
    return secrets.get(key);
  } catch {
    return null;
  }
}
