import type { Env } from '#/core/config/editions';

/**
 * The alarm centres' phone numbers, by edition, for all languages. These can't be called: a made-up number that looks
 * real would ring at a stranger's during a break-in. `npm run release-check` names each one not yet replaced.
 */
export const unknownNumber = '00 00 00 00';

/** The alarm centre is off in these editions. */
type WithoutArc = 'qv' | 'brostal' | 'wenlo' | 'olsvane' | 'grovant';

export const arcPhoneNumber = {
  varnik: unknownNumber,
  suvrel: unknownNumber,
  drenfal: unknownNumber,
  pelmora: unknownNumber,
  tolvmark: unknownNumber,
  vendrup: unknownNumber,
  ambrevik: unknownNumber,
  ketorin: unknownNumber,
  zibb: unknownNumber,
  ustrel: unknownNumber,
  hiverd: unknownNumber,
} satisfies Record<Exclude<Env, WithoutArc> | 'tolvmark' | 'vendrup', string>;
