import { EditionConfig } from '#/core/config';
import { runtime } from '#/platform/runtime';
import { substitutes } from './substitutes';

/** iOS finds a font by the name inside the file, other platforms by the name it is loaded under. */
const embeddedNames: Record<string, string | undefined> = { ...substitutes, Muli: 'Mulish' };

const { fontFamily } = EditionConfig;

/** The edition's `fontFamily` on this platform; undefined for the system font. */
export const typefaceName = fontFamily && runtime.os === 'ios' ? (embeddedNames[fontFamily] ?? fontFamily) : fontFamily;
