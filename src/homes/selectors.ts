import { AlarmStateValue } from '#/core/enums';
import { entryById } from '#/core/utils/records';
import type { AlarmActivity, DashboardWidget, DeviceRecord } from './records';
import type { WithHomes } from './state';

export const selectRootId = ({ homes }: WithHomes) => homes.selectedRootId;
/** The floor or room that was picked; null is the whole home. */
export const selectSelectedLocationId = ({ homes }: WithHomes) => homes.selectedLocationId;
export const selectRootLocationLastUpdated = ({ homes }: WithHomes) => homes.selectedRootIdLastUpdated;
export const selectInitialHomeLoading = ({ homes }: WithHomes) => homes.initialHomeLoading;
export const selectRootLocations = ({ homes }: WithHomes) => homes.rootLocations;
export const selectLocations = ({ homes }: WithHomes) => homes.locations;

/** The selected home, once it was loaded. */
export const selectHome = ({ homes }: WithHomes) => homes.locations[homes.selectedRootId ?? ''];
/** The error of the read that would have brought a home to show. */
export const selectNoHomeError = (root: WithHomes) => {
  const { selectedRootId, firstLoadError, rootLocationsError } = root.homes;
  return selectHome(root) ? undefined : selectedRootId === null ? rootLocationsError : firstLoadError;
};
export const selectRootLocation = (root: WithHomes) => selectHome(root) ?? null;
/** The user's role in the selected home. */
export const selectRole = (root: WithHomes) => selectHome(root)?.userRoleAtLocation;
const noWidgets: DashboardWidget[] = [];
export const selectLocationWidgets = (root: WithHomes) => (selectRootId(root) ? selectHome(root)?.widgets : noWidgets);
export const selectLocationServices = (root: WithHomes) => selectHome(root)?.services;
export const selectCurrentLocationGateway = (root: WithHomes) => selectHome(root)?.gateway;
export const getGatewayId = (root: WithHomes) => selectCurrentLocationGateway(root)?.id;

export const selectAlarmState = (root: WithHomes) => selectHome(root)?.alarm.state ?? AlarmStateValue.UNKNOWN;
const noActivities: AlarmActivity[] = [];
export const selectActivities = (root: WithHomes) => selectHome(root)?.alarm.activities ?? noActivities;
export const selectActivitiesLastKey = (root: WithHomes) => selectHome(root)?.alarm.activitiesLastKey;

/** Entities of the selected home, by id. */
export const selectDevice = (root: WithHomes, id: string): DeviceRecord | undefined =>
  entryById(selectHome(root)?.devices, id);
export const selectRule = (root: WithHomes, id: string) => entryById(selectHome(root)?.automation.rules, id);
export const selectGroup = (root: WithHomes, id: string) => entryById(selectHome(root)?.automation.groups, id);
export const selectScene = (root: WithHomes, id: string) => entryById(selectHome(root)?.automation.scenes, id);
