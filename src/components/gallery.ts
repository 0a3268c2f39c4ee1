import type { ComponentType } from 'react';

/** A component in its states: caption and a component that shows it, which may hold the state a screen would. */
export type Samples = Record<string, ComponentType>;
