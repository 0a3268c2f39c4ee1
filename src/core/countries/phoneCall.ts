import { links } from '#/platform/links';
import { findCountryByCode } from './countryList';

/** Keeps a number from being a command to the phone: those have "*" and "#". */
const digits = (number: string) => number.trim().replace(/(?!^\+)\D/g, '');

/** Opens the phone's dialler with a number. Where that can't be, nothing happens. */
export async function handlePhoneCall(number: string, countryCode: string) {
  const country = findCountryByCode(countryCode);
  const url = `tel:${country ? `${country.dialling_code} ` : ''}${digits(number)}`;
  try {
    if (await links.canOpen(url)) await links.open(url);
    else console.warn('Unsupported phone number');
  } catch (reason) {
    console.warn(`Problem with linking occurred:\n${reason}`);
  }
}
