import { createAction, createReducer } from '@reduxjs/toolkit';
import type { InstallationConfig, LocationBody, OrganizationResponse } from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import { ArcStatus, type UserLocationRole } from '#/core/enums';
import type { LocationHolder } from '#/core/navigation/routes';
import { area, type Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';

/** `latitude` and `longitude` are decimal strings, present if the map step found the position. */
export type InstallationAddress = Record<'street' | 'number' | 'zipCode' | 'city' | 'countryCode', string> & {
  latitude?: string;
  longitude?: string;
};
export type InstallationGateway = { installationCode: string; serialNumber: string; modelId: string };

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
  locationHolder?: Partial<LocationHolder & { role: UserLocationRole }>;
};
export const initialState: InstallationState = {
  loading: false,
  error: null,
  installationConfig: { canPerformInstallation: true, hasMultiplePartners: false },
  arcServiceStatus: ArcStatus.Enabled,
  isArcStepEnabled: EditionConfig.arcEnabled,
  location: {},
};

const installation = area<unknown, InstallationState>({ status: (slice) => slice });

export const storePartnerStatus = createAction<InstallationConfig>('Installation/STORE_PARTNER_STATUS');
installation.on(storePartnerStatus, (slice, { payload }) => {
  slice.installationConfig = payload;
});

export const setArcServiceStatus = createAction<ArcStatus>('Installation/SET_ARC_SERVICE_STATUS');
installation.on(setArcServiceStatus, (slice, { payload: status }) => {
  slice.arcServiceStatus = status;
  slice.isArcStepEnabled = EditionConfig.arcEnabled && (status === ArcStatus.Enabled || status === ArcStatus.Optional);
});

/** Drops the gathered data. The partner's settings stay, and so does `error`, which the dashboard still shows. */
export const clearInstallationData = createAction('Installation/CLEAR_INSTALLATION_DATA');
installation.on(clearInstallationData, (slice) => {
  slice.loading = false;
  slice.location = {};
  delete slice.gateway;
  delete slice.organization;
  delete slice.locationHolder;
});

export const installationReducer = createReducer(initialState, (on) => {
  on.addMatcher(...installation.cases);
});

export const installationSlice = defineSlice({ reducer: installationReducer, saga: installation.saga });

export const selectCanPerformInstallation = ({ installation }: { installation: InstallationState }) =>
  installation.installationConfig.canPerformInstallation;
