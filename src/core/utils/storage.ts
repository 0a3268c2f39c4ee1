import { secrets } from '#/platform/secrets';

/** Writes a short string to secure storage. False if the value is not a string or storage fails. */
export async function storeData(key: string, value: unknown): Promise<boolean> {
  if (typeof value !== 'string') return false;
  try {
    secrets.set(key, value);
    return true;
  } catch {
    return false;
  }
}

/** Reads from secure storage. Null if the key is missing or storage fails. */
export function retrieveData(key: string): string | null {
  try {
    return secrets.get(key);
  } catch {
    return null;
  }
}
