import type { Geocoder } from './geocoder';
import { facts } from './phone.web';

/** Web stand-in: derives a fake address from the coordinates. */
export const geocoder: Geocoder = {
  setFallbackKey() {},
  async addressesAt({ latitude, longitude }) {
    const { lookUpDelay, lookUpFails } = facts;
    if (lookUpDelay) await new Promise((resolve) => setTimeout(resolve, lookUpDelay));
    if (lookUpFails) throw new Error('The address look-up failed');
    const part = (degrees: number, size: number) => Math.floor(Math.abs(degrees) * size);
    const streetName = ['Elvegata', 'Parkveien', 'Skolegata', 'Storgata'][part(longitude, 100) % 4] ?? '';
    const streetNumber = String((part(latitude, 10_000) % 98) + 1);
    const postalCode = String(part(latitude, 100) % 10_000).padStart(4, '0');
    return [
      {
        formattedAddress: `${streetName} ${streetNumber}, ${postalCode} Oslo, Norway`,
        streetName,
        streetNumber,
        postalCode,
        locality: 'Oslo',
        subLocality: '',
        countryCode: 'NO',
      },
    ];
  },
};
