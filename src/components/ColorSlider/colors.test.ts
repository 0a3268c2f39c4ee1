import { expect, test } from 'vitest';
import { channels } from '#/components/theme/contrast';
import { getColor, hueColor } from './colors';

test.each([
  ['warm', getColor(0), '#fbd98e'],
  ['first white', getColor(46), '#ffffff'],
  ['last white', getColor(67), '#ffffff'],
  ['cool', getColor(100), '#acd8ff'],
  ['red', hueColor(0), '#ff0000'],
  ['orange', hueColor(30), '#ff8000'],
  ['blue', hueColor(240), '#0000ff'],
])('thumb colour: %s', (_, colour, expected) => expect(channels(colour)).toEqual(channels(expected)));
