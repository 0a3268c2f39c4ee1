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
  /** What the copy is inside of: some faults hold themselves. */
  const around: object[] = [];

  function member(name: string, value: unknown) {
    const masked = isSecret(name) || (opensDoors && name === 'value');
    return masked && value !== null && value !== undefined && value !== '' ? '[REDACTED]' : copy(value);
  }
  function copy(value: unknown): unknown {
    if (typeof value === 'string') return text(value);
    if (typeof value !== 'object' || value === null || value instanceof Date) return value;
    if (around.includes(value)) return '[CIRCULAR]';
    around.push(value);
    const copied = Array.isArray(value) ? value.map(copy) : record(value);
    around.pop();
    return copied;
  }
  function record(value: object) {
    const { name, message, stack } = value as Error;
    const members = value instanceof Headers ? [...value.entries()] : Object.entries(value);
    if (value instanceof Error) members.push(['name', name], ['message', message], ['stack', stack]);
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
