import type { Action } from '@reduxjs/toolkit';
import { AlarmStateValue, ArcMembershipStatus } from '#/core/enums';
import { shared } from '#/core/utils/records';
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

/** A home as the backend tells it, with what the app reads beside it. */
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
  /** Absent where the user has no alarm, or where it could not be read. */
  alarm?: { state: AlarmStateValue; timestamp?: string };
  /** When its reading began, on the server's clock. Events from then on are news. */
  requestTime: string;
  /** What happened while it was read. */
  replay?: Action[];
};

const isLater = (time: string, other: string) => new Date(time) > new Date(other);

/** Values that came live stay, unless the loaded one is newer. */
function mergeFeatures(loaded: Features = {}, held: Features = {}): Features {
  const merged = Object.entries(loaded).map(([feature, { states, ...more }]) => [
    feature,
    {
      ...more,
      states: Object.fromEntries(
        Object.entries(states ?? {}).map(([name, state]) => {
          const known = held[feature]?.states[name];
          const keep = known?.lastUpdated && state.lastUpdated && !isLater(state.lastUpdated, known.lastUpdated);
          return [name, keep ? { ...state, value: known.value } : state];
        }),
      ),
    },
  ]);
  return Object.fromEntries(merged);
}

function mergeDevice(loaded: DeviceRecord, held?: DeviceRecord): DeviceRecord {
  const progress = Math.max(held?.configProgressPercentage ?? 0, loaded.configProgressPercentage ?? 0);
  return {
    ...loaded,
    ...((loaded.configProgressPercentage ?? held?.configProgressPercentage) !== undefined && {
      configProgressPercentage: progress,
    }),
    ...(loaded.features && { features: mergeFeatures(loaded.features, held?.features) }),
  };
}

/** The home's new record. What the backend doesn't tell with the home stays as it was. */
export function assembleHome(loaded: LoadedHome, held?: HomeRecord): HomeRecord {
  const { deviceGroups, scenes, rules, requestTime, devices, alarm, gateway, replay, ...home } = loaded;
  const known = new Map(held?.devices.map((device) => [device.id, device]));
  const record: HomeRecord = {
    emptyLocationsVisible: false,
    arcMembershipStatus: ArcMembershipStatus.NOT_REGISTERED,
    guestAccess: { users: [], activityLogs: [] },
    ezvizDevices: [],
    ams: { accessPoints: [], devices: [] },
    organization: null,
    aubrelActivities: [],
    ...held,
    ...home,
    devices: devices.map((device) => mergeDevice(device, known.get(device.id))),
    alarm: {
      state: AlarmStateValue.DISARMED,
      lastUpdated: alarm?.timestamp ?? requestTime,
      iasZoneError: null,
      activities: [],
      ...held?.alarm,
      ...alarm,
    },
    gateway: gateway
      ? {
          activity: { data: [], fetchedAll: false },
          events: [],
          ...held?.gateway,
          ...gateway,
          lastUpdated: requestTime,
        }
      : null,
    automation: {
      ...held?.automation,
      scenes: scenes.map((scene) => ({ ...scene, pending: false })),
      rules,
      groups: deviceGroups,
    },
  };
  return shared(record, held);
}

/** Takes a loaded home into the store. */
export function storeHome(homes: HomesState, held: HomeRecord | undefined, loaded: LoadedHome) {
  const { id } = loaded.location;
  const home = assembleHome(loaded, held);
  homes.locations[id] = home;
  if (id !== homes.selectedRootId) return;
  homes.lastUpdated = loaded.requestTime;
  const { selectedLocationId } = homes;
  // Someone else may have deleted the room that is shown.
  if (selectedLocationId && !holdsLocation(home, selectedLocationId)) homes.selectedLocationId = null;
}
