import type { CountryCode } from 'libphonenumber-js/max';

const emoji = /\p{Extended_Pictographic}|\p{Regional_Indicator}|\u20e3/u;
/** Digits and "#" do not count, although keycap emoji contain them. */
export const isEmoji = (text: string) => emoji.test(text);

const mailbox = /^[\w!#$%&'*+/=?^`{|}~-]+(\.[\w!#$%&'*+/=?^`{|}~-]+)*$/;
const domainLabel = /^[\p{L}\p{N}]([\p{L}\p{N}-]{0,61}[\p{L}\p{N}])?$/u;

/** Whether the value is an e-mail address with an existing top-level domain. */
export async function isEmail(value: unknown) {
  if (typeof value !== 'string') return false;
  const at = value.lastIndexOf('@');
  const labels = value.slice(at + 1).split('.');
  if (!mailbox.test(value.slice(0, Math.max(at, 0))) || labels.length < 2) return false;
  if (!labels.every((label) => domainLabel.test(label))) return false;
  const { default: domains } = await import('tlds');
  return domains.includes(labels.at(-1)!.toLowerCase());
}

/** Whether the text is a valid number under the country's dialling code, which some countries share. */
export async function isPhone(text: string, country: CountryCode) {
  if (!country) return false;
  // Large and only needed by forms, so loaded on demand.
  const { getCountryCallingCode, parsePhoneNumberFromString } = await import('libphonenumber-js/max');
  const code = getCountryCallingCode(country);
  // The code is stored beside the text and dialled before it, so the text must not begin with it again.
  const number = parsePhoneNumberFromString(text.startsWith('+') ? text : `+${code}${text}`);
  return number?.countryCallingCode === code && number.isValid();
}

/** Like `isPhone`, but also accepts another country's number that starts with an international prefix. */
export async function isPhoneOfAnyCountry(text: string, defaultCountry: string) {
  const { isValidPhoneNumber } = await import('libphonenumber-js/max');
  return isValidPhoneNumber(text, defaultCountry as CountryCode);
}

/**
 * The number as it is dialled from abroad: "+46 701234567" for "070-123 45 67", which loses its zero in most countries.
 * Undefined if the text is no phone number.
 */
export async function internationalNumber(text: string, defaultCountry: string) {
  const { parsePhoneNumberFromString } = await import('libphonenumber-js/max');
  const number = parsePhoneNumberFromString(text, defaultCountry as CountryCode);
  return number && `+${number.countryCallingCode} ${number.nationalNumber}`;
}
