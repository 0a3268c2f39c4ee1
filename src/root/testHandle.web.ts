import type { Store } from '@reduxjs/toolkit';
import { formatMessage } from '#/core/i18n';
import { NavigationService, navigator } from '#/core/navigation';
import type { RootState } from '#/core/store/rootState';

export type TestHandle = {
  store: Store<RootState>;
  navigator: typeof navigator;
  NavigationService: typeof NavigationService;
  formatMessage: typeof formatMessage;
};

/** Sets the global `testHandle`, for browser tests and the console. */
export function exposeTestHandle(store: Store) {
  const testHandle: TestHandle = { store, navigator, NavigationService, formatMessage };
  Object.assign(globalThis, { testHandle });
}
