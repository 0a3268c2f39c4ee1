import { develco } from './develco';
import { elko } from './elko';
import { grovant } from './grovant';
import { namron } from './namron';
import { others } from './others';
import { yale } from './yale';

export const devices = { ...develco, ...elko, ...grovant, ...namron, ...others, ...yale };
