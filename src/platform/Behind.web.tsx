import type { ReactNode } from 'react';

/** On the web a modal dialog already hides the background from screen readers. */
export const Behind = ({ children }: { children: ReactNode }) => children;
