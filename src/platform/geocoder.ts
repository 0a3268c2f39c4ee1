import { reverseGeocodeAsync } from 'expo-location';
import { exchange } from './http';
import type { Position } from './position';

/** Unknown fields are empty strings. */
export type FoundAddress = {
  formattedAddress: string;
  streetName: string;
  streetNumber: string;
  postalCode: string;
  locality: string;
  subLocality: string;
  countryCode: string;
};
export type Geocoder = {
  /** Sets the API key of the web service used when the native geocoder finds nothing. */
  setFallbackKey(key: string): void;
  /** Reverse-geocodes a position, best match first. */
  addressesAt(position: Position): Promise<FoundAddress[]>;
};

const limit = 10_000;
let fallbackKey = '';

async function geocodeNatively(position: Position): Promise<FoundAddress[]> {
  const found = await reverseGeocodeAsync(position);
  return found.map((address) => {
    const street = [address.street, address.streetNumber].filter(Boolean).join(' ');
    const town = [address.postalCode, address.city].filter(Boolean).join(' ');
    return {
      formattedAddress:
        address.formattedAddress ?? [street || address.name, town, address.country].filter(Boolean).join(', '),
      streetName: address.street ?? '',
      streetNumber: address.streetNumber ?? '',
      postalCode: address.postalCode ?? '',
      locality: address.city ?? '',
      subLocality: address.district ?? '',
      countryCode: address.isoCountryCode ?? '',
    };
  });
}

type GeocodeResponse = {
  status: string;
  results: {
    formatted_address: string;
    address_components: { long_name: string; short_name: string; types: string[] }[];
  }[];
};
async function geocodeOnline({ latitude, longitude }: Position): Promise<FoundAddress[]> {
  const query = new URLSearchParams({ latlng: `${latitude},${longitude}`, key: fallbackKey });
  const { text } = await exchange(
    `https://maps.googleapis.com/maps/api/geocode/json?${query}`,
    { method: 'GET' },
    limit,
  );
  const { status, results }: GeocodeResponse = JSON.parse(text);
  if (status !== 'OK' && status !== 'ZERO_RESULTS') throw new Error(`The geocoding service says ${status}`);
  return results.map((result) => {
    const part = (type: string) => result.address_components.find(({ types }) => types.includes(type));
    return {
      formattedAddress: result.formatted_address,
      streetName: part('route')?.long_name ?? '',
      streetNumber: part('street_number')?.long_name ?? '',
      postalCode: part('postal_code')?.long_name ?? '',
      locality: (part('locality') ?? part('postal_town'))?.long_name ?? '',
      subLocality: part('sublocality')?.long_name ?? '',
      countryCode: part('country')?.short_name ?? '',
    };
  });
}

export const geocoder: Geocoder = {
  setFallbackKey(key) {
    fallbackKey = key;
  },
  async addressesAt(position) {
    const found = await geocodeNatively(position).catch((reason) => {
      if (fallbackKey) return [];
      throw reason;
    });
    return found.length > 0 || !fallbackKey ? found : geocodeOnline(position);
  },
};
