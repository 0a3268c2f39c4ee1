import type { ComponentType } from 'react';

/** A page for those who work on the app, in place of its first screen. Phones have none. */
export const page: ComponentType | undefined = undefined;
