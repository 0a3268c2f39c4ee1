const words = (key: string) =>
  key
    .split(/(?=[A-Z0-9])/)
    .map((piece) => piece.toLowerCase())
    .map((piece) => (piece === 'id' ? 'ID' : piece));

/** A key as words: "zone2Name" becomes "Zone 2 name". */
export function decamelize(key: string) {
  const text = words(key).join(' ');
  return text.charAt(0).toUpperCase() + text.slice(1);
}

/** Applies `decamelize` to the keys at every depth. Arrays become objects keyed by index. */
export const decamelizeObjectKeys = (object: object): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(object).map(([key, value]) => [
      decamelize(key),
      typeof value === 'object' && value !== null ? decamelizeObjectKeys(value) : value,
    ]),
  );

/** Number pads type the digits of the keyboard's language: turns Arabic and Persian ones into 0 to 9. */
export const latinDigits = (text: string) =>
  text.replace(/[\u0660-\u0669\u06f0-\u06f9]/g, (digit) => String(digit.charCodeAt(0) % 16));

export const trimPhoneNumber = (text: string) => text.replace(/[^0-9]/g, '');

// Push message fields are always strings.
export const parseBoolean = (value: unknown) =>
  value === undefined || value === null ? undefined : String(value).toLowerCase() === 'true';
export const parseNumber = (value: unknown) => (value === undefined || value === null ? undefined : Number(value));
