import { reverseGeocodeAsync } from 'expo-location';
import { exchange } from './http';
import type { Position } from './position';

/** A field is empty where nothing is known. */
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
  /** The key of the web service that is asked where the phone's own geocoder has no answer. */
  setFallbackKey(key: string): void;
  /** The addresses at a position, the best first. */
  addressesAt(position: Position): Promise<FoundAddress[]>;
};

const limit = 10_000;
let fallbackKey = '';

async function askPhone(position: Position): Promise<FoundAddress[]> {
  const found = await reverseGeocodeAsync(position);
  return found.map((at) => {
    const street = [at.street, at.streetNumber].filter(Boolean).join(' ');
    const town = [at.postalCode, at.city].filter(Boolean).join(' ');
    return {
      formattedAddress: at.formattedAddress ?? [street || at.name, town, at.country].filter(Boolean).join(', '),
      streetName: at.street ?? '',
      streetNumber: at.streetNumber ?? '',
      postalCode: at.postalCode ?? '',
      locality: at.city ?? '',
      subLocality: at.district ?? '',
      countryCode: at.isoCountryCode ?? '',
    };
  });
}

type Answer = {
  status: string;
  results: {
    formatted_address: string;
    address_components: { long_name: string; short_name: string; types: string[] }[];
  }[];
};
async function askService({ latitude, longitude }: Position): Promise<FoundAddress[]> {
  const query = new URLSearchParams({ latlng: `${latitude},${longitude}`, key: fallbackKey });
  const { text } = await exchange(
    `https://maps.googleapis.com/maps/api/geocode/json?${query}`,
    { method: 'GET' },
    limit,
  );
  const { status, results }: Answer = JSON.parse(text);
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
    const found = await askPhone(position).catch((reason) => {
      if (fallbackKey) return [];
      throw reason;
    });
    return found.length > 0 || !fallbackKey ? found : askService(position);
  },
};
