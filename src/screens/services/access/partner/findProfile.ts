import type { OwnerOrganization } from '#/core/api/records';
import { createOrganizationProfileRequest, getAmsOrganization } from '#/core/api/requests';
import { getErrorCode, LocalErrorCode, RemoteErrorCode } from '#/core/errors';
import type { Routes } from '#/core/navigation';

/** An external management system's codes, or "smallOrganization" for an organisation that uses none. */
export type Partner = { emsToken: string; verificationCode?: string } | 'smallOrganization';

/**
 * Looks up the organisation's profile with a partner; a small organisation's is created if it has none yet. Rejects
 * with an error code or a failed response.
 */
export async function findProfile(
  locationId: string,
  organization: OwnerOrganization | null | undefined,
  partner: Partner,
  signal?: AbortSignal,
): Promise<Routes['ConfirmPartner']> {
  const { organizationNumber, country } = organization ?? {};
  if (!organizationNumber || !country) throw LocalErrorCode.EMS_NOT_FOUND;
  const small = partner === 'smallOrganization';
  try {
    const codes = small ? { emsToken: 'AMS' } : partner;
    const { data } = await getAmsOrganization({ locationId, organizationNumber, country, ...codes }, signal);
    if (!data?.organizationInfo?.amsOrganizationProfileId) throw LocalErrorCode.EMS_NOT_FOUND;
    const { amsOrganizationProfileId, emsName, name } = data.organizationInfo;
    return { amsOrganizationProfileId, emsName, organizationName: name };
  } catch (reason) {
    if (!small || getErrorCode(reason) !== RemoteErrorCode.CANNOT_GET_ORGANIZATION_PROFILE) throw reason;
  }
  const { data } = await createOrganizationProfileRequest({ countryCode: country, organizationNumber });
  return { amsOrganizationProfileId: data.amsOrganizationProfileId, organizationName: data.amsOrganizationProfileName };
}
