import { Env } from './editions';

/** Names, colours and languages of the editions, which the app shares with its native projects. */
export const looks = {
  varnik: { name: 'Varnik', colour: '#0f6f5c', languages: ['en', 'nb'] },
  pelmora: { name: 'Pelmora', colour: '#ff001d', languages: ['en', 'nb', 'fr', 'sv', 'es', 'da', 'de'] },
  qv: { name: 'qv', colour: '#ff001d', languages: ['en', 'nb', 'sv'] },
  drenfal: { name: 'Drenfal', colour: '#003057', languages: ['en', 'nb', 'sv'] },
  suvrel: { name: 'Suvrel', colour: '#2885bb', languages: ['en', 'nb', 'sv'] },
  brostal: { name: 'Brostal', colour: '#005b9d', languages: ['en', 'fr', 'nb', 'sv', 'de', 'es'] },
  wenlo: { name: 'Wenlo', colour: '#ce0303', languages: ['en', 'nb'] },
  ambrevik: { name: 'Ambrevik', colour: '#fdc40a', languages: ['en', 'sv'] },
  ketorin: { name: 'Ketorin', colour: '#200b3b', languages: ['en', 'nb', 'sv'] },
  olsvane: { name: 'Olsvane', colour: '#51114d', languages: ['en', 'nb', 'sv'] },
  zibb: { name: 'Zibb', colour: '#fa4c06', languages: ['en', 'da'] },
  ustrel: { name: 'Ustrel', colour: '#648e9d', languages: ['en', 'nb', 'sv', 'da'] },
  grovant: { name: 'Grovant', colour: '#23473e', languages: ['en', 'nb', 'sv', 'da'] },
  hiverd: { name: 'Hiverd', colour: '#00205b', languages: ['en'] },
} as const satisfies Record<Env, { name: string; colour: string; languages: readonly string[] }>;
export type Language = (typeof looks)[Env]['languages'][number];

export const isEdition = (text: unknown): text is Env => Object.values(Env).some((edition) => edition === text);
