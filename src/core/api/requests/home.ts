import type { DashboardWidget, DeviceRecord, HomeResponse } from '../records';
import { get, getList, getOptional, isFilledText, patch } from './send';

export type BackendVersion = {
  branch: string;
  lastCommitDescription: string;
  lastCommitSHA: string;
  buildDate: string;
  tag: string;
};

export const getHomeRequest = get<[rootLocationId: string], HomeResponse>('/home/:rootLocationId', {
  needs: ({ location }) => isFilledText(location?.id),
});
/** `since` is the start of the search as `Date` writes it: "Fri Mar 01 2024 08:00:00 GMT+0100". */
export const getHomeNewDevicesRequest = getList<[rootLocationId: string, since: string], DeviceRecord[]>(
  '/home/:rootLocationId/new-devices/:since',
);

/** The lists of widgets, by root location or by the keychain's kind of list. */
export const getDashboardRequest = getOptional<[], Record<string, DashboardWidget[]> | undefined>('/dashboard');
const updateDashboard = patch<[body: Record<string, unknown[]>]>('/dashboard');
export const updateDashboardRequest = (key: string, widgets: unknown[]) => updateDashboard({ [key]: widgets });

export const fetchBackendVersionRequest = get<[], BackendVersion>('/info/backend-version');
