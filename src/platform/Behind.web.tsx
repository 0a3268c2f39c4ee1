import type { ReactNode } from 'react';

/** Browsers know by the dialog itself that nothing behind it counts. */
export const Behind = ({ children }: { children: ReactNode }) => children;
