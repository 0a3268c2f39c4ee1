import type { ComponentType } from 'react';

/** A workbench page that replaces the app. Web only. */
export const page: ComponentType | undefined = undefined;
