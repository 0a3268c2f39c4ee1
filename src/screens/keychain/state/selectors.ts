import { createSelector } from '@reduxjs/toolkit';
import type { KeychainState } from './areas';

type WithKeychain = { keychain: KeychainState };

export const selectAmsExternalUserId = ({ keychain }: WithKeychain) => keychain.amsExternalUserId;

/** The private and the common widget list. */
export const selectKeychainWidgets = createSelector(
  ({ keychain }: WithKeychain) => keychain.widgets,
  ({ privateWidgets, commonWidgets }) => [privateWidgets, commonWidgets] as const,
);
