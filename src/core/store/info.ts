import { createReducer } from '@reduxjs/toolkit';
import { type BackendVersion, fetchBackendVersionRequest } from '#/core/api/requests/home';
import { area, type Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';

type InfoSliceState = Status & { backendVersion: BackendVersion };
const initialState: InfoSliceState = {
  error: null,
  loading: false,
  backendVersion: { branch: '', lastCommitDescription: '', lastCommitSHA: '', buildDate: '', tag: '' },
};

const info = area({
  // The About screen shows its own request's failure, so the stored error is never cleared.
  status: {
    write(info: InfoSliceState, { loading = info.loading, error }) {
      Object.assign(info, { loading, error: error ?? info.error });
    },
  },
});

const FETCH_BACKEND_VERSION = 'Home/Info/FETCH_BACKEND_VERSION';
export const [fetchBackendVersion, fetchBackendVersionSuccess, fetchBackendVersionFailure] = info.request(
  FETCH_BACKEND_VERSION,
  {
    read: true,
    call: async () => (await fetchBackendVersionRequest()).data,
    reduce: (info, version) => {
      info.backendVersion = version;
    },
  },
);

const infoReducer = createReducer(initialState, (on) => {
  on.addMatcher(...info.cases);
});
const infoSaga = info.saga;

export const infoSlice = defineSlice({ reducer: infoReducer, saga: infoSaga });
