import { createAction } from '@reduxjs/toolkit';
import type { InstallationConfig, LocationBody, OrganizationResponse } from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import { ArcStatus, type LocationType, UserLocationRole } from '#/core/enums';
import type { LocationHolder } from '#/core/navigation/routes';
import { area, type Status } from '#/core/store/area';
import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';

/** `latitude` and `longitude` are decimal strings, present if the map step found the position. */
export type InstallationAddress = Record<'street' | 'number' | 'zipCode' | 'city' | 'countryCode', string> & {
  latitude?: string;
  longitude?: string;
};
export type InstallationGateway = { installationCode: string; serialNumber: string; modelId: string };
export type Holder = LocationHolder & { role: UserLocationRole };

/** What the installation's steps gather before the home is created. */
export type InstallationState = Status & {
  /** The partner's settings, fetched at sign-in. */
  installationConfig: InstallationConfig;
  arcServiceStatus: ArcStatus;
  /** The completion passes through the sign-up for the alarm receiving centre. */
  isArcStepEnabled: boolean;
  location: LocationBody & { address?: InstallationAddress };
  gateway?: InstallationGateway;
  organization?: OrganizationResponse;
  /** The only organisation request whose response still counts. */
  organizationRequestId?: string;
  locationHolder?: Partial<Holder>;
  /** Grows whenever the data is cleared, so that responses to an abandoned installation are dropped. */
  attempt: number;
};
export const initialState: InstallationState = {
  loading: false,
  error: null,
  installationConfig: { canPerformInstallation: true, hasMultiplePartners: false },
  arcServiceStatus: ArcStatus.Enabled,
  isArcStepEnabled: EditionConfig.arcEnabled,
  location: {},
  attempt: 0,
};

type Root = { installation: InstallationState };

export const installation = area<Root, InstallationState>({
  status: (slice) => slice,
  selectSubject: (root) => String(root.installation.attempt),
  cancelable: true,
});

export const clearInstallationError = installation.clear('Installation/CLEAR_INSTALLATION_ERROR');
/** The failure of a completion or of a gateway registration, for the dashboard. Steps show their own outcome. */
export const installationErrors: ErrorSource = {
  select: (root) => root.installation.error,
  clear: clearInstallationError,
};

const setInstallationError = createAction<number>('Installation/SET_INSTALLATION_ERROR');
installation.on(setInstallationError, (slice, { payload }) => {
  slice.error = payload;
});

export const storePartnerStatus = createAction<InstallationConfig>('Installation/STORE_PARTNER_STATUS');
installation.on(storePartnerStatus, (slice, { payload }) => {
  slice.installationConfig = payload;
});

export function applyArcStatus(slice: InstallationState, status: ArcStatus) {
  slice.arcServiceStatus = status;
  slice.isArcStepEnabled = isArcOffered(status);
}
export const isArcOffered = (status: ArcStatus) =>
  EditionConfig.arcEnabled && (status === ArcStatus.Enabled || status === ArcStatus.Optional);

export const setArcServiceStatus = createAction<ArcStatus>('Installation/SET_ARC_SERVICE_STATUS');
installation.on(setArcServiceStatus, (slice, { payload }) => applyArcStatus(slice, payload));

const setArcStepEnabled = createAction<boolean>('Installation/SET_ARC_STEP_ENABLED');
installation.on(setArcStepEnabled, (slice, { payload }) => {
  slice.isArcStepEnabled = payload;
});

export const setLocationType = createAction(
  'Installation/SET_LOCATION_TYPE',
  (type: LocationType, customType?: string) => ({ payload: { type, customType } }),
);
installation.on(setLocationType, ({ location }, { payload: { type, customType } }) => {
  location.locationType = type;
  if (type === 'OTHER') location.locationTypeCustom = customType;
  else delete location.locationTypeCustom;
});

export const setCertifiedMode = createAction<boolean>('Installation/SET_CERTIFIED_MODE');
installation.on(setCertifiedMode, ({ location }, { payload }) => {
  location.isCertifiedMode = payload;
});

export const setLocationHolderData = createAction<Partial<Holder>>('Installation/SET_LOCATION_HOLDER_DATA');
installation.on(setLocationHolderData, (slice, { payload }) => {
  slice.locationHolder = { ...slice.locationHolder, ...payload };
});

export const clearLocationHolderData = createAction('Installation/CLEAR_LOCATION_HOLDER_DATA');
installation.on(clearLocationHolderData, (slice) => {
  delete slice.locationHolder;
});

function dropOrganization(slice: InstallationState) {
  delete slice.organization;
  delete slice.organizationRequestId;
}
export const clearOrganizationData = createAction('Installation/CLEAR_ORGANIZATION_DATA');
installation.on(clearOrganizationData, dropOrganization);

/** Drops the gathered data. The partner's settings stay, and so does `error`, which the dashboard still shows. */
export const clearInstallationData = createAction('Installation/CLEAR_INSTALLATION_DATA');
installation.on(clearInstallationData, (slice) => {
  slice.attempt += 1;
  slice.loading = false;
  slice.location = {};
  delete slice.gateway;
  delete slice.locationHolder;
  dropOrganization(slice);
});

export const selectInstallation = (root: Root) => root.installation;
export const selectCanPerformInstallation = (root: Root) => root.installation.installationConfig.canPerformInstallation;
export const selectLocationData = (root: Root) => root.installation.location;
export const selectOrganizationData = (root: Root) => root.installation.organization;
export const selectGatewayData = (root: Root) => root.installation.gateway;
export const selectLocationHolderData = (root: Root) => root.installation.locationHolder;
export const selectArcServiceStatus = (root: Root) => root.installation.arcServiceStatus;
export const selectArcStepEnabled = (root: Root) => root.installation.isArcStepEnabled;

export const toHolder = (values: LocationHolder, isAdmin?: boolean): Holder => ({
  role: isAdmin ? UserLocationRole.Admin : UserLocationRole.Owner,
  ...values,
});
