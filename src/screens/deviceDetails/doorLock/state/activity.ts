import type { SagaIterator } from 'redux-saga';
import { Colors } from '#/components/theme/colors';
import { visible } from '#/components/theme/contrast';
import { type DeviceEvent, DoorLockEventFeatureState as Feature, getDeviceEventHistory } from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import { UserLocationRole } from '#/core/enums';
import { formatMessage, type TextKey } from '#/core/i18n';
import { select } from '#/core/store/effects';
import { withoutNulls } from '#/core/utils/records';
import { DeviceMessages, deviceMessageTexts, lockEvents, unlockEvents } from '#/Devices/catalog/doorLocks';
import { appendPages, lengthToKeep } from '#/homes/pages';
import { activity, requireLock, type WithDoorLock } from './areas';

export type AccessActivityItem = { id: string; timestamp: string; message: string; details?: string; color: string };

export const LAST_EVENTS = 5;
const PAGE_SIZE = 50;

/** `locked` is absent for an event that says nothing about the bolt. */
type Meaning = { text?: TextKey; locked?: boolean };

const lockState = (value: unknown): Meaning => ({
  text: value === true ? 'doorLockMessages.locked' : 'doorLockMessages.unlocked',
  locked: typeof value === 'boolean' ? value : undefined,
});
const meanings: Partial<Record<string, (value: unknown) => Meaning>> = {
  [Feature.AUTO_LOCK]: () => ({ text: 'doorLockMessages.autolocked', locked: true }),
  [Feature.LOCK_STATE]: lockState,
  [Feature.LOCKED]: lockState,
  [Feature.SECURE_SENSOR]: (value) => ({
    text: value === true ? 'doorLockMessages.secureLockActive' : 'doorLockMessages.secureLockInactive',
  }),
  [Feature.LOW_BATTERY]: () => ({ text: 'doorLockMessages.lowBattery' }),
  [Feature.UNKNOWN_CARD]: () => ({ text: 'doorLockMessages.unknownTag' }),
  [Feature.EVENT]: (value) => {
    const code = value as DeviceMessages;
    const locked = lockEvents.includes(code);
    return { text: deviceMessageTexts[code], locked: locked || unlockEvents.includes(code) ? locked : undefined };
  },
};

function actorOf({ userName, value }: DeviceEvent) {
  if (userName === UserLocationRole.ApartmentOwner || userName === UserLocationRole.ApartmentResident)
    return formatMessage('screens.deviceDetails.doorLock.accessActivity.apartmentBuildingMemberDisplayName');
  const byFinger =
    value === DeviceMessages.DOORLOCK_LOCKED_BY_FINGER || value === DeviceMessages.DOORLOCK_UNLOCKED_BY_FINGER;
  return byFinger && !EditionConfig.showUserForFingerprintEvents ? undefined : userName;
}

/** `index` is the event's position in its page. */
export function mapEvents(event: DeviceEvent, index: number): AccessActivityItem {
  const { featureState, value, lastUpdated } = event;
  const { text, locked } = meanings[featureState]?.(value) ?? {};
  const unknownCode = featureState === Feature.EVENT ? String(value ?? '') : '';
  const stateColor = visible(locked ? Colors.deviceDetailsLockSwitchLocked : Colors.deviceDetailsLockSwitchOpen);
  return {
    id: `${lastUpdated}-${index}`,
    timestamp: lastUpdated,
    message: text ? formatMessage(text) : unknownCode,
    details: actorOf(event),
    color: locked === undefined ? Colors.hintText : stateColor,
  };
}

const timeOf = ({ timestamp }: AccessActivityItem) => Date.parse(timestamp);
const contentOf = ({ timestamp, message, details }: AccessActivityItem) => `${timestamp} ${message} ${details}`;

const selectAccessActivityEvents = ({ doorLock }: WithDoorLock) => doorLock.accessActivity.events;

type Page = { refresh: boolean; chunkSize: number };
type Loaded = { events: AccessActivityItem[]; fetchedAll: boolean };

/** With `refresh`, replaces the events by the newest page. Without, appends the next page. */
export const [fetchAccessActivity] = activity.request('DoorLock/FETCH_ACCESS_ACTIVITY', {
  read: true,
  payload: (refresh: boolean = true, chunkSize: number = PAGE_SIZE): Page => ({ refresh, chunkSize }),
  latest: true,
  single: ({ refresh }) => !refresh,
  *call({ refresh, chunkSize }, deviceId, { silent }): SagaIterator<Loaded> {
    const stored = yield* select(selectAccessActivityEvents);
    const kept = refresh ? [] : stored;
    const id = requireLock(deviceId);
    // What has happened since the list was loaded belongs above it, and comes with the next refresh.
    const newest = kept.length > 0 ? Math.max(...kept.map(timeOf)) : Number.POSITIVE_INFINITY;
    async function fetch(offset: number) {
      const { data } = await getDeviceEventHistory({ id, limit: chunkSize, offset });
      const entries = withoutNulls(data)
        .map(mapEvents)
        .filter((event) => !(timeOf(event) > newest));
      return { entries, next: data.length < chunkSize ? undefined : offset + chunkSize };
    }
    // New events shift the offsets, so a page may repeat stored ones.
    const { entries, next } = yield* appendPages(
      { entries: kept, next: kept.length },
      { count: lengthToKeep(stored, silent), idOf: contentOf, fetch },
    );
    return { events: entries.length > 0 ? entries : stored, fetchedAll: next === undefined };
  },
  reduce: ({ accessActivity }, loaded) => void Object.assign(accessActivity, loaded),
});

export const fetchLastEvents = () => fetchAccessActivity(true, LAST_EVENTS);
