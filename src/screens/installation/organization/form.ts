// The decisions of the organisation form.
import type { OrganizationResponse } from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import type { OrganizationCountryCode } from '#/core/enums';
import { nameRule, object, string } from '#/core/utils/validation';
import { createOrganization, updateOrganization } from '../state/requests';

/** Each country's label and the allowed lengths of its organisation numbers. */
export const countries: Record<OrganizationCountryCode, { label: 'norway' | 'sweden' | 'denmark'; lengths: number[] }> =
  {
    NO: { label: 'norway', lengths: [9] },
    SE: { label: 'sweden', lengths: [10, 12] },
    DK: { label: 'denmark', lengths: [8] },
  };

export const organizationCountry = (code?: string) =>
  code && code in countries ? (code as OrganizationCountryCode) : EditionConfig.defaultOrganizationCountryCode;

export const hasAllowedLength = (country: OrganizationCountryCode, number = '') =>
  countries[country].lengths.includes(number.length);

/** The form's values for a country, with those of `organization` laid over them. */
export const formValues = (country: OrganizationCountryCode, organization: Partial<OrganizationResponse> = {}) => ({
  country: organizationCountry(organization.country ?? country),
  organizationNumber: organization.organizationNumber ?? '',
  name: organization.name ?? '',
  email: organization.email ?? '',
  phoneCountryCode: organization.phoneCountryCode || ((organization.country ?? country) as string),
  phone: organization.phone ?? '',
});
export type OrganizationValues = ReturnType<typeof formValues>;

export const phoneSchema = object({ phone: string().phone('phoneCountryCode', 'validations.invalidPhoneNumber') });

export const schema = phoneSchema.shape({
  organizationNumber: string().test('length', 'errors.organizationNumberInvalid', (number, { parent }) =>
    hasAllowedLength(parent.country, number),
  ),
  name: nameRule,
  email: string()
    .email('validations.invalidEmail')
    .required('validations.required')
    .noEmoji('validations.invalidSymbol'),
});

/** What Next sends: a new organisation, what a known one lacked, or nothing. */
export function saveRequest(values: OrganizationValues, stored?: Partial<OrganizationResponse>, partnerCode?: number) {
  const { phone, phoneCountryCode, ...fields } = values;
  if (!stored?.id) {
    // A check may respond with details of a number that has no organisation yet; the form does not show them all.
    const { id: _id, phone: _phone, phoneCountryCode: _country, ...unseen } = stored ?? {};
    return createOrganization({ ...unseen, ...fields, ...(phone && { phone, phoneCountryCode }), partnerCode });
  }
  const changes = {
    ...(phone && phone !== stored.phone && { phoneCountryCode, phone }),
    ...(fields.email && fields.email !== stored.email && { email: fields.email }),
  };
  return Object.keys(changes).length > 0 ? updateOrganization(changes) : undefined;
}
