/*
 * Translates validation messages and organization types. A validation message is a single string,
 * so `messageWith` packs a key and its parameters into JSON, and `getValidationMessage` unpacks
 * them through `readMessage` before translating. Plain keys and finished texts take the same
 * route.
 */
import { OrganizationType } from '#/core/enums';
import { formatMessage, type TextKey, type TextOptions, type Translate } from '#/core/i18n';

const organizationTypes: Record<OrganizationType, TextKey> = {
  [OrganizationType.HousingCommunity]: 'organizationType.housingCommunity',
  [OrganizationType.RentalCompany]: 'organizationType.rentalCompany',
  [OrganizationType.Other]: 'organizationType.other',
};

/** A validation message with parameters: `min(8, messageWith('validations.min', { min: 8 }))`. */
export const messageWith = (key: TextKey, params: TextOptions) => JSON.stringify({ key, params });

function readMessage(message: string): { key: TextKey; params?: TextOptions } {
  try {
    const read: unknown = JSON.parse(message);
    // Text such as "12" or "null" is valid JSON too, so the shape is checked before it counts as a
    // packed message. `params` is passed on unchecked.
    if (typeof read === 'object' && read !== null && 'key' in read && typeof read.key === 'string') {
      return read as ReturnType<typeof readMessage>;
    }
  } catch {
    // Not JSON: a plain key, or an already translated text.
  }
  return { key: message as TextKey };
}

export function messageFormats(t: Translate) {
  /** Translates a field's validation message. */
  function getValidationMessage(message?: string | null) {
    // An absent or empty message means there is no error to show.
    if (!message) return undefined;
    const { key, params } = readMessage(message);
    return t(key, params);
  }
  // The fallback covers a value outside the enum at run time, which is named like `Other`; null
  // and undefined give no text.
  const getOrganizationTypeDisplayName = (type?: OrganizationType | null) =>
    type ? t(organizationTypes[type] ?? organizationTypes.OTHER) : undefined;
  return { getValidationMessage, getOrganizationTypeDisplayName };
}

/** For sagas and helpers; components use `useFormats`. */
export const { getValidationMessage, getOrganizationTypeDisplayName } = messageFormats(formatMessage);
