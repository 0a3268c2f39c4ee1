import { geocoder } from '#/platform/geocoder';
import type { Position } from '#/platform/position';
import type { InstallationAddress } from '../state/areas';

export type LookUp = { formattedAddress: string; address?: Partial<InstallationAddress> };

/** Eight significant digits, never with an exponent. */
const formatDegrees = (degrees: number) =>
  degrees.toFixed(Math.min(100, 7 - Number(degrees.toExponential(7).split('e')[1])));

/** The address at a position. If there is none or the look-up fails: only its coordinates, as the text to show. */
export async function lookUp({ latitude, longitude }: Position): Promise<LookUp> {
  const candidates = await geocoder.addressesAt({ latitude, longitude }).catch(() => []);
  const [best] = candidates;
  if (!best) return { formattedAddress: [latitude, longitude].map(formatDegrees).join(', ') };
  const firstWith = (field: 'locality' | 'subLocality') => candidates.find((one) => one[field])?.[field];
  return {
    formattedAddress: best.formattedAddress,
    address: {
      street: best.streetName || undefined,
      number: best.streetNumber || undefined,
      zipCode: best.postalCode || undefined,
      city: firstWith('locality') ?? firstWith('subLocality'),
      countryCode: best.countryCode || undefined,
      latitude: String(latitude),
      longitude: String(longitude),
    },
  };
}
