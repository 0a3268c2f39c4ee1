import { createAction, createReducer } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { checkEmailRequest, registerUserRequest } from '#/core/api/requests';
import { currentLanguage } from '#/core/i18n';
import { area, type Status } from '#/core/store/area';
import { call, select } from '#/core/store/effects';
import { defineSlice } from '#/core/store/slice';
import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';

export type UserDetails = {
  email: string;
  firstName: string;
  lastName: string;
  phone: string;
  phoneCountryCode: string;
  phonePrefix: string;
};
type CustomerAccountState = Status & {
  userDetails: UserDetails;
  password: string;
  /** The address of the last successful e-mail check. `emailExists` applies to this address only. */
  checkedEmail: string | null;
  emailExists: boolean;
};

const initialState: CustomerAccountState = {
  loading: false,
  error: null,
  userDetails: { email: '', firstName: '', lastName: '', phone: '', phoneCountryCode: '', phonePrefix: '' },
  password: '',
  checkedEmail: null,
  emailExists: false,
};

type WithAccount = { customerAccount: CustomerAccountState };
const selectCustomerAccountState = ({ customerAccount }: WithAccount) => customerAccount;
/** An address that is known to be registered already. */
export const selectTakenEmail = ({ customerAccount }: WithAccount) =>
  customerAccount.emailExists ? customerAccount.checkedEmail : null;

const account = area<WithAccount, CustomerAccountState>({ status: (slice) => slice });

export const setCustomerAccountDetails = createAction<UserDetails>('Registration/SET_CUSTOMER_ACCOUNT_DETAILS');
export const setCustomerAccountPassword = createAction<string>('Registration/SET_CUSTOMER_ACCOUNT_PASSWORD');
/** Drops everything that was entered, including the password. */
export const resetCustomerAccount = createAction('Registration/RESET');
const clearError = account.clear('Registration/CLEAR_ERROR');
export const customerAccountErrors: ErrorSource = {
  select: ({ customerAccount }) => customerAccount.error,
  clear: clearError,
};

export const [checkIfEmailExists, checkIfEmailExistsSuccess, checkIfEmailExistsFailure] = account.request(
  'Registration/CHECK_IF_EMAIL_EXISTS',
  {
    read: true,
    latest: true,
    call: async (email: string) => ({ email, exists: (await checkEmailRequest(email)).data.exists }),
    reduce: (slice, { email, exists }) => {
      slice.checkedEmail = email;
      slice.emailExists = exists;
    },
  },
);

/** Registers the stored details and password. The result is the account's e-mail address. */
export const [createCustomerAccount, createCustomerAccountSuccess, createCustomerAccountFailure] = account.request(
  'Registration/CREATE_CUSTOMER_ACCOUNT',
  {
    *call(): SagaIterator<string> {
      const { userDetails, password } = yield* select(selectCustomerAccountState);
      yield* call(registerUserRequest, { ...userDetails, password, language: currentLanguage().language });
      return userDetails.email;
    },
    reduce: (slice) => {
      Object.assign(slice, initialState);
    },
  },
);

const customerAccountReducer = createReducer(initialState, (on) => {
  on.addCase(setCustomerAccountDetails, (slice, { payload }) => {
    slice.userDetails = payload;
  });
  on.addCase(setCustomerAccountPassword, (slice, { payload }) => {
    slice.password = payload;
  });
  on.addCase(resetCustomerAccount, () => initialState);
  on.addMatcher(...account.cases);
});
const customerAccountSaga = account.saga;

export const customerAccountSlice = defineSlice({ reducer: customerAccountReducer, saga: customerAccountSaga });
