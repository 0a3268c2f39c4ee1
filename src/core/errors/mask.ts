/** Names of secret fields, in lower case and without "_" or "-". */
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
  'partnercode',
  'doorcode',
  'codeword',
  'emstoken',
  'verificationcode',
  'identifier',
]);
const isSecret = (name: string) => secrets.has(name.toLowerCase().replace(/[_-]/g, ''));

/** In door-lock access requests `value` is the door code; elsewhere it is a device state. */
const doorAccess = /\/devices\/[^/?]+\/access(?![^/?])/;

/** Redacts secret query parameters in every URL within the text. */
export const maskUrl = (text: string) =>
  text.replace(/([?&])([^=&#\s"]+)=([^&#\n"]+)/g, (all, mark: string, name: string) =>
    isSecret(name) ? `${mark}${name}=REDACTED` : all,
  );

/** A copy that is safe to report or log: secrets are masked at any depth, also in JSON strings. */
export function mask(value: unknown, url = ''): unknown {
  const opensDoors = doorAccess.test(url);
  /** Ancestors of the current value, to detect cycles. */
  const ancestors: object[] = [];

  function member(name: string, value: unknown) {
    const masked = isSecret(name) || (opensDoors && name === 'value');
    return masked && value !== null && value !== undefined && value !== '' ? '[REDACTED]' : copy(value);
  }
  function copy(value: unknown): unknown {
    if (typeof value === 'string') return text(value);
    if (typeof value !== 'object' || value === null || value instanceof Date) return value;
    if (ancestors.includes(value)) return '[CIRCULAR]';
    ancestors.push(value);
    const copied = Array.isArray(value) ? value.map(copy) : record(value);
    ancestors.pop();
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
