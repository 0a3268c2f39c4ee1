import type { ImageSourcePropType } from 'react-native';
import type { Env } from '#/core/config';
import ambrevik from './ambrevik.png';
import brostal from './brostal.png';
import drenfal from './drenfal.png';
import grovant from './grovant.png';
import hiverd from './hiverd.png';
import ketorin from './ketorin.png';
import olsvane from './olsvane.png';
import pelmora from './pelmora.png';
import suvrel from './suvrel.png';
import ustrel from './ustrel.png';
import varnik from './varnik.png';
import wenlo from './wenlo.png';
import zibb from './zibb.png';

/** The logo of each edition. */
export const logos: Record<Env, ImageSourcePropType> = {
  varnik,
  pelmora,
  qv: pelmora,
  drenfal,
  suvrel,
  brostal,
  wenlo,
  ambrevik,
  ketorin,
  olsvane,
  zibb,
  ustrel,
  grovant,
  hiverd,
};
