/*
 * Merges six device tables into one flat object, keyed by device.
 */
import { climax } from './climax';
import { develco } from './develco';
import { elko } from './elko';
import { grovant } from './grovant';
import { others } from './others';
import { yale } from './yale';

/**
 * If two tables share a key, the later spread wins.
 */
export const devices = { ...climax, ...develco, ...elko, ...grovant, ...others, ...yale };
