import type { ComponentType } from 'react';

/** A component's gallery samples by caption. A sample may hold the state that a screen would. */
export type Samples = Record<string, ComponentType>;
