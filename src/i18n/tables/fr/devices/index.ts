/*
 * Merges the French device tables of the separate manufacturers and the mixed table into one
 * object keyed by device.
 */
import { climax } from './climax';
import { develco } from './develco';
import { elko } from './elko';
import { fireAngel } from './fireAngel';
import { grovant } from './grovant';
import { ikea } from './ikea';
import { namron } from './namron';
import { others } from './others';
import { yale } from './yale';

/**
 * The spread is shallow and later tables win: if two tables held the same top-level key, the later
 * entry would replace the earlier one whole, without merging its nested texts. Keep top-level keys
 * unique across the tables.
 */
export const devices = {
  ...climax,
  ...develco,
  ...elko,
  ...fireAngel,
  ...grovant,
  ...ikea,
  ...namron,
  ...others,
  ...yale,
};
