import type { Action } from '@reduxjs/toolkit';
import { AlarmStateValue, ArcMembershipStatus } from '#/core/enums';
import { reuseUnchanged } from '#/core/utils/records';
import type {
  AubrelAlarm,
  AubrelRule,
  AutomationRule,
  DeviceGroup,
  DeviceGroupScene,
  DeviceRecord,
  Features,
  GatewayRecord,
  HomeRecord,
} from '../records';
import type { HomesState } from '../state';
import { holdsLocation } from './tree';

/** The home response, combined with the dashboard, services and alarm state fetched along with it. */
export type LoadedHome = Pick<
  HomeRecord,
  'location' | 'userRoleAtLocation' | 'arcServiceStatus' | 'hasAmsAvailableDevices' | 'services' | 'widgets'
> & {
  devices: DeviceRecord[];
  gateway?: Omit<GatewayRecord, 'activity' | 'events' | 'lastUpdated'> | null;
  rules: AutomationRule[];
  deviceGroups: DeviceGroup[];
  scenes: DeviceGroupScene[];
  aubrelRules: AubrelRule[];
  aubrelAlarms: AubrelAlarm[];
  /** Absent if the user has no alarm, if it is read on its own, or if its request failed. */
  alarm?: { state: AlarmStateValue; timestamp?: string };
  /** When the fetch began (server clock). Older events are stale. */
  requestTime: string;
  /** Actions received during the fetch; replayed on top of the response. */
  replay?: Action[];
};

const isLater = (time: string, other: string) => new Date(time) > new Date(other);

/** Keeps a stored value only if it is newer than the fetched one. */
function mergeFeatures(loaded: Features, stored?: Features | null): Features {
  const merged = Object.entries(loaded).map(([feature, { states, ...more }]) => [
    feature,
    {
      ...more,
      states: Object.fromEntries(
        Object.entries(states).map(([name, state]) => {
          const previous = stored?.[feature]?.states?.[name];
          const keep = previous?.lastUpdated && state.lastUpdated && isLater(previous.lastUpdated, state.lastUpdated);
          return [name, keep ? { ...state, value: previous.value } : state];
        }),
      ),
    },
  ]);
  return Object.fromEntries(merged);
}

function mergeDevice(loaded: DeviceRecord, stored?: DeviceRecord): DeviceRecord {
  const { configProgressPercentage: progress } = loaded;
  return {
    ...loaded,
    // A configured device may have none. Keeping the stored one would cover that device for good.
    ...(progress !== undefined && {
      configProgressPercentage: Math.max(stored?.configProgressPercentage ?? 0, progress),
    }),
    ...(loaded.features && { features: mergeFeatures(loaded.features, stored?.features) }),
  };
}

/** The list of Wi-Fi networks has a request of its own; that of the home's response is empty or missing. */
function keepNetworkList(loaded: Features, stored?: Features | null): Features {
  const list = stored?.wlan?.states.list;
  return list ? { ...loaded, wlan: { ...loaded.wlan, states: { ...loaded.wlan?.states, list } } } : loaded;
}

/** Builds the new record. Fields that the response lacks keep their stored values. */
function assembleHome(loaded: LoadedHome, stored?: HomeRecord): HomeRecord {
  const { deviceGroups, scenes, rules, requestTime, devices, alarm, gateway, replay, ...home } = loaded;
  const previous = new Map(stored?.devices.map((device) => [device.id, device]));
  const record: HomeRecord = {
    emptyLocationsVisible: false,
    arcMembershipStatus: ArcMembershipStatus.NOT_REGISTERED,
    guestAccess: { users: [], activityLogs: [] },
    ezvizDevices: [],
    ams: { accessPoints: [], devices: [] },
    organization: null,
    aubrelActivities: [],
    ...stored,
    ...home,
    devices: devices.map((device) => mergeDevice(device, previous.get(device.id))),
    alarm: {
      state: AlarmStateValue.DISARMED,
      lastUpdated: alarm?.timestamp ?? requestTime,
      iasZoneError: null,
      activities: [],
      ...stored?.alarm,
      ...alarm,
    },
    gateway: gateway
      ? {
          activity: { data: [], fetchedAll: false },
          events: [],
          ...stored?.gateway,
          ...gateway,
          ...(gateway.features && { features: keepNetworkList(gateway.features, stored?.gateway?.features) }),
          lastUpdated: requestTime,
        }
      : null,
    automation: {
      ...stored?.automation,
      scenes: scenes.map((scene) => ({ ...scene, pending: false })),
      rules,
      groups: deviceGroups,
    },
  };
  return reuseUnchanged(record, stored);
}

/** Takes a loaded home into the store. */
export function storeHome(homes: HomesState, stored: HomeRecord | undefined, loaded: LoadedHome) {
  const { id } = loaded.location;
  const home = assembleHome(loaded, stored);
  homes.locations[id] = home;
  if (id !== homes.selectedRootId) return;
  homes.lastUpdated = loaded.requestTime;
  delete homes.alarmInDoubt;
  delete homes.firstLoadError;
  const { selectedLocationId } = homes;
  // Another user may have deleted the selected room.
  if (selectedLocationId && !holdsLocation(home, selectedLocationId)) homes.selectedLocationId = null;
}
