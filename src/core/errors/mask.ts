/** Members whose value nobody but its owner may see, in lower case and without "_" or "-". */
const secrets = new Set([
  'password',
  'oldpassword',
  'newpassword',
  'pin',
  'authorization',
  'accesstoken',
  'refreshtoken',
  'jwt',
  'token',
  'clientsecret',
  'installationcode',
  'doorcode',
  'codeword',
  'emstoken',
  'verificationcode',
  'identifier',
]);
const isSecret = (name: string) => secrets.has(name.toLowerCase().replace(/[_-]/g, ''));

/** In calls about a door lock's accesses `value` is the code that opens the door; elsewhere it is a device's state. */
const doorAccess = /\/devices\/[^/?]+\/access(?![^/?])/;

/** Writes "REDACTED" for the secrets in the query of every address that the text holds. */
export const maskUrl = (text: string) =>
  text.replace(/([?&])([^=&#\s"]+)=([^&#\n"]+)/g, (all, mark: string, name: string) =>
    isSecret(name) ? `${mark}${name}=REDACTED` : all,
  );

/** A copy that may be reported or logged: secrets are masked at every depth, also in texts that hold JSON. */
export function mask(value: unknown, url = ''): unknown {
  const opensDoors = doorAccess.test(url);

  function member(name: string, value: unknown) {
    const masked = isSecret(name) || (opensDoors && name === 'value');
    return masked && value !== null && value !== undefined && value !== '' ? '[REDACTED]' : copy(value);
  }
  function copy(value: unknown): unknown {
    if (typeof value === 'string') return text(value);
    if (typeof value !== 'object' || value === null) return value;
    if (Array.isArray(value)) return value.map(copy);
    if (value instanceof Date) return value;
    if (value instanceof Error) return copy({ ...value, name: value.name, message: value.message, stack: value.stack });
    const members = value instanceof Headers ? [...value.entries()] : Object.entries(value);
    return Object.fromEntries(members.map(([name, value]) => [name, member(name, value)]));
  }
  function text(value: string) {
    if (/^\s*[[{]/.test(value)) {
      try {
        return JSON.stringify(copy(JSON.parse(value)));
      } catch {}
    }
    return maskUrl(value);
  }
  return copy(value);
}
