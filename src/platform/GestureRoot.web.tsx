import type { ReactNode } from 'react';

/** Browsers need nothing here, and the library of gestures would make half of what the first screen loads. */
export const GestureRoot = ({ children }: { children: ReactNode }) => children;
