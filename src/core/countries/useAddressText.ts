import { useCountryName } from '#/core/countries';
import { type TextKey, useTexts } from '#/core/i18n';
import { tidyAddress } from '#/core/utils/formatters/places';

type Address = Partial<Record<'street' | 'number' | 'zipCode' | 'city' | 'countryCode', string | null>>;

/** Returns the function that fills an address template; missing parts stay empty. */
export function useAddressText() {
  const t = useTexts();
  const countryName = useCountryName();
  return (template: TextKey, address?: Address) =>
    tidyAddress(
      t(template, {
        street: address?.street,
        // Templates use either name.
        number: address?.number,
        streetNumber: address?.number,
        zipCode: address?.zipCode,
        city: address?.city,
        country: countryName(address?.countryCode ?? ''),
      }),
    );
}
