/** The editions, as values of the build setting `ENV`. */
export const Env = {
  VARNIK: 'varnik',
  PELMORA: 'pelmora',
  QV: 'qv',
  DRENFAL: 'drenfal',
  SUVREL: 'suvrel',
  BROSTAL: 'brostal',
  WENLO: 'wenlo',
  AMBREVIK: 'ambrevik',
  KETORIN: 'ketorin',
  OLSVANE: 'olsvane',
  ZIBB: 'zibb',
  USTREL: 'ustrel',
  GROVANT: 'grovant',
  HIVERD: 'hiverd',
} as const;
export type Env = (typeof Env)[keyof typeof Env];
