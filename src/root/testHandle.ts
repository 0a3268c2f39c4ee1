import type { Store } from '@reduxjs/toolkit';

/** Web only: the phones' bundles offer no way in from outside. */
export function exposeTestHandle(_store: Store) {}
