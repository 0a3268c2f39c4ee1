// The `changePermission` slice: the request that changes a user's role in the selected home.
import { createReducer } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { updateUserPermissionRequest } from '#/core/api/requests';
import type { UserLocationRole } from '#/core/enums';
import { area, type Status } from '#/core/store/area';
import { select } from '#/core/store/effects';
import { defineSlice } from '#/core/store/slice';
import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';
import { fetchHome } from '#/homes/locations';
import { selectRootId } from '#/homes/selectors';
import type { WithHomes } from '#/homes/state';
import { requireHome, updateLocationUserRole } from './usersManagement';

type ChangePermissionState = Status;
const initialState: ChangePermissionState = { loading: false, error: null };

const roles = area<WithHomes, ChangePermissionState>({ status: (slice) => slice, selectSubject: selectRootId });

export const [changePermission, changePermissionSuccess] = roles.request('ChangePermissions/CHANGE_PERMISSION', {
  payload: (userId: string, body: { role: UserLocationRole }) => ({ userId, body }),
  call: async ({ userId, body }, rootId) => {
    await updateUserPermissionRequest(requireHome(rootId), userId, body);
    return { userId, role: body.role };
  },
});
roles.follow(changePermissionSuccess, function* ({ payload: { userId, role }, meta }): SagaIterator {
  if (meta.late || !meta.subject) return;
  yield put(updateLocationUserRole(userId, role));
  // The user's own rights come from the home record.
  if (userId === (yield* select(({ user }) => user.data.id))) yield put(fetchHome(meta.subject));
});

const clearChangePermissionError = roles.clear('ChangePermissions/CLEAR_CHANGE_PERMISSION_ERROR');
export const changePermissionErrors: ErrorSource = {
  select: (root) => root.changePermission.error,
  clear: clearChangePermissionError,
};

const changePermissionReducer = createReducer(initialState, (on) => {
  on.addMatcher(...roles.cases);
});

export const changePermissionSlice = defineSlice({ reducer: changePermissionReducer, saga: roles.saga });
