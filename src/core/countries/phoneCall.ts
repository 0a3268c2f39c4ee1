import { internationalNumber } from '#/core/utils/validation/rules';
import { links } from '#/platform/links';
import { findCountryByCode } from './countryList';

/** Strips "*" and "#", which would turn the number into a command for the phone. */
const digits = (number: string) => number.trim().replace(/(?!^\+)\D/g, '');

async function linkTo(number: string, countryCode: string) {
  const country = findCountryByCode(countryCode);
  if (!country) return `tel:${digits(number)}`;
  return `tel:${(await internationalNumber(number, countryCode)) ?? `${country.dialling_code} ${digits(number)}`}`;
}

/** Opens the dialler with a number. Does nothing on devices that cannot call. */
export async function handlePhoneCall(number: string, countryCode: string) {
  try {
    const url = await linkTo(number, countryCode);
    if (await links.canOpen(url)) await links.open(url);
    else console.warn('Unsupported phone number');
  } catch (reason) {
    console.warn(`Problem with linking occurred:\n${reason}`);
  }
}
