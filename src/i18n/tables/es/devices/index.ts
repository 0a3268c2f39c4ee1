/*
 * Merges the Spanish device tables of four modules into one object keyed by device.
 */
import { develco } from './develco';
import { grovant } from './grovant';
import { others } from './others';
import { yale } from './yale';

/**
 * The spread is shallow and later tables win: a device key present in both develco and yale would
 * take yale's whole entry, not a blend.
 */
export const devices = { ...develco, ...grovant, ...others, ...yale };
