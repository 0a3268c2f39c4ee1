import { createAction } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';
import { createAlarmPinRequest, deleteAlarmPinRequest, deleteAlarmTagRequest } from '#/core/api/requests';
import { setUserAlarmPin } from '../alarm/state';
import { changeEntry } from '../lists';
import { setAlarmTag } from '../sharedActions';
import { guestOf, guestUsers } from './area';

type Guest = { locationId: string; userId: string };
const payload = (locationId: string, userId: string): Guest => ({ locationId, userId });
const subject = ({ locationId }: Guest) => locationId;

// Only socket events change `hasAlarmPin`: the PIN is not valid until the gateway has stored it.
export const CREATE_GUEST_USER_ALARM_PIN = 'Home/Users/CREATE_GUEST_USER_ALARM_PIN';
export const [createGuestUserAlarmPin, createGuestUserAlarmPinSuccess, createGuestUserAlarmPinFailure] =
  guestUsers.request(CREATE_GUEST_USER_ALARM_PIN, {
    payload: (locationId: string, userId: string, pin: string) => ({ locationId, userId, pin }),
    subject,
    call: async ({ locationId, userId: targetUserId, pin }) => {
      await createAlarmPinRequest({ locationId, targetUserId, pin });
    },
  });

export const DELETE_GUEST_USER_ALARM_PIN = 'Home/Users/DELETE_GUEST_USER_ALARM_PIN';
export const [deleteGuestUserAlarmPin, deleteGuestUserAlarmPinSuccess, deleteGuestUserAlarmPinFailure] =
  guestUsers.request(DELETE_GUEST_USER_ALARM_PIN, {
    payload,
    subject,
    call: async ({ locationId, userId: targetUserId }) => {
      await deleteAlarmPinRequest({ locationId, targetUserId });
    },
    types: { failure: 'Home/DELETE_GUEST_USER_ALARM_PIN_FAILURE' },
  });

export const DELETE_GUEST_USER_ALARM_TAG = 'Home/Users/DELETE_GUEST_USER_ALARM_TAG';
export const [deleteGuestUserAlarmTag, deleteGuestUserAlarmTagSuccess, deleteGuestUserAlarmTagFailure] =
  guestUsers.request(DELETE_GUEST_USER_ALARM_TAG, {
    payload,
    subject,
    call: async (guest) => {
      await deleteAlarmTagRequest(guest);
      return guest;
    },
    reduce: ({ guestAccess }, { userId }) => changeEntry(guestAccess.users, userId, { hasAlarmTag: false }),
  });

export const HANDLE_GUEST_USER_ALARM_TAG_ADDED = 'Home/Users/HANDLE_GUEST_USER_ALARM_TAG_ADDED';
export const handleGuestUserAlarmTagAdded = createAction<Guest>(HANDLE_GUEST_USER_ALARM_TAG_ADDED);
guestUsers.on(handleGuestUserAlarmTagAdded, (homes, { payload: { locationId, userId } }) => {
  const guest = guestOf(homes.locations[locationId], userId);
  if (guest) guest.hasAlarmTag = true;
});
guestUsers.follow(setAlarmTag, function* ({ payload }) {
  yield put(handleGuestUserAlarmTagAdded(payload));
});

guestUsers.on(setUserAlarmPin, (homes, { payload: { locationId, userId, value } }) => {
  const own = homes.rootLocations.find((root) => root.locationId === locationId);
  const guest = guestOf(homes.locations[locationId], userId);
  if (guest && own && own.userId !== userId) guest.hasAlarmPin = value;
});

/** The actions that change a guest's alarm PIN or tag. */
export const alarmAccessChanges = [setUserAlarmPin, handleGuestUserAlarmTagAdded, deleteGuestUserAlarmTagSuccess];
