import { EditionConfig } from '#/core/config';
import type { ArcStatus, OrganizationCountryCode } from '#/core/enums';
import { get, patch, post } from './send';

type Contact = { email: string; phone?: string; phoneCountryCode?: string };
export type OrganizationBody = Contact & {
  country: OrganizationCountryCode;
  organizationNumber: string;
  name: string;
  partnerCode?: number;
};
export type OrganizationResponse = Partial<OrganizationBody> & { id: string; [field: string]: unknown };
export type InstallationConfig = {
  canPerformInstallation: boolean;
  hasMultiplePartners: boolean;
  [field: string]: unknown;
};

export const createOrganizationRequest = post<[body: OrganizationBody], OrganizationResponse>('/organizations', {
  adds: { companyId: EditionConfig.COMPANY_ID },
  needs: 'id',
});
export const getOrganizationRequest = get<[id: string], OrganizationResponse>('/organizations/:id', { needs: 'id' });
export const updateOrganizationRequest = patch<[id: string, changes: Partial<Contact>]>('/organizations/:id');
/** Responds with the organisation, if it exists. */
export const validateOrganizationNumberRequest = post<
  [body: { countryCode: OrganizationCountryCode; organizationNumber: string }],
  { payload?: OrganizationResponse } | undefined
>('/organizations/check');

export const getPartnerArcServiceStatusRequest = get<
  [companyId: string, partnerCode?: string],
  { arcServiceStatus: ArcStatus }
>('/neutral-clone-partner/:companyId/arc-status', { query: ['partnerCode'] });
export const getInstallationConfigRequest = get<[companyId: string], InstallationConfig>(
  '/neutral-clone-partner/:companyId/installation-config',
);
