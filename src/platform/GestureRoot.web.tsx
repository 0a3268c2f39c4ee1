import type { ReactNode } from 'react';

/** Not needed on the web, where gesture-handler would double the initial bundle. */
export const GestureRoot = ({ children }: { children: ReactNode }) => children;
