/*
 * Merges three German device tables into one object keyed by device.
 */
import { grovant } from './grovant';
import { others } from './others';
import { yale } from './yale';

/**
 * Spread order decides clashes at the top level: a key in yale replaces the same key in others,
 * and others replaces grovant. The merge is shallow, so a clashing device entry is swapped whole,
 * not blended field by field.
 */
export const devices = { ...grovant, ...others, ...yale };
